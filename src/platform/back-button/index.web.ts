import { extendDevice } from '../virtualDevice';
import type { BackButton } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** Presses the phone's back button; gives whether anything in the app answered. */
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
