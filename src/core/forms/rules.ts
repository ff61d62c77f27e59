import { z } from 'zod';
import { validatePhoneNumber } from '@/core/phone/phone';
import { type TextKey, translate } from '@/i18n';
import { isRequired } from './messages';
import { asSeen } from './typedText';

/**
 * The message of a required field. `label` is the key of the field's own label. All messages here are functions,
 * because a schema can be created before the latest texts have loaded.
 */
const missing = (label: TextKey) => () => isRequired(label);

export const requiredText = (label: TextKey) =>
  z.string({ error: missing(label) }).min(1, { error: missing(label) });

/** For everything but passwords: blanks around the text do not count. */
export const requiredLine = (label: TextKey) =>
  z
    .string({ error: missing(label) })
    .overwrite(asSeen)
    .min(1, { error: missing(label) });

/** A leading point or comma becomes "0.", and a comma before cents becomes a point. Arabic has its own commas. */
const completed = (typed: string) =>
  asSeen(typed)
    .replace(/[\u066B\u060C]/g, ',')
    .replace(/(?<!\d)[.,](?=\d|$)/, '0.')
    .replace(/^(-?\d+),(?=\d{0,2}$)/, '$1.');

/** "1.000" is a thousand in many countries, and one in all others. */
const IS_AMBIGUOUS = /^-?[1-9]\d{0,2}\.\d{3}$/;

/** An amount that is typed as a text. `format` is what it must look like with a point before its decimals. */
export const typedAmount = (format: RegExp, text = z.string()) =>
  text.overwrite(completed).refine((typed) => format.test(typed) && !IS_AMBIGUOUS.test(typed), {
    error: () => translate('common:forms.errors.invalid_number_format'),
  });

export const requiredNumber = (label: TextKey) => z.number({ error: missing(label) });

export const emailAddress = (label: TextKey) =>
  z.email({
    error: ({ input }) =>
      input === undefined ? isRequired(label) : translate('common:forms.errors.invalid_email'),
  });

export const firstAndLastName = (label: TextKey) =>
  z
    .string({ error: missing(label) })
    .trim()
    .min(1, { error: missing(label), abort: true })
    .regex(/\S\s+\S/, { error: () => translate('common:forms.errors.enter_first_and_last_name') });

/**
 * A new password for the personal area. The rules have no messages, because a list beside the field shows which of
 * them are met.
 */
export const newPassword = z
  .string({ error: '' })
  .regex(/^[a-zA-Z\d!@#$%^&*().]{8,15}$/, { error: '' })
  .regex(/[a-z]/, { error: '' })
  .regex(/[A-Z]/, { error: '' })
  .regex(/\d/, { error: '' });

/** Validates the two parts of a `PhoneInput`. The issue is reported at `path` within the field. */
export const phoneParts = (label: TextKey, path: string[] = []) =>
  z
    .object({ phoneCode: z.string().optional(), nationalNumber: z.string().optional() })
    .superRefine(({ phoneCode, nationalNumber }, context) => {
      const { error } = validatePhoneNumber(phoneCode, nationalNumber);
      if (!error) return;
      const message =
        error === 'REQUIRED' ? isRequired(label) : translate('common:forms.errors.invalid_number_format');
      context.addIssue({ code: 'custom', path: [...path], message });
    });
