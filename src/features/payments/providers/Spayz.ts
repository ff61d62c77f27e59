import {
  SpayzIndonesiaBanksList,
  SpayzMalaysiaBanksList,
  SpayzThailandBanksList,
  SpayzVietnamBanksList,
} from './banks/spayz';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, choice, type Option, saved, text } from './fields';
import { posts } from './redirects';

const spayz = (banks: readonly Option[]) =>
  createPaymentSystem({
    deposit: {
      redirect: posts('uri', ({ parameters }) =>
        Object.fromEntries(parameters?.map(({ name, value }) => [name, value]) ?? []),
      ),
    },
    withdrawal: {
      fields: [
        text('accountName', captions('account_name'), { keyboard: 'email-address' }),
        text('accountNumber', captions('account'), {
          keyboard: 'email-address',
          requiredLabel: 'paymentSystems:bankAccountNumber.label',
        }),
        saved('accountNumber', { fills: ['bankCode', 'accountNumber'] }),
        choice('bankCode', captions('bank'), banks),
      ],
      rows: ['bankCode', 'accountName', 'accountNumber'],
      validatingFields: ['accountNumber'],
    },
  });

export const spayzSystems = {
  SpayzIndonesia: spayz(SpayzIndonesiaBanksList),
  SpayzMalaysia: spayz(SpayzMalaysiaBanksList),
  SpayzThailand: spayz(SpayzThailandBanksList),
  SpayzVietnam: spayz(SpayzVietnamBanksList),
};
