import { useCallback } from 'react';
import { formatTime } from '@/core/dates/durations';
import { useTimer } from './useTimer';

/** A countdown in minutes and seconds, which runs once `start` is called. */
export function useCountdown(seconds: number) {
  const { timer, isActive, set, reset: start } = useTimer(seconds, { waits: true });
  const reset = useCallback(() => set(seconds), [set, seconds]);
  return { time: formatTime(timer), start, reset, finished: timer === 0, isActive };
}
