import { HotUpdater } from '@hot-updater/react-native';
import { reloadAppAsync } from 'expo';
import { plainStorage } from '../storage';
import type { Restart } from './types';

const RESTARTED = 'restarted';

export const noteRestart = () => plainStorage.set(RESTARTED, 'yes');

/** The id of the bundle that is being downloaded. */
export const downloading: { id?: string } = {};

export const restart: Restart = {
  now: () => {
    noteRestart();
    // A download of hot-updater 0.36 survives a restart of the script alone, and could then replace files that the next
    // download has already verified.
    if (downloading.id) HotUpdater.reload();
    else reloadAppAsync();
  },
};

/** Whether the bundle was restarted within a running process. Returns `true` only once for each restart. */
export function takeRestarted(): boolean {
  const isRestarted = plainStorage.get(RESTARTED) !== undefined;
  plainStorage.remove(RESTARTED);
  return isRestarted;
}
