import { getActionFromState, getStateFromPath } from '@react-navigation/native';
import type { LinkPaths } from './linkPaths';
import { pathOf } from './pathOf';

/** The navigation that a link asks for, if its path is one of these. */
export function actionFor(url: string, paths: LinkPaths) {
  const path = pathOf(url);
  const state = path && getStateFromPath(path, paths);
  return state ? getActionFromState(state, paths) : undefined;
}
