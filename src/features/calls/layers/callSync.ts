import { useEffect } from 'react';
import { useStore } from 'zustand';
import { type Call, ringtonePlayer } from '@/platform/calls';
import { reportCallTimes } from '../service/callEvents';
import { SpeakerMgr } from './SpeakerMgr';

/**
 * video-react-native-sdk 1.31 selects a route itself when it starts the phone's audio, which can be shortly after a
 * call was joined.
 */
const ROUTE_SETTLES_MS = 500;

/** Keeps the beep and the speaker in line with the state of the call. */
export function CallManagerSync({ call }: { call: Call }) {
  const { phase, isOwn } = useStore(call.state);
  const isRingingOut = isOwn && phase === 'ringing';

  useEffect(() => {
    if (!isRingingOut) return;
    SpeakerMgr.requestSpeakerChange(false);
    ringtonePlayer.playCallBeep();
    return ringtonePlayer.stopCallBeep;
  }, [isRingingOut]);

  useEffect(() => {
    if (phase !== 'joined') return;
    SpeakerMgr.setCallActive(true);
    const choice = SpeakerMgr.getRingSpeakerPreference();
    if (choice === undefined) return;
    SpeakerMgr.clearRingSpeakerPreference();
    SpeakerMgr.requestSpeakerChange(choice);
    // The current state is used, because the user may have changed the speaker in the meantime.
    const again = () => SpeakerMgr.requestSpeakerChange(SpeakerMgr.getSpeakerState());
    const timer = setTimeout(again, ROUTE_SETTLES_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  useEffect(() => () => SpeakerMgr.setCallActive(false), []);

  return null;
}

/** The calls whose start has been reported to the backend. */
const started = new WeakSet<Call>();

/** Reports to the backend when the call was joined. */
export function CallTimesSync({ call }: { call: Call }) {
  const { phase, startedAt } = useStore(call.state);

  useEffect(() => {
    if (phase !== 'joined' || started.has(call)) return;
    started.add(call);
    const times = { streamCallId: call.id, startedAt: new Date(startedAt ?? Date.now()).toISOString() };
    reportCallTimes(times, 'CallTimesSync.sendStartedAt').then((isHeard) => isHeard || started.delete(call));
  }, [call, phase, startedAt]);

  return null;
}

/** Reports to the backend when the call ended, unless it goes on elsewhere. */
export function reportEnd(call: Call): void {
  const { phase, isElsewhere } = call.state.getState();
  if (isElsewhere) return;
  const step = phase === 'left' ? 'sendEndedAt' : 'sendEndedAtOnUnmount';
  reportCallTimes({ streamCallId: call.id, endedAt: new Date().toISOString() }, `CallTimesSync.${step}`);
}
