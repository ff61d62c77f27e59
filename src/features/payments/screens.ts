export { PaymentHistoryScreen } from './history/PaymentHistoryScreen';
