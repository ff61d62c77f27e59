import { useCallback, useEffect, useRef, useState } from 'react';
import { formatTime } from '@/core/dates/durations';
import { useAppStateChange } from './useAppStateChange';

interface Countdown {
  left: number;
  isActive: boolean;
  finished: boolean;
}

const after = (seconds: number, countdown: Countdown): Countdown =>
  seconds < countdown.left
    ? { ...countdown, left: countdown.left - seconds }
    : { left: 0, isActive: false, finished: true };

/** Runs on while the app is away: the phone may stop its timers then, so the time is taken off on return. */
export function useCountdown(seconds: number) {
  const [countdown, setCountdown] = useState<Countdown>({ left: seconds, isActive: false, finished: false });
  const away = useRef<{ since: number; countdown: Countdown }>(undefined);

  useEffect(() => {
    if (!countdown.isActive) return;
    const timer = setTimeout(() => setCountdown((current) => after(1, current)), 1000);
    return () => clearTimeout(timer);
  }, [countdown]);

  useAppStateChange({
    onAppBecomeInactive: () => {
      away.current = { since: Date.now(), countdown };
    },
    onAppBecomeActive: () => {
      if (!away.current?.countdown.isActive) return;
      const { since, countdown: left } = away.current;
      setCountdown(after(Math.ceil((Date.now() - since) / 1000), left));
    },
  });

  const start = useCallback(
    () => setCountdown({ left: seconds, isActive: true, finished: false }),
    [seconds],
  );
  const reset = useCallback(
    () => setCountdown({ left: seconds, isActive: false, finished: false }),
    [seconds],
  );
  const { left, isActive, finished } = countdown;
  return { time: formatTime(left), start, reset, finished, isActive };
}
