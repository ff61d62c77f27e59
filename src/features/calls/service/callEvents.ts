import { api, type CallTimes } from '@/api';
import { logError, warn } from '@/core/errors/logError';
import { invalidate } from '@/core/http/queryClient';
import { appState } from '@/platform/app-state';
import { appMinimize, type CallClient, callPushes } from '@/platform/calls';
import { clearPendingCall } from './pendingCall';

const refreshHistory = () => invalidate(api.user.mobile.calls.callsHistoryAsyncUrl);

/** Says whether the backend has heard it. The person is told of no failure. */
export async function reportCallTimes(times: CallTimes, namespace: string): Promise<boolean> {
  try {
    await api.user.mobile.calls.updateCallTimesAsync(times);
    if (times.endedAt) refreshHistory();
    return true;
  } catch (errorObject) {
    logError({ namespace, errorObject });
    return false;
  }
}

/** The ids of the calls that rang while the app was not on the screen. */
const rangInBackground = new Set<string>();

export function noteRinging(callId: string): void {
  if (appState.current !== 'active') rangInBackground.add(callId);
}

const hasOtherCall = (client: CallClient | undefined, callId: string) =>
  Boolean(client?.state.getState().calls.some(({ id }) => id !== callId));

/** Takes away what told of a call that is over. Never fails. */
export async function dismissCallNotifications(
  client: CallClient | undefined,
  callId: string,
): Promise<void> {
  try {
    const [first] = client?.state.getState().calls ?? [];
    // The end of a waiting call must not stop the service that keeps the first one alive.
    if (first && first.id !== callId) return await callPushes.cancelNotification(callId);
    if (!hasOtherCall(client, callId)) clearPendingCall();
    await callPushes.cancelAllNotifications();
  } catch (error) {
    warn('[Calls] The notifications were not cleared:', error);
  }
}

/** The service goes on listing a call that has rung in vain, and it would be shown as ringing when its turn came. */
export function dropIfRinging(client: CallClient | undefined, callId: string): void {
  const call = client?.state.getState().calls.find(({ id }) => id === callId);
  if (call?.state.getState().phase === 'ringing')
    call.leave().catch((error) => warn('[Calls] The call was not left:', error));
}

/** For as long as the client lives, with or without a screen. */
export function reactToCallEvents(client: CallClient): void {
  // At once: the service switches the camera on as soon as it knows of a call, whether or not a screen shows it.
  client.state.subscribe(({ calls }, before) => {
    for (const call of calls.filter((call) => !before.calls.includes(call)))
      call.setCamera(false).catch((error) => warn('[Calls] The camera was not switched off:', error));
  });

  client.on('call.ring', ({ callId }) => {
    if (!callId) return;
    noteRinging(callId);
    reportCallTimes({ streamCallId: callId, createdAt: new Date().toISOString() }, 'Calls.sendRingTime');
  });

  for (const end of ['call.ended', 'call.rejected', 'call.missed'] as const) {
    client.on(end, ({ callId }) => {
      dismissCallNotifications(client, callId);
      if (rangInBackground.delete(callId) && !hasOtherCall(client, callId)) appMinimize.minimize();
    });
  }

  client.on('call.missed', ({ callId }) => dropIfRinging(client, callId));
  client.on('call.ended', refreshHistory);
}
