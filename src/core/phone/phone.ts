import { z } from 'zod';
import { translate } from '@/i18n/translate';
import { phoneKit } from './phoneKit';

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** In international format; empty for what is no valid number. */
export function formatPhone(number?: string | null): string {
  if (!number) return '';
  const parsed = phoneKit().parsePhoneNumberFromString(number);
  return parsed?.isValid() ? parsed.formatInternational() : '';
}

export const phoneNumberFitRegexWhenNormalized = (text: string) => /^\+\d+$/.test(withoutBlanks(text));

/** Digit for digit a valid number, of that country when one is given. */
export function isExactValidMobilePhoneNumber(number: string, country?: string): boolean {
  const digits = withoutBlanks(number);
  if (!phoneNumberFitRegexWhenNormalized(digits)) return false;
  const parsed = phoneKit().parsePhoneNumberFromString(digits, { extract: false });
  const isOfCountry = !country || parsed?.country === country;
  return !!parsed?.isValid() && parsed.number === digits && isOfCountry;
}

export function getPhoneSchemaValidation(fieldName: string) {
  const required = translate('common:forms.errors.field_required', { field: fieldName });
  return z
    .string({ error: required })
    .min(1, { error: required, abort: true })
    .refine(phoneNumberFitRegexWhenNormalized, {
      error: translate('common:forms.errors.symbol_disallowed', { field: fieldName }),
      abort: true,
    })
    .refine((number) => isExactValidMobilePhoneNumber(number), {
      error: translate('common:forms.errors.invalidPhoneNumber'),
    });
}
