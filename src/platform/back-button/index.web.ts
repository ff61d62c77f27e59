import { extendDevice } from '../virtualDevice';
import type { BackButton } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** Presses the phone's back button. Returns whether a handler has dealt with the press. */
    back(): boolean;
  }
}

const handlers: (() => boolean)[] = [];

extendDevice({ back: () => [...handlers].reverse().some((handler) => handler()) });

export const backButton: BackButton = {
  listen: (handler) => {
    handlers.push(handler);
    return () => {
      const at = handlers.lastIndexOf(handler);
      if (at >= 0) handlers.splice(at, 1);
    };
  },
};
