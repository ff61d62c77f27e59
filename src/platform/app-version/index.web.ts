import { extendDevice } from '../virtualDevice';
import type { AppVersion } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The version of the installed app. */
    appVersion: string;
  }
}

extendDevice({ appVersion: '1.0.0' });

export const appVersion: AppVersion = {
  get name() {
    return globalThis.device.appVersion;
  },
  build: '1',
};
