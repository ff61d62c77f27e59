import { processorBankCodes } from './banks/pg10';
import { createPaymentSystem, type Declaration } from './createPaymentSystem';
import { captions, choice, codeAndListedName, type Field, matches, saved, text } from './fields';
import { paidByCode } from './QrPanel';
import { ifAddressed, posts } from './redirects';

const pageOrPicture: Declaration = {
  redirect: ifAddressed(posts('checkout_url')),
  // `checkout_html` contains a picture, despite its name.
  ...paidByCode(({ checkout_html }) => ({ base64: checkout_html })),
};

const depositWith = (...own: Field[]): Declaration => ({
  ...pageOrPicture,
  fields: [text('postcode', captions('postcode')), text('state', captions('state')), ...own],
});

const payeeWith = (...own: Field[]) => [
  text('account_holder_name', captions('name'), { requiredLabel: 'paymentSystems:account_name.label' }),
  text('account_number', captions('account'), { keyboard: 'number-pad' }),
  ...own,
  saved('account_number'),
];

const bankCode = text('bank_code', captions('bank_code'));

export const PG10IndiaNetBanking = createPaymentSystem({
  deposit: depositWith(bankCode),
  withdrawal: {
    fields: payeeWith(
      bankCode,
      text('bank_name', captions('bank')),
      text('bank_branch', captions('bank_branch')),
    ),
    validatingFields: ['account_number', 'bank_code'],
  },
});

export const PG10IndiaUPIQR = createPaymentSystem({
  deposit: depositWith(text('vpa_address', captions('pg10.vpa_address'))),
});

const toPakistan: Declaration = {
  fields: payeeWith(
    // The wallet number is sent as `bank_code`.
    text('bank_code', captions('pg10.PG10PakistanWallet.bank_code'), {
      keyboard: 'number-pad',
      rules: [matches(/^03\d{9}$/, 'paymentSystems:pg10.PG10PakistanWallet.bank_code.formatError')],
    }),
    choice('processor_bankcode', captions('pg10.processor_bank_code'), processorBankCodes, {
      unlisted: 'missing',
      rows: codeAndListedName(
        'paymentSystems:pg10.processor_bank_code.label',
        'paymentSystems:pg10.processor_bank_code.name',
      ),
    }),
  ),
  validatingFields: ['account_number', 'bank_code', 'processor_bankcode'],
};

export const PG10PakistanBankTransfer = createPaymentSystem({ withdrawal: toPakistan });

export const PG10PakistanWallet = createPaymentSystem({ deposit: depositWith(), withdrawal: toPakistan });
