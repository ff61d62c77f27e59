import { one2PayBanks } from './banks/one2Pay';
import { createPaymentSystem } from './createPaymentSystem';
import { type Captions, captions, choice, saved, text } from './fields';
import { paidByCode } from './QrPanel';

const askedByLabel = (words: Captions): Captions => ({ ...words, missingMessage: words.label });

export const one2PayWithdrawalFields = [
  choice('bankcode', askedByLabel(captions('bank')), one2PayBanks, {
    sendsNameAs: 'bankname',
  }),
  text('bankacc', askedByLabel(captions('bankAccountNumber')), { keyboard: 'email-address' }),
  saved('bankacc', { fills: ['bankcode', 'bankacc'] }),
  text('accname', askedByLabel(captions('name'))),
];

export const One2Pay = createPaymentSystem({
  deposit: paidByCode(({ qrCode }) => ({ base64: qrCode })),
  withdrawal: {
    fields: one2PayWithdrawalFields,
    rows: ['bankacc', 'bankcode', 'accname'],
    validatingFields: ['bankcode', 'bankacc'],
  },
});
