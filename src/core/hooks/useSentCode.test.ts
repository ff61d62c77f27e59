import { act, renderHook } from '@testing-library/react';
import type { OneTimeCode } from '@/api';
import { CODE_WAIT_SECONDS, type SentCode, useSentCode, waitAfter } from './useSentCode';

it('keeps the newest code when the response with an older code arrives last', async () => {
  jest.useFakeTimers();
  const answers: ((code: OneTimeCode) => void)[] = [];
  const send = () => new Promise<OneTimeCode>((answer) => answers.push(answer));
  const { result } = renderHook(() => useSentCode({ name: 'test', key: 'test', send }));
  act(() => void result.current.run());
  await act(() => jest.advanceTimersByTimeAsync(121_000));
  act(() => void result.current.run());
  await act(async () => answers[1]?.({ id: 2, secret: 'new' }));
  await act(async () => answers[0]?.({ id: 1, secret: 'old' }));
  jest.useRealTimers();
  expect(result.current.code?.id).toBe(2);
});

it('forgets only the code that was used, even if its response arrives after a newer code', async () => {
  let id = 0;
  const send = async () => ({ id: ++id, secret: 's' });
  const { result } = renderHook(() => useSentCode({ name: 'test', key: 'other', send }));
  const codes: (SentCode<void> | undefined)[] = [];
  for (let turn = 0; turn < 2; turn++) {
    await act(async () => void (await result.current.run()));
    codes.push(result.current.code);
  }
  for (const [index, left] of [2, undefined].entries()) {
    act(() => result.current.forget(codes[index] as SentCode<void>));
    expect(result.current.code?.id).toBe(left);
  }
});

it('does not offer an outdated code to a screen that is shown again', async () => {
  jest.useFakeTimers();
  const send = async () => ({ id: 1, secret: 's' });
  const { result } = renderHook(() => useSentCode({ name: 'test', key: 'age', send, keptMs: 900_000 }));
  await act(async () => void (await result.current.run()));
  for (const [pause, id] of [
    [800_000, 1],
    [200_000, undefined],
  ] as const) {
    jest.setSystemTime(Date.now() + pause);
    expect(result.current.code?.id).toBe(1);
    act(() => result.current.checkAge());
    expect(result.current.code?.id).toBe(id);
  }
  jest.useRealTimers();
});

it.each([
  ['within a visit', false],
  ['between two visits', true],
])('continues with the newest code if the phone’s clock is set back %s', async (_, isReopened) => {
  jest.useFakeTimers();
  let id = 0;
  const send = async () => ({ id: ++id, secret: 's' });
  const open = () => renderHook(() => useSentCode({ name: 'test', key: `clock ${isReopened}`, send }));
  let { result, unmount } = open();
  await act(async () => void (await result.current.run()));
  jest.setSystemTime(Date.now() - 3_600_000);
  if (isReopened) {
    unmount();
    ({ result, unmount } = open());
  }
  expect(result.current.code?.id).toBe(isReopened ? undefined : 1);
  await act(async () => void (await result.current.run()));
  const { code } = result.current;
  expect(code?.id).toBe(2);
  jest.setSystemTime(Date.now() - 3_600_000);
  expect(code && waitAfter(code)).toBe(CODE_WAIT_SECONDS);
  jest.useRealTimers();
});

const never = () => new Promise(() => {});
const refused = () => Promise.reject(new Error('Wrong code'));

it.each<[string, boolean, (() => Promise<unknown>) | undefined, number | undefined]>([
  ['continues with a stored code', true, undefined, 1],
  ['forgets any other code', false, undefined, undefined],
  ['forgets a stored code that was being sent', true, never, undefined],
  ['continues with a stored code that turned out to be unused', true, refused, 1],
])('%s after a restart of the app', async (_, isStored, use, id) => {
  const options = (id: number) => ({
    name: 'test',
    key: 'restart',
    isStored,
    send: async () => ({ id, secret: 's' }),
  });
  const before = renderHook(() => useSentCode(options(1)));
  await act(async () => void (await before.result.current.run()));
  const sent = before.result.current.code as SentCode<void>;
  await act(async () => {
    if (use) before.result.current.spend(sent, use, () => true).catch(() => {});
  });

  await jest.isolateModulesAsync(async () => {
    const { act, renderHook } =
      require('@testing-library/react/pure') as typeof import('@testing-library/react');
    const restarted = require('./useSentCode') as typeof import('./useSentCode');
    const { result } = renderHook(() => restarted.useSentCode(options(2)));
    expect(result.current.code?.id).toBe(id);
    await act(async () => void (await result.current.run()));
    expect(result.current.code?.id).toBe(2);
  });
});
