import { create } from 'zustand';
import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { type CallClient, callService } from '@/platform/calls';
import { inTime } from '@/platform/inTime';
import { reactToCallEvents } from './callEvents';

interface Credentials {
  id: string;
  token: string;
  /** Not known when a push has woken the app. */
  name?: string;
}

interface Held extends Credentials {
  client: CallClient;
}

/** The one client of this process, and whose it is. It outlives the screens. */
export const useHeldClient = create<{ held: Held | null }>(() => ({ held: null }));

export const getHeld = () => useHeldClient.getState().held;

/** Settles when every earlier client has gone. */
let released: Promise<void> = Promise.resolve();

/** Without a network the service's requests wait for one without end, and the next person's client behind them. */
const ERRAND_HAS_MS = 10_000;

/** Nobody gets the client from now on; it is disconnected once `lastErrand` is done. Never fails. */
export function releaseClient(lastErrand?: (client: CallClient) => Promise<void>): Promise<void> {
  const client = getHeld()?.client;
  if (!client) return released;
  useHeldClient.setState({ held: null });
  released = released
    .then(() => inTime(ERRAND_HAS_MS, lastErrand?.(client)))
    .catch((error) => warn('[Calls] The devices were not removed:', error))
    .then(() => client.disconnect())
    .catch((error) => warn('[Calls] The client did not disconnect:', error));
  return released;
}

const pictureOf = (name?: string) =>
  name && env.AVATAR_SERVICE_URL
    ? `${env.AVATAR_SERVICE_URL}/9.x/initials/png?seed=${encodeURIComponent(name)}`
    : undefined;

function serves({ id, token, client }: Held, wanted: Credentials) {
  const { status, calls } = client.state.getState();
  if (id !== wanted.id || status === 'failed') return false;
  // Passing the PIN gate brings a new token, and a disconnect would hang up.
  return token === wanted.token || calls.length > 0;
}

/** The client for these credentials, made only after a stale one has gone; none for who was overtaken meanwhile. */
export async function obtainClient(wanted: Credentials, isWanted: () => boolean) {
  const before = getHeld();
  if (before && serves(before, wanted)) return before.client;
  await releaseClient();
  if (!isWanted() || !env.CALL_SERVICE_KEY) return undefined;
  // A push and the screens may have waited side by side.
  const meanwhile = getHeld();
  if (meanwhile) return meanwhile.id === wanted.id ? meanwhile.client : undefined;

  const { id, name, token } = wanted;
  const user = name ? { id, name, image: pictureOf(name) } : { id };
  const client = callService.connect({ apiKey: env.CALL_SERVICE_KEY, user, token });
  reactToCallEvents(client);
  useHeldClient.setState({ held: { ...wanted, client } });
  return client;
}
