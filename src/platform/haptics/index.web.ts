import type { Haptics } from './types';

const DURATION = 10;

// A computer's browser has no vibration, and a phone's refuses it before the first touch.
export const haptics: Haptics = {
  play: async () => {
    navigator.vibrate?.(DURATION);
  },
};
