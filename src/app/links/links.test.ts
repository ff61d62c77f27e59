import { actionFor, authConfig, getMainStackConfig } from './linkPaths';

/** Returns the innermost screen of the navigation action, with its parameters. */
function target(url: string, paths = getMainStackConfig(true)) {
  interface Step {
    screen?: string;
    params?: Step;
  }
  const action = actionFor(url, paths);
  if (!action) return undefined;
  const { name, params } = (action as { payload: { name: string; params: Step } }).payload;
  let [screen, inner] = [name, params as Step | undefined];
  while (inner?.screen) [screen, inner] = [inner.screen, inner.params];
  return inner ? [screen, inner] : [screen];
}

test.each([
  ['brimora://promotions', 'PromotionsScreen'],
  ['brimora://copytrading', 'CopytradeScreen'],
  ['brimora://payments/deposit/deeplink', 'PaymentScreen', { type: 'deposit', navigatedFrom: 'deeplink' }],
  ['brimora://contest/12?title=Free+money#top', 'ContestDetailsScreen', { id: 12 }],
])('%s opens %s for a signed-in user', (url, ...expected) => {
  expect(target(url)).toEqual(expected);
});

test.each([
  'brimora://contest/12x',
  'brimora://payments/refund/deeplink',
  'brimora://old/promotions',
  'https://elsewhere.example/promotions',
])('%s opens no screen', (url) => {
  expect(target(url)).toBeUndefined();
});

test('a signed-out user can open the link to set a new password, while other links open the sign-in', () => {
  expect(target('brimora://guest/recovery-password/7/a%2Fb', authConfig)).toEqual([
    'NewPasswordSettingScreen',
    { id: '7', secret: 'a/b' },
  ]);
  expect(target('brimora://contest/12', authConfig)).toEqual(['SignIn']);
});
