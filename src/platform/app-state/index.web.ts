import { extendDevice } from '../virtualDevice';
import type { AppState, AppStateName } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** Sends the app to the background, as when the user opens another app. */
    background(): void;
    /** Brings the app back to the foreground. */
    foreground(): void;
  }
}

const listeners = new Set<(state: AppStateName) => void>();
const visible = (): AppStateName => (document.visibilityState === 'hidden' ? 'background' : 'active');
let current = visible();

function change(state: AppStateName) {
  if (state === current) return;
  current = state;
  for (const listener of listeners) listener(state);
}

document.addEventListener('visibilitychange', () => change(visible()));
extendDevice({ background: () => change('background'), foreground: () => change('active') });

export const appState: AppState = {
  get current() {
    return current;
  },
  listen: (onChange) => {
    listeners.add(onChange);
    return () => listeners.delete(onChange);
  },
};
