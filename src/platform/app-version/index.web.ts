import { extendDevice } from '../virtualDevice';
import type { AppVersion } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** Of the app as it is installed. */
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
