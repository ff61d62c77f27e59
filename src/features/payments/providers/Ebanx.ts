import { z } from 'zod';
import { table } from './banks/table';
import { createPaymentSystem } from './createPaymentSystem';
import { captions, choice, matches, saved, text } from './fields';
import { opens } from './redirects';

export const Ebanx = createPaymentSystem({
  deposit: { redirect: opens('redirect_url') },
  withdrawal: {
    fields: [
      text('pixEmail', captions('ebanx.email'), {
        keyboard: 'email-address',
        autoComplete: 'email',
        rules: [matches(z.regexes.email, 'common:forms.errors.invalid_email')],
      }),
      saved('pixEmail', { fills: ['pixEmail'] }),
      choice('documentType', captions('ebanx.document_type'), table('CPF\nCNPJ')),
      text('documentNumber', captions('ebanx.document_number'), { autoComplete: 'off' }),
    ],
    validatingFields: ['pixEmail'],
  },
});
