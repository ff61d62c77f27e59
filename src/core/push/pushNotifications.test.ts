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
  ['logs in a known phone', {}, { body: { isExisting: true } }, [LOOK_UP], '7'],
  ['registers an unknown phone', {}, { body: { isExisting: false } }, [LOOK_UP, CREATE], null],
  ['does nothing after an empty response', {}, { body: null }, [LOOK_UP], null],
  ['shows no error when the backend fails', {}, { status: 500 }, [LOOK_UP], null],
  ['sends nothing for a pre-registered user', { preRegistration: true }, {}, [], null],
])('%s', async (_, user, answer, asked, externalId) => {
  const notices = jest.spyOn(Toast, 'show').mockImplementation();
  const requests = scriptBackend(({ path }) => (path === LOOK_UP ? answer : {}));
  await userOnesignalSubscribe({ ...ANN, ...user });
  expect(requests.map(({ path }) => path)).toEqual(asked);
  expect(globalThis.device.push.externalId).toBe(externalId);
  expect(notices).not.toHaveBeenCalled();
});

it('does not log in the phone if the user has logged out in the meantime', async () => {
  setFxToken('token');
  scriptBackend(() => {
    clearToken();
    return { body: { isExisting: true } };
  });
  await userOnesignalSubscribe(ANN);
  expect(globalThis.device.push.externalId).toBeNull();
});
