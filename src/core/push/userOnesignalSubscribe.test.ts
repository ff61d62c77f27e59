import type { UserInfo } from '@/api';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { push } from '@/platform/push';
import { userOnesignalSubscribe } from './userOnesignalSubscribe';

const LOOK_UP = '/api.user.onesignal.user.getByOneSignalId';
const CREATE = '/api.user.onesignal.user.create';

it.each([
  ['logs a known phone in', {}, { body: { isExisting: true } }, [LOOK_UP], '7'],
  ['makes an unknown one known', {}, { body: { isExisting: false } }, [LOOK_UP, CREATE], null],
  ['takes an empty answer for none', {}, { body: null }, [LOOK_UP], null],
  ['stays quiet when the backend fails', {}, { status: 500 }, [LOOK_UP], null],
  ['leaves a pre-registered person alone', { preRegistration: true }, {}, [], null],
])('%s', async (_, user, answer, asked, externalId) => {
  jest.spyOn(console, 'warn').mockImplementation();
  push.start('app');
  push.logout();
  const requests = scriptBackend(({ path }) => (path === LOOK_UP ? answer : {}));
  await userOnesignalSubscribe({ id: 7, email: 'ann@mail.example', ...user } as UserInfo);
  expect(requests.map(({ path }) => path)).toEqual(asked);
  expect(globalThis.device.push.externalId).toBe(externalId);
});
