import { isAuthPath } from './isAuthPath';

it.each([
  ['brimora://guest/recovery-password/7/secret', true],
  ['brimora://guest/recovery-password/7/secret/?lang=en', true],
  ['brimora://guest/recovery-password', false],
  ['brimora://guest/recovery-password/7', false],
  ['brimora://promotions?from=guest/recovery-password/7/secret', false],
])('%s is a link to set a new password: %s', (url, isRecovery) => {
  expect(isAuthPath(url)).toBe(isRecovery);
});
