export { PaymentHistoryScreen } from './history/PaymentHistoryScreen';
export { PaymentProcessingScreen } from './page/PaymentProcessingScreen';
export { InternalTransferScreen } from './transfer/InternalTransferScreen';
export { PaymentsScreen } from './wizard/PaymentsScreen';
