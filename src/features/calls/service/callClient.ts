import { create } from 'zustand';
import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { type CallClient, callService } from '@/platform/calls';
import { withTimeout } from '@/platform/withTimeout';
import { reactToCallEvents } from './callEvents';

interface Credentials {
  id: string;
  token: string;
  /** `undefined` when a push message has started the app. */
  name?: string;
}

interface Held extends Credentials {
  client: CallClient;
}

/**
 * The only client of this process, with the credentials of its user. The client stays alive when the screens are
 * unmounted.
 */
export const useHeldClient = create<{ held: Held | null }>(() => ({ held: null }));

export const getHeld = () => useHeldClient.getState().held;

/** Resolves when all earlier clients are disconnected. */
let released: Promise<void> = Promise.resolve();

/**
 * Without a network, the requests of video-react-native-sdk 1.31 wait for a connection and have no timeout. The next
 * user's client would have to wait for them.
 */
const ERRAND_TIMEOUT_MS = 10_000;

/** Withdraws the client immediately, and disconnects it when `lastErrand` has settled. Never rejects. */
export function releaseClient(lastErrand?: (client: CallClient) => Promise<void>): Promise<void> {
  const client = getHeld()?.client;
  if (!client) return released;
  useHeldClient.setState({ held: null });
  released = released
    .then(() => withTimeout(ERRAND_TIMEOUT_MS, lastErrand?.(client)))
    .catch((error) => warn('[Calls] The devices were not removed:', error))
    .then(() => client.disconnect())
    .catch((error) => warn('[Calls] The client did not disconnect:', error));
  return released;
}

/**
 * Returns the address of a user's picture. The call service also has an address for each user, but their own phone has
 * chosen it, and loading it would tell them where this phone is.
 */
export const pictureOf = (name?: string) =>
  name && env.AVATAR_SERVICE_URL
    ? `${env.AVATAR_SERVICE_URL}/9.x/initials/png?seed=${encodeURIComponent(name)}`
    : undefined;

function serves({ id, token, client }: Held, wanted: Credentials) {
  const { status, calls } = client.state.getState();
  if (id !== wanted.id || status === 'failed') return false;
  // Passing the PIN screen provides a new token. The client is kept during a call nevertheless, because disconnecting
  // would end the call.
  return token === wanted.token || calls.length > 0;
}

/**
 * Returns the client for these credentials. An outdated client is disconnected before a new one is created. Returns
 * `undefined` if the client is no longer wanted by then.
 */
export async function obtainClient(wanted: Credentials, isWanted: () => boolean) {
  const before = getHeld();
  if (before && serves(before, wanted)) return before.client;
  await releaseClient();
  if (!isWanted() || !env.CALL_SERVICE_KEY) return undefined;
  // A push message and the screens may have waited at the same time, and one of them has already created a client.
  const meanwhile = getHeld();
  if (meanwhile) return meanwhile.id === wanted.id ? meanwhile.client : undefined;

  const { id, name, token } = wanted;
  const user = name ? { id, name, image: pictureOf(name) } : { id };
  const client = callService.connect({ apiKey: env.CALL_SERVICE_KEY, user, token });
  reactToCallEvents(client);
  useHeldClient.setState({ held: { ...wanted, client } });
  return client;
}
