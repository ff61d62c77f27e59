import { extendDevice } from '../virtualDevice';
import type { BundleUpdate, BundleUpdates } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The new script that the update service has; null when there is none. */
    bundle: BundleUpdate | null;
  }
}

extendDevice({ bundle: null });

export const bundleUpdates: BundleUpdates = {
  start: () => {},
  find: async () => globalThis.device.bundle,
  restart: async () => location.reload(),
};
