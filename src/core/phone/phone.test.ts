import {
  formatPhone,
  getPhoneSchemaValidation,
  isExactValidMobilePhoneNumber,
  validatePhoneNumber,
} from './phone';

it.each([
  ['+62 812 3456 7890', undefined, true],
  ['+62 812 3456 7890', 'ID', true],
  ['+62 812 3456 7890', 'MY', false],
  ['0812 3456 7890', 'ID', false],
  ['+62 0812 3456 7890', 'ID', false],
  ['+62 812 3456 7890 call me', 'ID', false],
])('accepts the number %s with the country %s: %s', (number, country, isValid) => {
  expect(isExactValidMobilePhoneNumber(number, country)).toBe(isValid);
});

it('formats a valid number in groups, and anything else as an empty text', () => {
  expect(formatPhone('+12025550123')).toBe('+1 202 555 0123');
  expect([formatPhone('+1202'), formatPhone('x'), formatPhone(undefined)]).toEqual(['', '', '']);
});

it('reports only the first error of a phone field', () => {
  const schema = getPhoneSchemaValidation('Phone');
  const said = (value?: string) => schema.safeParse(value).error?.issues.map(({ message }) => message);
  expect(said(undefined)).toEqual(['Phone field is required']);
  expect(said('')).toEqual(['Phone field is required']);
  expect(said('+62x')).toEqual(['Symbol disallowed']);
  expect(said('+62123')).toEqual(['Phone number is invalid.']);
  expect(said('+62 812 3456 7890')).toBeUndefined();
});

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
  ['62', '\u202A00 62 812-345-678\u202C', { phoneNumber: '812345678', e164PhoneNumber: '+62812345678' }],
  ['39', '0039 06 6981 2345', { phoneNumber: '0669812345', e164PhoneNumber: '+390669812345' }],
  ['380', undefined, refused('REQUIRED')],
  ['380', ' ', refused('REQUIRED')],
  ['380', '50123', refused('INVALID')],
  [undefined, '501234567', refused('INVALID')],
  // A pasted number with another calling code than the selected one.
  ['380', '+12025550123', refused('INVALID')],
])('validates the calling code %s with the number %s', (phoneCode, nationalNumber, expected) => {
  expect(validatePhoneNumber(phoneCode, nationalNumber)).toMatchObject(expected);
});
