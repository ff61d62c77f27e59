import { reloadAppAsync } from 'expo';
import { plainStorage } from '../storage';
import type { Restart } from './types';

const RESTARTED = 'restarted';

export const noteRestart = () => plainStorage.set(RESTARTED, 'yes');

export const restart: Restart = {
  now: () => {
    noteRestart();
    reloadAppAsync();
  },
};

/** Whether the bundle was restarted within a running process. Returns `true` only once for each restart. */
export function takeRestarted(): boolean {
  const isRestarted = plainStorage.get(RESTARTED) !== undefined;
  plainStorage.remove(RESTARTED);
  return isRestarted;
}
