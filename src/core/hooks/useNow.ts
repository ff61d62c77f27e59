import { useEffect, useState } from 'react';
import { useAppStateChange } from './useAppStateChange';

/**
 * Returns the time in ms. It is updated at intervals, unless `intervalMs` is `false`, and when the app returns from the
 * background, where timers pause.
 */
export function useNow(intervalMs: number | false = 1000) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!intervalMs) return;
    const timer = setInterval(() => setNow(Date.now()), intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs]);
  useAppStateChange({ onAppBecomeActive: () => setNow(Date.now()) });
  return now;
}
