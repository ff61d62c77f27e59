import { plainStorage } from '@/platform/storage';

/** Set by a call that reaches the phone while the app is not running. */
export const PENDING_CALL_KEY = 'stream_pending_incoming_call';

/** Whether a call has started the app. It says so once. */
export function takePendingCall(): boolean {
  const isPending = Boolean(plainStorage.get(PENDING_CALL_KEY));
  if (isPending) clearPendingCall();
  return isPending;
}

export const setPendingCall = () => plainStorage.set(PENDING_CALL_KEY, '1');

export const clearPendingCall = () => plainStorage.remove(PENDING_CALL_KEY);
