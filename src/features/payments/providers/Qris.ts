import { createPaymentSystem } from './createPaymentSystem';
import { paidByCode } from './QrPanel';

export const Qris = createPaymentSystem({
  deposit: paidByCode(({ qrString }) => ({ text: qrString })),
});
