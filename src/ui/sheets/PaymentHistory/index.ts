export { PaymentHistory } from './PaymentHistory';
export { PaymentHistoryList } from './PaymentHistoryList';
