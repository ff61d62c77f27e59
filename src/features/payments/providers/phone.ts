import type { CountryCode } from 'libphonenumber-js/min';
import examples from 'libphonenumber-js/mobile/examples';
import { isExactValidMobilePhoneNumber, phoneKit } from '@/core/phone/phone';
import { getUser } from '@/core/stores/userInfo';
import { captions, inFormat, type TextField, text } from './fields';

interface Mask {
  country: CountryCode;
  /** Used if the library has no example number for the country. */
  fallbackFormat: string;
  prefix?: string;
}

/** Returns the calling code, followed by an "X" for each digit of a mobile number. */
export function getMobileNumberFormat({ country, fallbackFormat, prefix = '+' }: Mask): string {
  const example = phoneKit().getExampleNumber(country, examples);
  return example
    ? prefix + example.countryCallingCode + 'X'.repeat(example.nationalNumber.length)
    : fallbackFormat;
}

export const isValidPhoneNumberForCountry = isExactValidMobilePhoneNumber;

interface MobileMoney extends Omit<Mask, 'prefix'> {
  /** Uses the phone number of the profile, if it has one, and makes the field read-only. */
  fromProfile?: boolean;
}

/**
 * The phone number of a mobile-money wallet: digits only, starting with the calling code.
 * It depends on the profile and on the numbering plans, so call it inside a function: `fields: () => […]`.
 */
export function phone(name: string, { country, fallbackFormat, fromProfile }: MobileMoney): TextField {
  const format = getMobileNumberFormat({ country, fallbackFormat, prefix: '' });
  // `isValidPhoneNumberForCountry` ignores spaces, but the text is sent as typed.
  const test = (typed: string) =>
    typed.length === format.length &&
    /^\d+$/.test(typed) &&
    isValidPhoneNumberForCountry(`+${typed}`, country);
  const own = fromProfile && getUser()?.phone?.replace('+', '');
  return text(name, captions('phone_number'), {
    keyboard: 'number-pad',
    rules: [inFormat({ test }, format)],
    ...(own && { initial: own, readOnly: true, note: 'paymentSystems:deafultPhoneNumberInfo' }),
  });
}
