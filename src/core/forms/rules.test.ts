import { emailAddress, firstAndLastName, newPassword, requiredText } from './rules';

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
