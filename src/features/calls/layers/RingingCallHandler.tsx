import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { warn } from '@/core/utils';
import { type Call, type CallClient, callService } from '@/platform/calls';
import { dismissCallNotifications } from '../service/callEvents';
import { CallContent } from './CallContent';
import { CallManagerSync, CallTimesSync } from './callSync';
import { Layer } from './Layer';

/** Leaving takes a while, and a call stays in the client's list until then. */
const finished = new WeakSet<Call>();

/** Shows one call at a time; another that rings meanwhile waits for its turn. */
export function RingingCallHandler({ client }: { client: CallClient }) {
  const calls = useStore(client.state, (state) => state.calls);
  const [current, setCurrent] = useState<Call>();
  const forget = useCallback(() => setCurrent(undefined), []);

  const next = current ? undefined : calls.find((call) => !finished.has(call));
  useEffect(() => {
    if (next) setCurrent(next);
  }, [next]);

  return current ? <CurrentCall key={current.id} client={client} call={current} onOver={forget} /> : null;
}

interface CurrentCallProps {
  client: CallClient;
  call: Call;
  onOver: () => void;
}

function CurrentCall({ client, call, onOver }: CurrentCallProps) {
  const isOver = useStore(call.state, ({ phase }) => phase === 'left' || phase === 'idle');

  /** The layer closes at once, whatever becomes of the last word to the service. */
  const finish = useCallback(
    (lastWord?: 'endForAll' | 'decline') => {
      if (finished.has(call)) return;
      finished.add(call);
      if (lastWord) call[lastWord]().catch((error) => warn('[Calls] The other side was not told:', error));
      // No microphone stays open behind a closed layer. A refusal leaves by itself.
      if (lastWord !== 'decline')
        call.leave().catch((error) => warn('[Calls] The call was not left:', error));
      dismissCallNotifications(client, call.id);
      onOver();
    },
    [client, call, onOver],
  );

  useEffect(() => {
    const stopListening = client.on('call.missed', ({ callId }) => {
      const { phase } = call.state.getState();
      if (callId === call.id && (phase === 'ringing' || phase === 'left')) finish();
    });
    return () => {
      stopListening();
      // When the session ends or the screens go, the other side is not left listening to silence.
      finish('endForAll');
    };
  }, [client, call, finish]);

  useEffect(() => {
    if (isOver) finish('endForAll');
  }, [isOver, finish]);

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
