import type { CallClient, CallPushConfig, CallState, ClientState } from './types';

/** Whether a call has the phone's microphone: one that was taken, or that this phone's user has started. */
export const isUnderWay = ({ phase, isOwn }: CallState) =>
  phase === 'ringing' ? isOwn : phase !== 'idle' && phase !== 'left';

/** Acts when the calls before this one are over; by then it may be over itself. Nobody is kept waiting until then. */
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
    // The calls before it are over as well when the session has ended, and then it must not ring.
    getClient()
      .then(async (latest) => latest === client && act())
      .catch((error) => console.warn('[Call service]', error));
  });
}
