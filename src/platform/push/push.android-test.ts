import { OneSignal } from 'react-native-onesignal';
import { push } from '.';

const mockService = { user: null as string | null, messages: [] as string[] };

jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    initialize: jest.fn(),
    login: (id: string) => {
      mockService.user = id;
    },
    logout: jest.fn(),
    Notifications: {
      addEventListener: jest.fn(),
      clearAll: () => {
        mockService.messages = [];
      },
    },
    User: { getOnesignalId: async () => 'user', getExternalId: async () => mockService.user },
  },
}));

it('sends the service nothing before its start, and keeps clicks until the app listens for them', async () => {
  push.logout();
  expect(await push.userId()).toBeNull();
  expect(OneSignal.logout).not.toHaveBeenCalled();

  // The app starts again when Android has replaced the activity.
  for (const appId of ['app', 'app']) push.start(appId);
  expect(await push.userId()).toBe('user');
  const click = (result: object) => {
    for (const [event, listener] of jest.mocked(OneSignal.Notifications.addEventListener).mock.calls)
      if (event === 'click') listener({ result } as never);
  };
  click({ url: 'brimora://contests' });
  click({});
  const pressed: string[] = [];
  const stop = push.onClick((url) => pressed.push(url));
  click({ url: 'brimora://promotions' });
  stop();
  expect(pressed).toEqual(['brimora://contests', 'brimora://promotions']);
});

it.each<[string, () => void, string[]]>([
  ['removes the messages of a user who logs out', () => push.logout(), []],
  [
    'removes the messages of a user whose session has expired when another one logs in',
    () => push.login('8'),
    [],
  ],
  ['keeps the messages of a user who logs in again', () => push.login('7'), ['Withdrawal declined']],
])('%s', async (_, act, left) => {
  push.start('app');
  Object.assign(mockService, { user: '7', messages: ['Withdrawal declined'] });
  act();
  await new Promise((resolve) => setTimeout(resolve));
  expect(mockService.messages).toEqual(left);
});
