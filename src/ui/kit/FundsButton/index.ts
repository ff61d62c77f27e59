export { FundsButton } from './FundsButton';
