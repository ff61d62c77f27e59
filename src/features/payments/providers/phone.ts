import type { CountryCode } from 'libphonenumber-js/min';
import examples from 'libphonenumber-js/mobile/examples';
import { isExactValidMobilePhoneNumber, phoneKit } from '@/core/phone/phone';
import { getUser } from '@/core/stores/userInfo';
import { captions, inFormat, type TextField, text } from './fields';

interface Mask {
  country: CountryCode;
  /** For a country of which the library has no example. */
  fallbackFormat: string;
  prefix?: string;
}

/** The calling code, and an "X" for each digit of a mobile number. */
export function getMobileNumberFormat({ country, fallbackFormat, prefix = '+' }: Mask): string {
  const example = phoneKit().getExampleNumber(country, examples);
  return example
    ? prefix + example.countryCallingCode + 'X'.repeat(example.nationalNumber.length)
    : fallbackFormat;
}

export const isValidPhoneNumberForCountry = isExactValidMobilePhoneNumber;

interface MobileMoney extends Omit<Mask, 'prefix'> {
  /** The profile's number, when it has one, is taken and cannot be changed. */
  fromProfile?: boolean;
}

/**
 * The number of a mobile-money wallet: digits only, the calling code first. It reads the profile and the
 * numbering plans, so it belongs in `fields: () => […]`.
 */
export function phone(name: string, { country, fallbackFormat, fromProfile }: MobileMoney): TextField {
  const format = getMobileNumberFormat({ country, fallbackFormat, prefix: '' });
  // The country's test overlooks blanks, and the text travels as typed.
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
