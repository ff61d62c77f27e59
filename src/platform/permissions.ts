import { type Permission, type PermissionStatus, PermissionsAndroid } from 'react-native';
import { withTimeout } from './withTimeout';

const TURN_TIMEOUT_MS = 10_000;

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * Runs everything that may request a permission one after another. React Native 0.86 has a single listener for the
 * results: a request that comes during another one's dialog gets no result, and the first one loses its own.
 */
export function inTurn<Result>(ask: () => Promise<Result>): Promise<Result> {
  const result = lastTurn.then(ask);
  // Timers pause while a dialog is shown, so this timeout only passes over a request whose result was lost.
  lastTurn = lastTurn.then(() => withTimeout(TURN_TIMEOUT_MS, result)).catch(() => {});
  return result;
}

// The original, because `calls/callNotifications.ts` replaces it by a function that calls `askPermission`.
const request = PermissionsAndroid.request.bind(PermissionsAndroid);

/** Returns at once, without a dialog or a turn, if the permission is already granted. */
export async function askPermission(permission: Permission): Promise<PermissionStatus> {
  if (await PermissionsAndroid.check(permission)) return 'granted';
  return inTurn(() => request(permission));
}
