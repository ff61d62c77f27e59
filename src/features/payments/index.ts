export { PaymentHistory } from './history/PaymentHistory';
export { PaymentHistoryList } from './history/PaymentHistoryList';
export { toHistoryEntries } from './history/toHistoryEntries';
export { transformApiDate } from './history/transformApiDate';
