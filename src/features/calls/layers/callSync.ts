import { useEffect, useRef } from 'react';
import { useStore } from 'zustand';
import { getSession } from '@/core/stores/auth';
import { type Call, ringtonePlayer } from '@/platform/calls';
import { reportCallTimes } from '../service/callEvents';
import { SpeakerMgr } from './SpeakerMgr';

/** The service sets the phone's route itself shortly after joining. */
const ROUTE_SETTLES_MS = 500;

/** Keeps beep and loudspeaker in step with the call. */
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
    // By then the person may have chosen anew.
    const again = () => SpeakerMgr.requestSpeakerChange(SpeakerMgr.getSpeakerState());
    const timer = setTimeout(again, ROUTE_SETTLES_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  useEffect(() => () => SpeakerMgr.setCallActive(false), []);

  return null;
}

/** Tells the backend when the call was joined and when it was over, each once. */
export function CallTimesSync({ call }: { call: Call }) {
  const { phase, startedAt } = useStore(call.state);
  const isStartSent = useRef(false);

  useEffect(() => {
    if (phase !== 'joined' || isStartSent.current) return;
    isStartSent.current = true;
    const times = { streamCallId: call.id, startedAt: new Date(startedAt ?? Date.now()).toISOString() };
    reportCallTimes(times, 'CallTimesSync.sendStartedAt').then((isHeard) => {
      isStartSent.current = isHeard;
    });
  }, [call, phase, startedAt]);

  // However a call ends, its layer closes.
  useEffect(() => {
    const session = getSession();
    return () => {
      if (session !== getSession()) return;
      const step = call.state.getState().phase === 'left' ? 'sendEndedAt' : 'sendEndedAtOnUnmount';
      reportCallTimes({ streamCallId: call.id, endedAt: new Date().toISOString() }, `CallTimesSync.${step}`);
    };
  }, [call]);

  return null;
}
