import { happyPayBanks } from './banks/happyPay';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, choice, constant, saved, text } from './fields';
import { paidByCode } from './QrPanel';

export const HappyPay = createPaymentSystem({
  deposit: paidByCode(({ qrBase64 }) => ({ base64: qrBase64 })),
  withdrawal: {
    fields: [
      text('name', captions('name')),
      // The bank's name, not a person's.
      choice('bankCode', captions('bank'), happyPayBanks, {
        sendsNameAs: 'bankAccountName',
      }),
      text('bankAccountNumber', captions('bankAccountNumber')),
      saved('bankAccountNumber', { fills: ['bankCode', 'bankAccountNumber'] }),
      // Nobody is asked for the branch, and the backend expects this very word.
      constant('branchCode', 'string'),
      constant('branchName', 'string'),
    ],
    rows: ['name', 'bankAccountNumber', 'bankCode'],
    validatingFields: ['bankCode', 'bankAccountNumber'],
  },
});
