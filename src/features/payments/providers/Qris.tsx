import { createPaymentSystem } from './createPaymentSystem';
import { QrPanel } from './QrPanel';

export const Qris = createPaymentSystem({
  deposit: { Result: ({ answer }) => <QrPanel text={answer.qrString} /> },
});
