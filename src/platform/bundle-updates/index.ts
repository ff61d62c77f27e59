import { HotUpdater } from '@hot-updater/react-native';
import { noteRestart } from '../restart';
import type { BundleUpdates } from './types';

const CHANNEL = 'direct';

let isStarted = false;

export const bundleUpdates: BundleUpdates = {
  start: (address) => {
    isStarted = true;
    HotUpdater.init({ baseURL: address });
  },
  find: async () => {
    if (!isStarted) return null;
    const found = await HotUpdater.checkForUpdate({ updateStrategy: 'appVersion', channel: CHANNEL });
    if (!found) return null;
    return {
      isForced: found.shouldForceUpdate,
      download: async (onProgress) => {
        const stop = HotUpdater.addListener('onProgress', ({ progress }) => onProgress(progress));
        try {
          if (!(await found.updateBundle())) throw new Error('The bundle was not taken');
        } finally {
          stop();
        }
      },
    };
  },
  restart: async () => {
    noteRestart();
    await HotUpdater.reload();
  },
};
