import { createStore, useStore } from 'zustand';
import type { CallState, ClientState } from '@/platform/calls';
import { isUnderWay } from '@/platform/calls/oneAtATime';
import { getHeld, useHeldClient } from './callClient';

const NO_CLIENT = createStore<ClientState>(() => ({ status: 'closed', calls: [] }));
const NO_CALL = createStore<CallState>(() => ({
  phase: 'idle',
  isOwn: false,
  isElsewhere: false,
  isMicrophoneOn: false,
  isCameraOn: false,
}));

/** Returns whether a call is using the microphone. */
export function useIsInCall(): boolean {
  const client = useHeldClient(({ held }) => held?.client);
  const call = useStore(client?.state ?? NO_CLIENT, ({ calls }) => calls[0]);
  return useStore(call?.state ?? NO_CALL, isUnderWay);
}

const isOver = ({ phase }: CallState) => phase === 'idle' || phase === 'left';

/** Returns whether a call rings or is under way. */
export const hasCall = () =>
  !!getHeld()
    ?.client.state.getState()
    .calls.some(({ state }) => !isOver(state.getState()));
