export { SearchInput } from './SearchInput';
export { SearchInputWithCancel } from './SearchInputWithCancel';
