import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppStateChange } from './useAppStateChange';

/**
 * Counts the seconds down to 0, starting on mount. With `waits`, the countdown starts when `reset` is called. Time in
 * the background counts too. The phone may stop the app's timers there, so the elapsed time is subtracted when the
 * app returns.
 */
export function useTimer(seconds: number, { waits = false } = {}) {
  const [timer, setTimer] = useState(seconds);
  /** A new object for each start. It restarts the interval, so that the first second has its full length. */
  const [run, setRun] = useState<object | null>(waits ? null : {});
  const away = useRef<{ since: number; timer: number }>(undefined);

  const isActive = !!run && timer > 0;
  useEffect(() => {
    if (!run || !isActive) return;
    const ticker = setInterval(() => setTimer((left) => Math.max(left - 1, 0)), 1000);
    return () => clearInterval(ticker);
  }, [run, isActive]);

  useAppStateChange({
    onAppBecomeInactive: () => {
      away.current = isActive ? { since: Date.now(), timer } : undefined;
    },
    onAppBecomeActive: () => {
      if (!away.current) return;
      const { since, timer: left } = away.current;
      // The difference is negative if the phone's clock was set back.
      const elapsed = Math.max(Math.ceil((Date.now() - since) / 1000), 0);
      setTimer(Math.max(left - elapsed, 0));
      setRun({});
    },
  });

  const stop = useCallback(() => setRun(null), []);
  const set = useCallback((value: number) => {
    setRun(null);
    setTimer(value);
  }, []);
  const reset = useCallback(() => {
    setRun({});
    setTimer(seconds);
  }, [seconds]);

  return { timer, isActive, stop, pause: stop, set, reset };
}
