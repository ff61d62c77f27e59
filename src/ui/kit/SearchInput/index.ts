export { SearchInput, type SearchInputProps } from './SearchInput';
export { SearchInputWithCancel, type SearchInputWithCancelProps } from './SearchInputWithCancel';
