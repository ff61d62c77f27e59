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

/** Switches between the loudspeaker and the earpiece. The choice is kept from one call to the next. */
export const SpeakerMgr = {
  getSpeakerState: () => isSpeakerOn,

  requestSpeakerChange(on: boolean): void {
    choose(on, 'requestSpeakerChange');
    callService.setSpeaker(on);
    if (isCallActive) return;
    ringChoice = on;
    ringtonePlayer.setBeepSpeakerOn(on);
  },

  /** Adopts an audio route that the user has not chosen. Only the state is updated. */
  handleAudioRouteChanged(on: boolean): void {
    if (isCallActive && on !== isSpeakerOn) choose(on, 'handleAudioRouteChanged');
  },

  subscribe(listener: Listener): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },

  /** Must be true from the moment a call is joined until it is over. */
  setCallActive(active: boolean): void {
    isCallActive = active;
  },

  /**
   * Returns the last choice that was made before a call was joined. Joining can reset the phone's audio route, so the
   * choice must be applied again.
   */
  getRingSpeakerPreference: () => ringChoice,

  clearRingSpeakerPreference(): void {
    ringChoice = undefined;
  },

  /** Resets the state, but keeps the listeners. */
  reset(): void {
    isSpeakerOn = false;
    isCallActive = false;
    ringChoice = undefined;
  },
};
