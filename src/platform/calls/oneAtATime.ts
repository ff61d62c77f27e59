import type { CallClient, CallPushConfig, CallState, ClientState } from './types';

/** Whether a call uses the phone's microphone: the user has answered or started it. */
export const isUnderWay = ({ phase, isOwn }: CallState) =>
  phase === 'ringing' ? isOwn : phase !== 'idle' && phase !== 'left';

/**
 * Runs `act` when the calls before this one are over. This call may be over by then too. If `act` has to wait, the
 * returned promise resolves before `act` runs.
 */
export async function inItsTurn(
  getClient: CallPushConfig['getClient'],
  client: CallClient,
  callId: string,
  act: () => Promise<void>,
): Promise<void> {
  const { state } = client;
  const isFirst = ({ calls }: ClientState) => !calls[0] || calls[0].id === callId;
  if (isFirst(state.getState())) return act();
  const stopWaiting = state.subscribe((now) => {
    if (!isFirst(now)) return;
    stopWaiting();
    // The calls before this one also end when the session ends, and then this call must not ring.
    getClient()
      .then(async (latest) => latest === client && act())
      .catch((error) => console.warn('[Call service]', error));
  });
}
