import { extendDevice } from '../virtualDevice';
import type { BundleUpdate, BundleUpdates } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    /** The new bundle that the update service offers, or `null`. */
    bundle: BundleUpdate | null;
  }
}

extendDevice({ bundle: null });

export const bundleUpdates: BundleUpdates = {
  start: () => {},
  find: async () => globalThis.device.bundle,
  isTakenBackByCrash: () => false,
};
