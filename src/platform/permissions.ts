import { type Permission, type PermissionStatus, PermissionsAndroid } from 'react-native';
import { inTime } from './inTime';

const TURN_HAS_MS = 10_000;

let lastTurn: Promise<unknown> = Promise.resolve();

/**
 * For whatever may ask the person for a permission. Android tells its answers to one listener: a question that comes
 * while another is shown gets none, and takes the other's away.
 */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = lastTurn.then(ask);
  // Timers stand still while a question is shown, so only one whose answer was lost is passed over.
  lastTurn = lastTurn.then(() => inTime(TURN_HAS_MS, answer)).catch(() => {});
  return answer;
}

const request = PermissionsAndroid.request.bind(PermissionsAndroid);

/** Shows nothing and waits for nobody when the permission is there already. */
export async function askPermission(permission: Permission): Promise<PermissionStatus> {
  if (await PermissionsAndroid.check(permission)) return 'granted';
  return inTurn(() => request(permission));
}
