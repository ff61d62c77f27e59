export { PaymentHistory } from './PaymentHistory';
export { PaymentHistoryDetails } from './PaymentHistoryDetails';
export { PaymentHistoryList } from './PaymentHistoryList';
