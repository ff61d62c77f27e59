import { env } from '@/core/env';
import { warn } from '@/core/errors/logError';
import { onSessionEnd } from '@/core/stores/auth';
import { type CallClient, callPushes } from '@/platform/calls';
import { encryptedStorage } from '@/platform/storage';
import { getHeld, obtainClient, releaseClient } from './callClient';
import { dismissCallNotifications, dropIfRinging, noteRinging } from './callEvents';
import { clearPendingCall, setPendingCall } from './pendingCall';
import { signOut } from './useCallsAuthentication';

const USER_ID = 'stream_user_id';
const USER_TOKEN = 'stream_user_token';

/**
 * The provider name under which the device is registered. The push configuration uses `CALL_PUSH_PROVIDER` instead.
 */
const REGISTRATION_PROVIDER = 'android';

function storedCredentials() {
  const id = encryptedStorage.get(USER_ID);
  const token = encryptedStorage.get(USER_TOKEN);
  return id && token ? { id, token } : undefined;
}

/**
 * Registrations run one after the other. At the end of a session, the removal of the devices waits for all of them.
 */
let registrations: Promise<void> = Promise.resolve();
let registered: { userId: string; pushToken: string } | undefined;
let hasAskedPermission = false;

async function removeDevices(client: CallClient, except?: string): Promise<void> {
  const others = (await client.devices()).filter((device) => device !== except);
  await Promise.all(others.map((device) => client.removeDevice(device)));
}

/** Registers this device as the only one that rings for the user. Never rejects. */
function registerPhone(): Promise<void> {
  const held = getHeld();
  if (held?.client.state.getState().status !== 'connected') return registrations;
  const { id: userId, client } = held;

  registrations = registrations
    .then(async () => {
      const pushToken = await callPushes.token();
      const isDone = registered?.userId === userId && registered.pushToken === pushToken;
      if (!pushToken || isDone || getHeld() !== held) return;
      await client.addDevice(pushToken, REGISTRATION_PROVIDER);
      registered = { userId, pushToken };
      await removeDevices(client, pushToken);
    })
    .catch((error) => warn('[Calls] The phone was not registered as the only one:', error));
  return registrations;
}

/** Lets calls ring while the app is closed. When this function runs again, it retries only what has failed. */
export async function bootstrapCallsPush(client: CallClient): Promise<void> {
  const held = getHeld();
  if (held?.client !== client) return;
  if (!hasAskedPermission) {
    hasAskedPermission = true;
    callPushes.requestPermission().catch((error) => warn('[Calls] Notifications were not asked for:', error));
  }
  encryptedStorage.set(USER_ID, held.id);
  encryptedStorage.set(USER_TOKEN, held.token);
  await registerPhone();
}

/**
 * Removes the identity and the credentials immediately. After that, the user's devices are removed and the client is
 * disconnected.
 */
export function unsubscribeCallsPush(): Promise<void> {
  signOut();
  encryptedStorage.remove(USER_ID);
  encryptedStorage.remove(USER_TOKEN);
  clearPendingCall();
  hasAskedPermission = false;
  if (getHeld()) dismissCallNotifications(undefined, '');

  const underWay = registrations;
  registrations = releaseClient(async (client) => {
    await underWay;
    await removeDevices(client);
  }).then(() => {
    registered = undefined;
  });
  return registrations;
}

async function clientForPush() {
  const credentials = storedCredentials();
  if (!credentials) return undefined;
  // The screens may already be connecting with a newer token.
  const held = getHeld();
  const wanted = held?.id === credentials.id ? held : credentials;
  return obtainClient(wanted, () => storedCredentials()?.id === wanted.id);
}

function setupStreamVideoPushConfig(): void {
  callPushes.configure({
    providerName: env.CALL_PUSH_PROVIDER,
    title: (callerName) => `Incoming call from ${callerName}`,
    body: 'Tap to answer the call',
    getClient: clientForPush,
  });
}

function setupAndroidPushHandlers(): void {
  callPushes.listen(async ({ type, callId, receiverId, handle }) => {
    const rings = type === 'call.ring';
    if (rings) {
      // The call service may not know yet that the session has ended. Its calls must not ring for the next user of
      // the device.
      const ownId = storedCredentials()?.id;
      if (!ownId || (receiverId && receiverId !== ownId)) return;
      setPendingCall();
      noteRinging(callId);
    }
    await handle().catch((error) => warn('[Calls] A push was not handled:', error));
    const client = getHeld()?.client;
    // The push message of a ringing call may arrive after the call has ended.
    const isGoingOn = rings && client?.state.getState().calls.some(({ id }) => id === callId);
    if (isGoingOn || !callId) return;
    dropIfRinging(client, callId);
    await dismissCallNotifications(client, callId);
  });
  callPushes.onTokenChange(registerPhone);
}

/** Called by the entry file of the app, because a push message may start the app without any screen. */
export function setupCalls(): void {
  onSessionEnd(unsubscribeCallsPush);
  if (!env.CALL_SERVICE_KEY) return;
  setupStreamVideoPushConfig();
  setupAndroidPushHandlers();
}
