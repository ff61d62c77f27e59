import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { getSession } from '@/core/stores/auth';
import { warn } from '@/core/utils';
import { appState } from '@/platform/app-state';
import { type Call, type CallClient, callService } from '@/platform/calls';
import { isUnderWay } from '@/platform/calls/oneAtATime';
import { DoubleTapGuard } from '@/ui/kit';
import { dismissCallNotifications } from '../service/callEvents';
import { setPendingCall } from '../service/pendingCall';
import { CallContent } from './CallContent';
import { CallManagerSync, CallTimesSync, reportEnd } from './callSync';
import { Layer } from './Layer';

/**
 * Leaving a call takes a while, and the client keeps the call in its list until then. Calls in this set are not shown
 * again.
 */
const finished = new WeakSet<Call>();

/** After this time, a call ends whose screen has disappeared and not returned. */
const SCREEN_RETURN_TIMEOUT_MS = 15_000;

/** The latest screen of each call. */
const screens = new WeakMap<Call, object>();

/** Calls `settle` when a screen that has disappeared should have returned, or the user leaves the app. */
function afterReturnTime(settle: () => void): void {
  const act = () => {
    clearTimeout(timer);
    stopListening();
    settle();
  };
  const timer = setTimeout(act, SCREEN_RETURN_TIMEOUT_MS);
  // Timers stand still in the background, and the microphone would stay on.
  const stopListening = appState.listen((state) => state === 'background' && act());
}

/** Shows one call at a time. If another call rings in the meantime, it is shown afterwards. */
export function RingingCallHandler({ client }: { client: CallClient }) {
  const calls = useStore(client.state, (state) => state.calls);
  /** `null` after a call. */
  const [current, setCurrent] = useState<Call | null>();
  const forget = useCallback(() => setCurrent(null), []);

  const next = current ? undefined : calls.find((call) => !finished.has(call));
  useEffect(() => {
    if (next) setCurrent(next);
  }, [next]);

  if (current) return <CurrentCall key={current.id} client={client} call={current} onOver={forget} />;
  // A second tap on "Hang up" must not press the button below, which may send money.
  return current === null && <DoubleTapGuard />;
}

interface CurrentCallProps {
  client: CallClient;
  call: Call;
  onOver: () => void;
}

function CurrentCall({ client, call, onOver }: CurrentCallProps) {
  const { phase, isElsewhere } = useStore(call.state);
  const isOver = phase === 'left' || phase === 'idle';
  const [session] = useState(getSession);

  /** Closes the layer immediately, even if the last request to the call service fails. */
  const finish = useCallback(
    (lastWord?: 'endForAll' | 'decline') => {
      if (finished.has(call)) return;
      finished.add(call);
      if (session === getSession()) reportEnd(call);
      if (lastWord) call[lastWord]().catch((error) => warn('[Calls] The other side was not told:', error));
      // The microphone must not stay on after the layer has closed. `decline` leaves the call on its own.
      if (lastWord !== 'decline')
        call.leave().catch((error) => warn('[Calls] The call was not left:', error));
      dismissCallNotifications(client, call.id);
      onOver();
    },
    [session, client, call, onOver],
  );

  useEffect(() => {
    const screen = {};
    screens.set(call, screen);
    const stopListening = client.on('call.missed', ({ callId }) => {
      const { phase } = call.state.getState();
      if (callId === call.id && (phase === 'ringing' || phase === 'left')) finish();
    });
    return () => {
      stopListening();
      if (finished.has(call)) return;
      // The call must also end for the other party. An incoming call that still rings is only left, because the user can
      // answer it on another phone.
      const end = () => finish(isUnderWay(call.state.getState()) ? 'endForAll' : undefined);
      // Android can replace the activity with all its screens, for example after a change of the font size, and the new
      // ones show the call again. When the user closes the app, it is in the background.
      if (appState.current === 'background' || session !== getSession()) return end();
      // The splash screen does not keep a user waiting who has a call.
      setPendingCall();
      afterReturnTime(() => screens.get(call) === screen && end());
    };
  }, [session, client, call, finish]);

  useEffect(() => {
    if (isOver) finish(isElsewhere ? undefined : 'endForAll');
  }, [isOver, isElsewhere, finish]);

  return (
    <callService.CallScope call={call}>
      <CallManagerSync call={call} />
      <CallTimesSync call={call} />
      <Layer background="darkBackground">
        <CallContent call={call} onDecline={() => finish('decline')} onHangUp={() => finish('endForAll')} />
      </Layer>
    </callService.CallScope>
  );
}
