import { extendDevice } from '../virtualDevice';
import type { BarStyle, StatusBar } from './types';

export type { BarStyle } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** How the status bar looks. `null` before a screen has set it. */
    statusBar: { barStyle: BarStyle; background: string } | null;
  }
}

extendDevice({ statusBar: null });

export const statusBar: StatusBar = {
  apply: (look) => {
    globalThis.device.statusBar = look;
  },
};
