import { z } from 'zod';
import { asSeen } from '@/core/forms/typedText';
import { translate } from '@/i18n/translate';

/**
 * Loads the numbering plans of all countries when the first phone number is needed, because loading them at the start
 * would delay it.
 */
export const phoneKit = () => require('libphonenumber-js/min') as typeof import('libphonenumber-js/min');

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** Returns the number in international format, or an empty text if it is not valid. */
export function formatPhone(number?: string | null): string {
  if (!number) return '';
  const parsed = phoneKit().parsePhoneNumberFromString(number);
  return parsed?.isValid() ? parsed.formatInternational() : '';
}

export const phoneNumberFitRegexWhenNormalized = (text: string) => /^\+\d+$/.test(withoutBlanks(text));

/**
 * Whether the number is valid exactly as it is written, apart from blanks. If `country` is given, the number must
 * belong to it.
 */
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

/** The reasons why a number is refused. */
export const mobilePhoneErrorCodes = { REQUIRED: 'REQUIRED', INVALID: 'INVALID' } as const;

interface PhoneCheck {
  isValid: boolean;
  error?: keyof typeof mobilePhoneErrorCodes;
  /** The digits of the calling code. */
  phoneCode: string;
  /** The digits of the national number, without the prefix for domestic calls. */
  phoneNumber: string;
  /** The form that the backend expects: "+", calling code and national number. */
  e164PhoneNumber: string;
}

/** `phoneCode` is a calling code with or without its "+". */
export function validatePhoneNumber(phoneCode?: string, nationalNumber = ''): PhoneCheck {
  const callingCode = (phoneCode ?? '').replace(/\D/g, '');
  const refuse = (error: PhoneCheck['error']): PhoneCheck => ({
    isValid: false,
    error,
    phoneCode: callingCode,
    phoneNumber: nationalNumber,
    e164PhoneNumber: '',
  });
  if (!nationalNumber.trim()) return refuse('REQUIRED');

  const phone = callingCode
    ? // With a calling code but no country, libphonenumber-js 1.13 would take the "00" for a part of the number.
      phoneKit().parsePhoneNumberFromString(asSeen(nationalNumber).replace(/^00/, '+'), {
        defaultCallingCode: callingCode,
      })
    : undefined;
  // A pasted international number can belong to another country than the calling code beside the field.
  if (!phone?.isValid() || phone.countryCallingCode !== callingCode) return refuse('INVALID');
  return {
    isValid: true,
    phoneCode: callingCode,
    phoneNumber: phone.nationalNumber,
    e164PhoneNumber: phone.number,
  };
}
