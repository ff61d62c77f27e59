import { api, type CallTimes } from '@/api';
import { logError, warn } from '@/core/errors/logError';
import { invalidate } from '@/core/http/queryClient';
import { appState } from '@/platform/app-state';
import { appMinimize, type CallClient, callPushes } from '@/platform/calls';
import { clearPendingCall } from './pendingCall';

const refreshHistory = () => invalidate(api.user.mobile.calls.callsHistoryAsyncUrl);

/** Reports the times to the backend and returns whether that succeeded. The user is not notified of a failure. */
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

/** The ids of the calls that rang while the app was in the background. */
const rangInBackground = new Set<string>();

export function noteRinging(callId: string): void {
  if (appState.current !== 'active') rangInBackground.add(callId);
}

/** Removes the notifications of a call that is over. Never rejects. */
export async function dismissCallNotifications(
  client: CallClient | undefined,
  callId: string,
): Promise<void> {
  try {
    const [first, next] = client?.state.getState().calls ?? [];
    // The end of a waiting call must not stop the foreground service that keeps the first call alive.
    if (first && first.id !== callId) return await callPushes.cancelNotification(callId);
    if (!next) clearPendingCall();
    await callPushes.cancelAllNotifications();
  } catch (error) {
    warn('[Calls] The notifications were not cleared:', error);
  }
}

/**
 * Leaves a call that is still ringing. The client keeps unanswered calls in its list and would later show them as
 * ringing.
 */
export function dropIfRinging(client: CallClient | undefined, callId: string): void {
  const call = client?.state.getState().calls.find(({ id }) => id === callId);
  if (call?.state.getState().phase === 'ringing')
    call.leave().catch((error) => warn('[Calls] The call was not left:', error));
}

/** Handles the events of a client for its whole lifetime, with or without a mounted screen. */
export function reactToCallEvents(client: CallClient): void {
  client.state.subscribe(({ calls }, before) => {
    // video-react-native-sdk 1.31 turns the camera on when a call is joined, unless the camera was turned off before.
    // The library may join a call before a screen shows it, so the camera is turned off immediately.
    for (const call of calls.filter((call) => !before.calls.includes(call)))
      call.setCamera(false).catch((error) => warn('[Calls] The camera was not switched off:', error));

    // A call is over here when it has ended, and also when the user has answered it on another phone.
    for (const { id, state } of before.calls.filter((call) => !calls.some(({ id }) => id === call.id))) {
      dismissCallNotifications(client, id);
      // A call that was over before the client heard of it still counts as ringing. The user may have opened the app for
      // something else since then.
      const isOverNow = state.getState().phase === 'left';
      if (rangInBackground.delete(id) && isOverNow && !calls.length) appMinimize.minimize();
    }
  });

  client.on('call.ring', ({ callId }) => {
    if (!callId) return;
    noteRinging(callId);
    reportCallTimes({ streamCallId: callId, createdAt: new Date().toISOString() }, 'Calls.sendRingTime');
  });

  client.on('call.missed', ({ callId }) => dropIfRinging(client, callId));
  client.on('call.ended', refreshHistory);
}
