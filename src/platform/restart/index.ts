import { HotUpdater } from '@hot-updater/react-native';
import { plainStorage } from '../storage';
import type { Restart } from './types';

const RESTARTED = 'restarted';

export const restart: Restart = {
  // This function of hot-updater 0.36 also works without any update. It restarts the whole process. If only the script
  // were restarted, react-native-worklets 0.10 would end the app whenever something moves on the screen.
  now: async () => {
    plainStorage.set(RESTARTED, 'yes');
    await HotUpdater.reload();
  },
};

/** Whether this is the first start after a restart. Returns `true` only once for each restart. */
export function takeRestarted() {
  const isRestarted = plainStorage.get(RESTARTED) !== undefined;
  plainStorage.remove(RESTARTED);
  return isRestarted;
}
