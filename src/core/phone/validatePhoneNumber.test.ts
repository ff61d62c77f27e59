import { validatePhoneNumber } from './validatePhoneNumber';

const refused = (error: string) => ({ isValid: false, error, e164PhoneNumber: '' });

it.each([
  [
    '+380',
    '050 123 45 67',
    { isValid: true, phoneCode: '380', phoneNumber: '501234567', e164PhoneNumber: '+380501234567' },
  ],
  [
    '62',
    '8123456789',
    { isValid: true, phoneCode: '62', phoneNumber: '8123456789', e164PhoneNumber: '+628123456789' },
  ],
  [
    '1',
    '2025550123',
    { isValid: true, phoneCode: '1', phoneNumber: '2025550123', e164PhoneNumber: '+12025550123' },
  ],
  ['380', undefined, refused('REQUIRED')],
  ['380', ' ', refused('REQUIRED')],
  ['380', '50123', refused('INVALID')],
  [undefined, '501234567', refused('INVALID')],
  // Pasted with a calling code of its own that is not the one shown.
  ['380', '+12025550123', refused('INVALID')],
])('%s %s', (phoneCode, nationalNumber, expected) => {
  expect(validatePhoneNumber(phoneCode, nationalNumber)).toMatchObject(expected);
});
