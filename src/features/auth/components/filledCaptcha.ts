import { z } from 'zod';
import { translate } from '@/i18n';

const message = () => translate('common:forms.errors.field_required', { field: 'Captcha' });

/** The captcha field's value with its whole code. */
export const filledCaptcha = z
  .object({ code: z.string(), id: z.string(), filled: z.boolean() }, { error: message })
  .refine(({ filled }) => filled, { error: message });
