import { useEffect, useState } from 'react';
import { useAppStateChange } from './useAppStateChange';

/**
 * Returns the time in ms, updated every second and when the app returns from the background, where timers pause.
 */
export function useNow(isRunning = true) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  useAppStateChange({ onAppBecomeActive: () => setNow(Date.now()) });
  return now;
}
