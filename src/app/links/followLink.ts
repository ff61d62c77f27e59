import { navigationRef } from '@/core/navigation/navigationRef';
import { getDeeplinkStatus } from '@/core/stores/deeplinks';
import { actionFor } from './actionFor';
import { authPaths, mainPaths } from './linkPaths';

/** Opens the screen that a link names, where the screen of the moment lets links through. */
export function followLink(url: string, withCopyTrading = false): void {
  const status = getDeeplinkStatus();
  if (status === 'none' || !navigationRef.isReady()) return;
  const action = actionFor(url, status === 'main' ? mainPaths(withCopyTrading) : authPaths);
  if (action) navigationRef.dispatch(action);
}
