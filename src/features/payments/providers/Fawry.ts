import { createPaymentSystem } from './createPaymentSystem';
import { captions, inFormat, saved, text } from './fields';
import { opens } from './redirects';

export const Fawry = createPaymentSystem({
  deposit: { redirect: opens('url') },
  withdrawal: {
    fields: [
      text('phone', captions('phone_number'), {
        keyboard: 'phone-pad',
        rules: [inFormat(/^20\d{10}$/, '20XXXXXXXXXX')],
      }),
      text('national_id', captions('fawry.natinal_id'), { keyboard: 'email-address' }),
      saved('national_id'),
    ],
    rows: ['national_id', 'phone'],
    validatingFields: ['phone', 'national_id'],
  },
});
