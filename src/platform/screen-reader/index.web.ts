import { extendDevice } from '../virtualDevice';
import type { ScreenReader } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** What the screen reader has announced, the newest last. */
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
