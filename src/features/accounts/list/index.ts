export { AccountsList } from './AccountsList';
