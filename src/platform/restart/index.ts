import { HotUpdater } from '@hot-updater/react-native';
import type { Restart } from './types';

export const restart: Restart = {
  // This function of hot-updater 0.36 also works without any update. It restarts the whole process. If only the script
  // were restarted, react-native-worklets 0.10 would end the app whenever something moves on the screen.
  now: () => HotUpdater.reload(),
};
