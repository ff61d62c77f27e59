import { act, renderHook } from '@testing-library/react';
import { useAppStateChange } from './useAppStateChange';
import { useCountdown } from './useCountdown';
import { useDebounce, useDebounceValue } from './useDebounce';
import { useSteps } from './useSteps';
import { useTimer } from './useTimer';

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

/** Simulates time in the background, during which the phone stops the app's timers. */
function awayFor(ms: number) {
  act(() => globalThis.device.background());
  jest.setSystemTime(Date.now() + ms);
  act(() => globalThis.device.foreground());
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('useCountdown includes the time that the app spends in the background', () => {
  const { result } = renderHook(() => useCountdown(60));
  awayFor(61_000);
  expect(result.current).toMatchObject({ time: '01:00', isActive: false, finished: false });
  act(() => result.current.start());
  awayFor(20_200);
  expect(result.current).toMatchObject({ time: '00:39', isActive: true });
  pass(1000);
  expect(result.current.time).toBe('00:38');
  awayFor(38_000);
  expect(result.current).toMatchObject({ time: '00:00', isActive: false, finished: true });
  act(() => result.current.start());
  for (let second = 0; second < 60; second += 1) pass(1000);
  expect(result.current).toMatchObject({ time: '00:00', isActive: false, finished: true });
  act(() => result.current.reset());
  expect(result.current).toMatchObject({ time: '01:00', isActive: false, finished: false });
});

it('useTimer runs from mount until `set` stops it, also in the background', () => {
  const { result, unmount } = renderHook(() => useTimer(60));
  pass(2000);
  awayFor(20_000);
  expect(result.current.timer).toBe(38);
  // The phone's clock was set back meanwhile.
  awayFor(-3_600_000);
  expect(result.current.timer).toBe(38);
  act(() => result.current.set(30));
  pass(5000);
  expect(result.current.timer).toBe(30);
  act(() => result.current.reset());
  pass(500);
  act(() => result.current.reset());
  pass(999);
  expect(result.current.timer).toBe(60);
  pass(60_001);
  expect(result.current.timer).toBe(0);
  act(() => result.current.reset());
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

it('useDebounce runs only the last of several calls, across re-renders, and none after unmount', () => {
  const calls: string[] = [];
  const { result, rerender, unmount } = renderHook(
    ({ name }) => useDebounce((value: number) => calls.push(name + value), 400),
    { initialProps: { name: 'a' } },
  );
  result.current(1);
  pass(399);
  rerender({ name: 'b' });
  result.current(2);
  pass(400);
  expect(calls).toEqual(['b2']);
  result.current(3);
  unmount();
  pass(400);
  expect(calls).toEqual(['b2']);
});

it('useDebounceValue returns a new value once it has stopped changing', () => {
  const { result, rerender } = renderHook(({ value }) => useDebounceValue(value, 400), {
    initialProps: { value: 'a' },
  });
  rerender({ value: 'ab' });
  pass(300);
  rerender({ value: 'abc' });
  pass(399);
  expect(result.current).toBe('a');
  pass(1);
  expect(result.current).toBe('abc');
});

it('useAppStateChange calls the latest callbacks when the app goes to the background and returns', () => {
  const calls: string[] = [];
  const { rerender } = renderHook(
    ({ name }) =>
      useAppStateChange({
        onAppBecomeActive: () => calls.push(`${name} active`),
        onAppBecomeInactive: () => calls.push(`${name} inactive`),
      }),
    { initialProps: { name: 'first' } },
  );
  globalThis.device.background();
  rerender({ name: 'second' });
  globalThis.device.foreground();
  expect(calls).toEqual(['first inactive', 'second active']);
});

it('useSteps stays between the first and the last step', () => {
  const { result } = renderHook(() => useSteps({ steps: 4, initialStep: 2 }));
  const after = (move: (navigation: typeof result.current.navigation) => void) => {
    act(() => move(result.current.navigation));
    return [result.current.step, result.current.navigation.isFirst, result.current.navigation.isLast];
  };
  expect(after(({ next }) => [next(), next(), next()])).toEqual([3, false, true]);
  expect(after(({ go }) => go(-1))).toEqual([0, true, false]);
  expect(after(({ go }) => go(7))).toEqual([3, false, true]);
  expect(after(({ reset }) => reset())).toEqual([0, true, false]);
  expect(after(({ previous }) => previous())).toEqual([0, true, false]);
});
