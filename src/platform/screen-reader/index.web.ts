import { extendDevice } from '../virtualDevice';
import type { ScreenReader } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** What was said to a person who has the screen read out, the last of it last. */
    said: string[];
  }
}

extendDevice({ said: [] });

export const screenReader: ScreenReader = {
  say: (words) => {
    globalThis.device.said.push(words);
  },
  frame: (box) => box,
};
