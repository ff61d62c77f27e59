import { act, renderHook } from '@testing-library/react';
import type { OneTimeCode } from '@/api';
import { useSentCode } from './useSentCode';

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
