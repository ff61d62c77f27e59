import { callService, ringtonePlayer } from '@/platform/calls';

let isSpeakerOn = false;
let isCallActive = false;
let ringChoice: boolean | undefined;
const listeners = new Set<() => void>();

/** Loudspeaker or earpiece. The choice carries over from one call to the next. */
export const SpeakerMgr = {
  getSpeakerState: () => isSpeakerOn,

  requestSpeakerChange(on: boolean): void {
    isSpeakerOn = on;
    for (const listener of listeners) listener();
    callService.setSpeaker(on);
    if (isCallActive) return;
    ringChoice = on;
    ringtonePlayer.setBeepSpeakerOn(on);
  },

  subscribe(listener: () => void): () => void {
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
};
