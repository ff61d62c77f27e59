import { act, renderHook } from '@testing-library/react';
import type { CaptchaRequirement } from '@/api';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { translate } from '@/i18n';
import { useSignInSecurityStatus } from './useSignInSecurityStatus';

const t = ((key: string, values: object) => translate(`signIn:${key}` as 'signIn:blocked', values)) as never;

const open = (email: string) =>
  renderHook(({ email }) => useSignInSecurityStatus({ email, t }), { initialProps: { email } });

const FREE = { captchaRequired: false, blocked: false };
const CAPTCHA = { captchaRequired: true, blocked: false };
const BLOCKED = { captchaRequired: true, blocked: true };

/** In short steps, because nothing is rendered within an `act`. */
async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) await act(() => jest.advanceTimersByTimeAsync(1000));
}

afterEach(() => jest.useRealTimers());

it('ignores a response if the address has changed or a newer request was sent', async () => {
  const answers: ((status: CaptchaRequirement) => void)[] = [];
  scriptBackend(() => new Promise((resolve) => answers.push((body) => resolve({ body }))));
  const { result, rerender } = open('ann@x.test');
  const asked: Promise<unknown>[] = [];
  const ask = (email: string) =>
    act(() => {
      asked.push(result.current.resolveSecurityStatus(email));
    });

  ask('ann@x.test');
  ask('ann@x.test');
  answers[1]?.(CAPTCHA);
  answers[0]?.(FREE);
  expect(await act(() => Promise.all(asked))).toEqual([undefined, { email: 'ann@x.test', ...CAPTCHA }]);
  expect(result.current).toMatchObject({
    isCurrentEmailCaptchaRequired: true,
    isResolvingSecurityStatus: false,
  });

  ask('ann@x.test');
  rerender({ email: 'Ann@x.test' });
  answers[2]?.(FREE);
  expect(await act(() => asked[2])).toBeUndefined();
  // The captcha field stays visible, but its code is not required.
  expect(result.current).toMatchObject({
    shouldShowCaptcha: true,
    captchaEmail: 'ann@x.test',
    isCurrentEmailCaptchaRequired: false,
  });
});

it.each([
  ['a captcha becomes required', FREE, CAPTCHA, { picture: 1, code: 1 }],
  ['the captcha stays required', CAPTCHA, CAPTCHA, { picture: 0, code: 0 }],
  ['a block begins', CAPTCHA, BLOCKED, { picture: 0, code: 1 }],
  ['a block ends', BLOCKED, CAPTCHA, { picture: 1, code: 1 }],
])('resets the captcha picture and the typed code as needed when %s', async (_, before, after, renewed) => {
  const answers = [before, after];
  scriptBackend(() => ({ body: answers.shift() }));
  const { result } = open('ann@x.test');
  await act(() => result.current.resolveSecurityStatus('ann@x.test'));
  const { captchaRefreshCount, captchaResetVersion } = result.current;
  await act(() => result.current.resolveSecurityStatus('ann@x.test'));
  expect({
    picture: result.current.captchaRefreshCount - captchaRefreshCount,
    code: result.current.captchaResetVersion - captchaResetVersion,
  }).toEqual(renewed);
});

it('stops waiting when the backend does not respond', async () => {
  jest.useFakeTimers();
  scriptBackend(() => new Promise(() => {}));
  const { result } = open('ann@x.test');
  act(() => result.current.handleEmailBlurSecurityCheck(true, 'ann@x.test'));
  expect(result.current.isResolvingSecurityStatus).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(result.current.isResolvingSecurityStatus).toBe(false);
});

it.each([
  ['slow', 3_600_000, 11],
  ['fast', -3_600_000, 122],
])(
  'notices the end of a block of ten minutes, without many requests, if the clock is %s by an hour',
  async (_, error, count) => {
    jest.useFakeTimers();
    const end = Date.now() + 600_000;
    // A backend may compute the time from the rest of the block, and then it differs slightly in each response.
    const blockedUntil = () => new Date(end + error + requests.length).toISOString();
    const requests = scriptBackend(() => ({
      body: Date.now() < end ? { ...BLOCKED, blockedUntil: blockedUntil() } : FREE,
    }));
    const { result } = open('ann@x.test');
    await act(() => result.current.resolveSecurityStatus('ann@x.test'));
    await pass(605);
    expect(result.current.isCurrentEmailBlocked).toBe(false);
    expect(requests).toHaveLength(count);
  },
);

it('checks at the end that the latest response names', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-01T12:00:00Z') });
  const ends = ['2026-03-01T12:20:00Z', '2026-03-01T12:00:10Z'];
  const requests = scriptBackend(() => ({ body: { ...BLOCKED, blockedUntil: ends.shift() } }));
  const { result } = open('ann@x.test');
  for (let turn = 0; turn < 2; turn++) {
    await act(() => result.current.resolveSecurityStatus('ann@x.test'));
  }
  await pass(10);
  expect(requests).toHaveLength(3);
});

it('checks again each minute and when a block ends, then every five seconds until the address changes', async () => {
  jest.useFakeTimers({ now: Date.parse('2026-03-01T12:00:00Z') });
  const requests = scriptBackend(() => ({ body: { ...BLOCKED, blockedUntil: '2026-03-01T12:01:30' } }));
  const { result, rerender } = open('ann@x.test');
  await act(() => result.current.resolveSecurityStatus('ann@x.test'));

  expect(result.current.blockedMessage).toMatch(/in 2 minutes \(\d\d:\d\d\)/);
  await pass(31);
  expect(result.current.blockedMessage).toMatch(/in 1 minute \(/);
  await pass(58);
  expect(requests).toHaveLength(2);
  await pass(1);
  expect(requests).toHaveLength(3);
  await pass(10);
  expect(requests).toHaveLength(5);
  rerender({ email: 'ben@x.test' });
  await pass(60);
  expect(requests).toHaveLength(5);
});
