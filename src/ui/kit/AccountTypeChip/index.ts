export { AccountTypeChip } from './AccountTypeChip';
