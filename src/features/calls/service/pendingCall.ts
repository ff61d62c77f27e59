import { plainStorage } from '@/platform/storage';

/** Set when an incoming call reaches the device while the app may not be running. */
export const PENDING_CALL_KEY = 'stream_pending_incoming_call';

/** Returns whether an incoming call has started the app, and resets this information. */
export function takePendingCall(): boolean {
  const isPending = Boolean(plainStorage.get(PENDING_CALL_KEY));
  if (isPending) clearPendingCall();
  return isPending;
}

export const setPendingCall = () => plainStorage.set(PENDING_CALL_KEY, '1');

export const clearPendingCall = () => plainStorage.remove(PENDING_CALL_KEY);
