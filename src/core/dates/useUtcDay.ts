import { useSyncExternalStore } from 'react';
import { appState } from '@/platform/app-state';
import { dateKit } from './dateKit';

const MINUTE_MS = 60_000;

const utcDay = () => dateKit.utc().format('YYYY-MM-DD');

/** The phone stops the app's timers in the background, so the day is also compared when the app returns. */
function subscribe(compare: () => void) {
  const timer = setInterval(compare, MINUTE_MS);
  const stopListening = appState.listen(compare);
  return () => {
    clearInterval(timer);
    stopListening();
  };
}

/** Returns today's date in UTC. The component renders again when a new day has begun. */
export const useUtcDay = () => useSyncExternalStore(subscribe, utcDay);
