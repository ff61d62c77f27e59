import { brazilFormData, colombiaFormData, mexicoFormData } from './banks/payRetailers';
import { createPaymentSystem } from './createPaymentSystem';
import { type Captions, captions, choice, constant, saved, text } from './fields';

type Options = { code: string; name: string }[];

interface CountryFormData {
  bankName: Options;
  documentType: Options;
  accountType: Options;
  accountAgencyNumber?: boolean;
}

/** A single option needs no choice: it is shown as a fixed row and sent. */
function oneOf(name: string, words: Captions, options: Options) {
  const [first, second] = options;
  return first && !second
    ? constant(name, first.code, { label: words.label, value: first.name })
    : choice(name, words, options);
}

const keyboard = 'email-address';

const payRetailers = (country: CountryFormData) =>
  createPaymentSystem({
    withdrawal: {
      fields: [
        text('accountNumber', captions('account'), { keyboard }),
        saved('accountNumber', { fills: ['accountNumber', 'documentNumber'] }),
        text('documentNumber', captions('payRetailers.document_number'), { keyboard }),
        oneOf('documentType', captions('payRetailers.document_type'), country.documentType),
        oneOf('accountType', captions('payRetailers.account_type'), country.accountType),
        // The backend expects the bank's code here, although the key is `bankName`.
        choice('bankName', captions('bank'), country.bankName),
        country.accountAgencyNumber
          ? text('accountAgencyNumber', captions('payRetailers.account_agency_number'), { keyboard })
          : constant('accountAgencyNumber', 'none'),
      ],
      validatingFields: ['accountNumber', 'documentNumber'],
    },
  });

export const payRetailersSystems = {
  PayRetailersColombia: payRetailers(colombiaFormData),
  PayRetailersMexico: payRetailers(mexicoFormData),
  PayRetailersBrazil: payRetailers(brazilFormData),
};
