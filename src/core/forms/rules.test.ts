import { emailAddress, firstAndLastName, newPassword, requiredText, typedAmount } from './rules';

const LABEL = 'signUp:emailInput.label';
const REQUIRED = 'Email address field is required';

const rules = {
  text: requiredText(LABEL),
  email: emailAddress(LABEL),
  name: firstAndLastName(LABEL),
  password: newPassword,
};

it.each([
  ['text', undefined, REQUIRED],
  ['text', '', REQUIRED],
  ['email', undefined, REQUIRED],
  ['email', '', 'Invalid email address'],
  ['email', 'ann@x', 'Invalid email address'],
  ['email', 'ann@x.test', undefined],
  ['name', '  ', REQUIRED],
  ['name', ' Ann ', 'Please enter your first and last name'],
  ['name', ' Ann  Lee ', undefined],
  ['password', 'Abcdefg1!@#$%^&', undefined],
  ['password', 'Abcdefg1!@#$%^&*', ''],
  ['password', 'Abcd_fg1', ''],
  ['password', 'abcdefg1', ''],
] as const)('the %s rule returns for %j the error %j', (rule, value, message) => {
  expect(rules[rule].safeParse(value).error?.issues[0]?.message).toBe(message);
});

it.each([
  ['10,5', '10.5'],
  [' ,5', '0.5'],
  ['١٠٫٥', '10.5'],
  ['1234.567', '1234.567'],
  ['0.125', '0.125'],
  ['1.000', undefined],
  ['1,000', undefined],
  ['1.000.000', undefined],
])('%j is read as the amount %j', (typed, amount) => {
  expect(typedAmount(/^\d+(\.\d+)?$/).safeParse(typed).data).toBe(amount);
});
