import { phoneKit } from './phoneKit';

/** Why a number is refused. */
export const mobilePhoneErrorCodes = { REQUIRED: 'REQUIRED', INVALID: 'INVALID' } as const;

export interface PhoneCheck {
  isValid: boolean;
  error?: keyof typeof mobilePhoneErrorCodes;
  /** The calling code's digits. */
  phoneCode: string;
  /** The national number's digits, without the prefix for calls inside the country. */
  phoneNumber: string;
  /** The form that the backend takes: "+", calling code and national number. */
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
    ? phoneKit().parsePhoneNumberFromString(nationalNumber, { defaultCallingCode: callingCode })
    : undefined;
  // A pasted international number may belong to another country than the one that stands beside the field.
  if (!phone?.isValid() || phone.countryCallingCode !== callingCode) return refuse('INVALID');
  return {
    isValid: true,
    phoneCode: callingCode,
    phoneNumber: phone.nationalNumber,
    e164PhoneNumber: phone.number,
  };
}
