import type { UserInfo } from '@/api';
import { clearToken, getFxToken, SessionEndedError, setFxToken } from '@/core/stores/auth';
import { clearCurrentDeeplinkUrl, setInitialUrl, useDeeplinksInfo } from '@/core/stores/deeplinks';
import { getUser, setUser } from '@/core/stores/userInfo';
import { customInstance, postApi } from './customInstance';
import { isConnectionFailure } from './failures';
import { queryClient } from './queryClient';
import { scriptBackend } from './scriptedBackend';

const ANN = { id: 1 } as UserInfo;
const BEN = { id: 2 } as UserInfo;

function signIn(user: UserInfo, token: string) {
  setUser(user);
  setFxToken(token);
}

/** Lets a test decide when each request gets its response. */
function answersLater() {
  const answer: Record<string, (given: { status?: number; token?: string }) => void> = {};
  scriptBackend(({ path }) => new Promise((resolve) => Object.assign(answer, { [path]: resolve })));
  return answer;
}

const nextTick = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => signIn(ANN, 'first'));

it.each([
  [{ status: 200, body: { id: 7 }, token: 'second' }, { resolves: { id: 7 } }, 'second'],
  [{ status: 200, body: 'ok', token: '' }, { resolves: 'ok' }, 'first'],
  [{ status: 201, body: 'made', token: 'second' }, { rejects: 'made' }, 'first'],
  [{ status: 204, body: '' }, { rejects: '' }, 'first'],
  [{ status: 502, body: '<html>' }, { rejects: '502 Bad Gateway' }, 'first'],
  [{ status: 413, body: '<html>' }, { rejects: { data: { message: 'FILE_TOO_LARGE' } } }, 'first'],
  [{ status: 413, body: { type: 'Own' } }, { rejects: { type: 'Own' } }, 'first'],
])(
  'resolves only a response with status 200, and stores only its token: %j',
  async (answer, outcome, token) => {
    scriptBackend(() => answer);
    const result = await postApi('/api.x').then(
      (resolves) => ({ resolves }),
      (rejects) => ({ rejects }),
    );
    expect(result).toEqual(outcome);
    expect(getFxToken()).toBe(token);
  },
);

it.each([
  ['keeps the deep link that was being followed', 'brimora://promotions', 0, 'brimora://promotions'],
  ['forgets the deep link that was followed the day before', 'brimora://promotions', 86_400_000, null],
  ['forgets a web page that is already open in the browser', 'https://outside.example/news', 0, null],
])('ends the session on a 401, and %s', async (_, link, afterMs, kept) => {
  jest.useFakeTimers();
  queryClient.setQueryData(['/api.y'], 'cached');
  setInitialUrl(link);
  clearCurrentDeeplinkUrl();
  jest.setSystemTime(Date.now() + afterMs);
  scriptBackend(() => ({ status: 401, body: { type: 'Unauthorized' } }));
  await expect(postApi('/api.x')).rejects.toEqual({ type: 'Unauthorized' });
  jest.runAllTimers();
  jest.useRealTimers();
  expect([getFxToken(), getUser(), queryClient.getQueryData(['/api.y'])]).toEqual([null, null, undefined]);
  expect(useDeeplinksInfo.getState().initialUrl).toBe(kept);
});

it.each([
  ['a response that arrives after the logout', () => {}, clearToken, null],
  [
    'the response to a registration if another user has signed in since',
    clearToken,
    () => signIn(BEN, 'of Ben'),
    'of Ben',
  ],
])('rejects %s', async (_, begin, goOn, token) => {
  const answer = answersLater();
  begin();
  const late = postApi('/api.late');
  await nextTick();
  goOn();
  answer['/api.late']?.({ token: 'ghost' });
  await expect(late).rejects.toBeInstanceOf(SessionEndedError);
  expect(getFxToken()).toBe(token);
});

it('does not sign out the current user on a 401 from an earlier session', async () => {
  const answer = answersLater();
  const send = (path: string) => postApi(path).catch(() => {});
  const refused = [send('/api.first'), send('/api.second')];
  await nextTick();
  answer['/api.first']?.({ status: 401 });
  await nextTick();
  refused.push(send('/api.signedOut'));
  await nextTick();
  signIn(BEN, 'of Ben');
  answer['/api.second']?.({ status: 401 });
  answer['/api.signedOut']?.({ status: 401 });
  await Promise.all(refused);
  expect([getFxToken(), getUser()]).toEqual(['of Ben', BEN]);
});

it('stores the token of a sign-in, although the sign-in was sent without one', async () => {
  clearToken();
  scriptBackend(() => ({ token: 'fresh' }));
  await postApi('/api.signIn');
  expect(getFxToken()).toBe('fresh');
});

it('options override the config, both override the session, and only the backend receives the session token', async () => {
  const requests = scriptBackend(() => ({}));
  await postApi(
    '/api.x',
    { headers: { 'X-Client-Type': 'config', Own: 'config' } },
    { headers: { Own: 'option' } },
  );
  await customInstance({ url: 'https://elsewhere.example/api.x' });
  await customInstance({ url: `${location.origin}.elsewhere.example/api.x` });
  const [ours, ...others] = requests.map(({ headers }) => headers);
  expect(ours).toMatchObject({ 'FX-Token': 'first', 'X-Client-Type': 'config', Own: 'option' });
  for (const headers of others) expect(headers).not.toHaveProperty('FX-Token');
});

it('records each failure once, without the data of the request', async () => {
  const params = { password: 'hunter2' };
  const records = () => globalThis.device.errors.slice(before);
  const before = globalThis.device.errors.length;
  scriptBackend(() => ({
    status: 400,
    body: { type: 'Bad', data: { message: 'Too short' }, password: 'hunter2' },
  }));
  await expect(postApi('/api.x', { params })).rejects.toMatchObject({ type: 'Bad' });
  scriptBackend(() => {
    throw new Error();
  });
  await expect(postApi('/api.x', { params })).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  expect(records()).toEqual([
    { message: '/api.x 400 Bad: Too short', attributes: { namespace: 'API' } },
    { message: '/api.x ERR_NETWORK Network Error', attributes: { namespace: 'API' } },
  ]);
});

it.each([
  ['<!DOCTYPE html>\n<title>Under Maintenance</title>', true],
  ['\n<!-- hotspot -->\n<html lang="en"><body>Sign in</body></html>', true],
  ['https://pay.example/?back=<html>', false],
])('treats the text %p with status 200 as a lost connection: %p', async (body, isLost) => {
  scriptBackend(() => ({ body }));
  expect(await customInstance({ url: '/api.any' }).then(() => false, isConnectionFailure)).toBe(isLost);
});

it('keeps the cache on a 401 while nobody is signed in', async () => {
  clearToken();
  queryClient.setQueryData(['captcha'], 'picture');
  scriptBackend(() => ({ status: 401, body: {} }));
  await expect(customInstance({ url: '/api.any' })).rejects.toEqual({});
  expect(queryClient.getQueryData(['captcha'])).toBe('picture');
});
