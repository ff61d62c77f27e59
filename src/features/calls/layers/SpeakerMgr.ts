import { callService, ringtonePlayer } from '@/platform/calls';

type Source = 'requestSpeakerChange' | 'handleAudioRouteChanged';
type Listener = (on: boolean, source: Source) => void;

let isSpeakerOn = false;
let isCallActive = false;
let ringChoice: boolean | undefined;
const listeners = new Set<Listener>();

function choose(on: boolean, source: Source) {
  isSpeakerOn = on;
  for (const listener of listeners) listener(on, source);
}

/** Loudspeaker or earpiece. The choice carries over from one call to the next. */
export const SpeakerMgr = {
  getSpeakerState: () => isSpeakerOn,

  requestSpeakerChange(on: boolean): void {
    choose(on, 'requestSpeakerChange');
    callService.setSpeaker(on);
    if (isCallActive) return;
    ringChoice = on;
    ringtonePlayer.setBeepSpeakerOn(on);
  },

  /** The phone has changed the route by itself, so there is nothing to route. */
  handleAudioRouteChanged(on: boolean): void {
    if (isCallActive && on !== isSpeakerOn) choose(on, 'handleAudioRouteChanged');
  },

  subscribe(listener: Listener): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  /** From the moment a call is joined until it is over. */
  setCallActive(active: boolean): void {
    isCallActive = active;
  },

  /** What was last chosen while no call was joined. Joining resets the phone's route, so it is applied again. */
  getRingSpeakerPreference: () => ringChoice,

  clearRingSpeakerPreference(): void {
    ringChoice = undefined;
  },

  /** The listeners stay. */
  reset(): void {
    isSpeakerOn = false;
    isCallActive = false;
    ringChoice = undefined;
  },
};
