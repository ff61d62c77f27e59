import type { SignInResult } from '@/api';

/** Loads the stores as the next start of the app does. */
function start() {
  const stores = {} as typeof import('./auth') &
    typeof import('./userInfo') &
    typeof import('./settings') &
    typeof import('./closedNotifications') &
    typeof import('./deeplinks');
  jest.isolateModules(() => {
    Object.assign(stores, require('./auth'), require('./userInfo'), require('./settings'));
    Object.assign(stores, require('./closedNotifications'), require('./deeplinks'));
  });
  return stores;
}

beforeEach(() => {
  localStorage.clear();
  sessionStorage.clear();
  globalThis.settings = { UNIVERSAL_LINK_ORIGINS: 'https://My.brimora.example/, https://eu.brimora.example' };
});

it('restore the last saved values after a restart, and keep secrets only in the encrypted storage', () => {
  const before = start();
  before.setFxToken('token');
  before.useAuth.getState().setPin('1234');
  before.setUser({ id: 7, token: 'token' } as SignInResult);
  before.setThemeMode('dark');
  before.setClosedNotifications([1, 2, 3]);
  before.setInitialUrl('brimora://promotions');

  const after = start();
  expect(after.useAuth.getState()).toMatchObject({ fxToken: 'token', pin: '1234' });
  expect(after.getUser()).toEqual({ id: 7 });
  expect(after.getThemeMode()).toBe('dark');
  expect(after.useClosedNotifications.getState().closedNotifications).toEqual([1, 2, 3]);
  expect(after.useDeeplinksInfo.getState()).toMatchObject({ initialUrl: null, deepLinkingStatus: 'none' });
  expect(JSON.stringify(localStorage)).not.toMatch(/token"|1234/);

  after.clearToken();
  expect(start().useAuth.getState()).toMatchObject({ fxToken: null, pin: '1234' });
  after.clearTokenAndPin();
  expect(start().useAuth.getState()).toMatchObject({ fxToken: null, pin: null });
});

it.each([
  ['another user signs in', { id: 8 }],
  ['another number is recorded', { id: 7, phone: '+447400333333' }],
])('keep a new phone number after a restart, until %s', (_, later) => {
  const before = start();
  before.setUser({ id: 7 } as SignInResult);
  before.setNewPhone({ phone: '+447400222222', countryId: 1 });

  const after = start();
  after.setUser({ id: 7 } as SignInResult);
  expect(after.useUserInfo.getState().newPhone?.phone).toBe('+447400222222');
  after.setUser(later as SignInResult);
  expect(after.useUserInfo.getState().newPhone).toBeUndefined();
});

it('keep a saved name after a restart, until another user signs in', () => {
  const before = start();
  before.setUser({ id: 7 } as SignInResult);
  before.setSavedName({ name: 'Anna Leigh' });

  const after = start();
  after.setUser({ id: 7, phone: '+447400333333' } as SignInResult);
  expect(after.useUserInfo.getState().savedName?.name).toBe('Anna Leigh');
  after.setUser({ id: 8 } as SignInResult);
  expect(after.useUserInfo.getState().savedName).toBeUndefined();
});

it('forget dismissed notices that the backend no longer lists', () => {
  const stores = start();
  stores.setClosedNotifications([1, 2, 3]);
  stores.clearOutdatedClosedNotifications([]);
  stores.clearOutdatedClosedNotifications(undefined);
  expect(stores.useClosedNotifications.getState().closedNotifications).toEqual([1, 2, 3]);
  stores.clearOutdatedClosedNotifications([{ id: 2 }]);
  expect(stores.useClosedNotifications.getState().closedNotifications).toEqual([2]);
});

it.each([
  ['https://eu.brimora.example/contest/12?a=1', 'brimora://contest/12?a=1'],
  [
    'https://mail.example/?to=https://my.brimora.example/promotions',
    'https://mail.example/?to=brimora://promotions',
  ],
  ['https://elsewhere.example/promotions', 'https://elsewhere.example/promotions'],
  ['brimora://promotions', 'brimora://promotions'],
  ['', ''],
  [null, null],
])('store the link %s as %s', (url, kept) => {
  const { setInitialUrl, useDeeplinksInfo } = start();
  setInitialUrl(url);
  expect(useDeeplinksInfo.getState().initialUrl).toBe(kept);
});

it.each([
  ['Splash', 'token', 'none'],
  ['PinAuthScreen', 'token', 'none'],
  ['HomeScreen', 'token', 'main'],
  ['Welcome', null, 'auth'],
  ['', null, 'auth'],
])('on the route "%s" with the token %s, the deep-linking status is "%s"', (route, token, status) => {
  const stores = start();
  if (token) stores.setFxToken(token);
  stores.setDeeplinkingStatusFromRoute(route);
  expect(stores.getDeeplinkStatus()).toBe(status);
});

it.each([
  ['belongs to the link that a screen has just followed', 1000, null],
  ['counts as a new link the next day', 86_400_000, 'brimora://promotions'],
  ['counts as a new link after the clock was set back', -3_600_000, 'brimora://promotions'],
])('a deep link that arrives again %s', (_, afterMs, waiting) => {
  jest.useFakeTimers();
  const { clearCurrentDeeplinkUrl, getWaitingLink, setInitialUrl } = start();
  setInitialUrl('brimora://promotions');
  clearCurrentDeeplinkUrl();
  // In the background, timers stand still.
  jest.setSystemTime(Date.now() + afterMs);
  setInitialUrl('brimora://promotions');
  jest.runAllTimers();
  expect(getWaitingLink()).toBe(waiting);
  jest.useRealTimers();
});

it('clear a deep link 15 seconds after the last screen has followed it', () => {
  jest.useFakeTimers();
  const { clearCurrentDeeplinkUrl, setInitialUrl, useDeeplinksInfo } = start();
  setInitialUrl('brimora://promotions');
  clearCurrentDeeplinkUrl();
  jest.advanceTimersByTime(10_000);
  clearCurrentDeeplinkUrl();
  jest.advanceTimersByTime(14_999);
  expect(useDeeplinksInfo.getState().initialUrl).toBe('brimora://promotions');
  jest.advanceTimersByTime(1);
  expect(useDeeplinksInfo.getState().initialUrl).toBeNull();
  jest.useRealTimers();
});
