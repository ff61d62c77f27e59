import { OneSignal } from 'react-native-onesignal';
import { push } from '.';

jest.mock('react-native-onesignal', () => ({
  OneSignal: {
    initialize: jest.fn(),
    logout: jest.fn(),
    Notifications: { addEventListener: jest.fn() },
    User: { getOnesignalId: jest.fn(async () => 'user') },
  },
}));

it('sends the service nothing before its start, and keeps clicks until the app listens for them', async () => {
  push.logout();
  expect(await push.userId()).toBeNull();
  expect(OneSignal.logout).not.toHaveBeenCalled();

  push.start('app');
  expect(await push.userId()).toBe('user');
  const listeners = new Map<string, (event: object) => void>(
    jest.mocked(OneSignal.Notifications.addEventListener).mock.calls as never,
  );
  listeners.get('click')?.({ result: { url: 'brimora://contests' } });
  listeners.get('click')?.({ result: {} });
  const pressed: string[] = [];
  const stop = push.onClick((url) => pressed.push(url));
  listeners.get('click')?.({ result: { url: 'brimora://promotions' } });
  stop();
  expect(pressed).toEqual(['brimora://contests', 'brimora://promotions']);
});
