import Toast from 'react-native-toast-message';
import type { UserInfo } from '@/api';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { clearToken, setFxToken } from '@/core/stores/auth';
import { push } from '@/platform/push';
import { userOnesignalSubscribe } from './pushNotifications';

const LOOK_UP = '/api.user.onesignal.user.getByOneSignalId';
const CREATE = '/api.user.onesignal.user.create';

const ANN = { id: 7, email: 'ann@mail.example' } as UserInfo;

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  push.start('app');
  push.logout();
});

it.each([
  ['logs a known phone in', {}, { body: { isExisting: true } }, [LOOK_UP], '7'],
  ['makes an unknown one known', {}, { body: { isExisting: false } }, [LOOK_UP, CREATE], null],
  ['takes an empty answer for none', {}, { body: null }, [LOOK_UP], null],
  ['stays quiet when the backend fails', {}, { status: 500 }, [LOOK_UP], null],
  ['leaves a pre-registered person alone', { preRegistration: true }, {}, [], null],
])('%s', async (_, user, answer, asked, externalId) => {
  const notices = jest.spyOn(Toast, 'show').mockImplementation();
  const requests = scriptBackend(({ path }) => (path === LOOK_UP ? answer : {}));
  await userOnesignalSubscribe({ ...ANN, ...user });
  expect(requests.map(({ path }) => path)).toEqual(asked);
  expect(globalThis.device.push.externalId).toBe(externalId);
  expect(notices).not.toHaveBeenCalled();
});

it('does not log a phone in whose person has logged out meanwhile', async () => {
  setFxToken('token');
  scriptBackend(() => {
    clearToken();
    return { body: { isExisting: true } };
  });
  await userOnesignalSubscribe(ANN);
  expect(globalThis.device.push.externalId).toBeNull();
});
