import type { Haptics } from './types';

const DURATION = 10;

// Desktop browsers have no vibration, and a phone's browser refuses it before the first touch.
export const haptics: Haptics = {
  play: async () => {
    navigator.vibrate?.(DURATION);
  },
};
