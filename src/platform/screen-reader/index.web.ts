import { extendDevice } from '../virtualDevice';
import type { ScreenReader } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** What the screen reader has announced, the newest last. */
    said: string[];
    hasScreenReader: boolean;
  }
}

extendDevice({ said: [], hasScreenReader: false });

export const screenReader: ScreenReader = {
  get isOn() {
    return globalThis.device.hasScreenReader;
  },
  say: (words) => {
    globalThis.device.said.push(words);
  },
  frame: (box) => box,
};
