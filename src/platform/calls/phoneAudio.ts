// Microphone, loudspeaker and headset of the phone while there is a call. Android only.
import { callManager } from '@stream-io/video-react-native-sdk';
import { requireOptionalNativeModule } from 'expo';

const SPEAKER = 'Speaker';

/** The one call that has them. */
let holder: object | undefined;

/** The library puts the phone into call mode and never takes it out, also when a headset is plugged in without a call. */
function endCallMode() {
  requireOptionalNativeModule<{ endCallMode?(): void }>('RingtonePlayer')?.endCallMode?.();
}

callManager.android.addAudioDeviceChangeListener(() => {
  if (!holder) endCallMode();
});

// By itself the library starts the audio of a call that was left while it connected, and stops that of one call when
// another is left.
if (globalThis.streamRNVideoSDK)
  globalThis.streamRNVideoSDK.callManager = { setup: () => {}, start: () => {}, stop: () => {} };

export const phoneAudio = {
  isFreeFor: (call: object) => !holder || holder === call,

  /** Called at every step of a call: the first may come before the app has a window, and then starts nothing. */
  take(call: object): void {
    if (!phoneAudio.isFreeFor(call)) return;
    holder = call;
    callManager.start({ audioRole: 'communicator', deviceEndpointType: 'earpiece' });
  },

  release(call: object): void {
    if (holder !== call) return;
    holder = undefined;
    callManager.stop();
    endCallMode();
  },

  /** Choosing a device again would break a headset's link and build it anew. */
  async setSpeaker(on: boolean): Promise<void> {
    if (!holder) return;
    const { currentEndpointType, devices } = await callManager.android.getAudioDeviceStatus();
    if (!holder || (currentEndpointType === SPEAKER) === on) return;
    // A headset comes before the earpiece.
    const wanted = devices.find((device) => (device === SPEAKER) === on);
    if (wanted) callManager.android.selectAudioDevice(wanted);
  },
};
