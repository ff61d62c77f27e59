import { HotUpdater } from '@hot-updater/react-native';
import { File, Paths } from 'expo-file-system';
import { plainStorage } from '../storage';
import type { BundleUpdates } from './types';

const CHANNEL = 'direct';
const CRASHED = 'crashedBundle';
const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/;

let isStarted = false;
/** The id of the bundle that is being downloaded. */
let downloading: string | undefined;
let mayCrash: boolean | undefined;

/**
 * hot-updater 0.36 counts a bundle as good as soon as its first view is on the screen, even if that view shows an
 * error. After a crash before that, it returns to the previous bundle and never accepts the crashed one again. A bundle
 * that has worked, and the one in the package, would only crash at every start. The library has no function that tells
 * the two cases apart, but it records them.
 */
function isOnTrial(): boolean {
  try {
    const record = new File(Paths.document, 'bundle-store', 'metadata.json');
    const { verificationPending, stagingBundleId } = JSON.parse(record.textSync());
    const bundle = HotUpdater.getBundleId();
    if (!verificationPending || stagingBundleId !== bundle) return false;
    // If the library does not take the bundle back after one crash, a second one would not help either.
    if (plainStorage.get(CRASHED) === bundle) return false;
    return plainStorage.set(CRASHED, bundle);
  } catch {
    // Without a downloaded bundle, there is no record.
    return false;
  }
}

export const bundleUpdates: BundleUpdates = {
  start: (address) => {
    isStarted = true;
    HotUpdater.init({ baseURL: address });
  },
  find: async () => {
    if (!isStarted) return null;
    const found = await HotUpdater.checkForUpdate({ updateStrategy: 'appVersion', channel: CHANNEL });
    // hot-updater 0.36 uses the id as the name of a folder, and runs what is already there without verifying it.
    if (!found || !UUID.test(found.id)) return null;
    return {
      isForced: found.shouldForceUpdate,
      download: async (onProgress) => {
        // All downloads share a folder, so a second one could replace files that the first has already verified.
        const isFirst = !downloading;
        if (!isFirst && downloading !== found.id) throw new Error('Another bundle is on its way');
        downloading = found.id;
        const stop = HotUpdater.addListener('onProgress', ({ progress }) => onProgress(progress));
        try {
          if (!(await found.updateBundle())) throw new Error('The bundle was not taken');
        } finally {
          // The library can refuse the same bundle while its first download goes on.
          if (isFirst) downloading = undefined;
          stop();
        }
      },
    };
  },
  isTakenBackByCrash: () => {
    // React asks again, because it renders once more before it lets an error end the app.
    mayCrash ??= isStarted && isOnTrial();
    return mayCrash;
  },
};
