import { happyPayBanks } from './banks/happyPay';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, choice, constant, saved, text } from './fields';
import { paidByCode } from './QrPanel';

export const HappyPay = createPaymentSystem({
  deposit: paidByCode(({ qrBase64 }) => ({ base64: qrBase64 })),
  withdrawal: {
    fields: [
      text('name', captions('name')),
      // The backend expects the name of the bank in `bankAccountName`, not that of the account holder.
      choice('bankCode', captions('bank'), happyPayBanks, {
        sendsNameAs: 'bankAccountName',
      }),
      text('bankAccountNumber', captions('bankAccountNumber')),
      saved('bankAccountNumber', { fills: ['bankCode', 'bankAccountNumber'] }),
      // The user is not asked for the branch. The backend expects the literal text "string".
      constant('branchCode', 'string'),
      constant('branchName', 'string'),
    ],
    rows: ['name', 'bankAccountNumber', 'bankCode'],
    validatingFields: ['bankCode', 'bankAccountNumber'],
  },
});
