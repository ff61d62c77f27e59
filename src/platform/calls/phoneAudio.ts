// The phone's microphone, loudspeaker and headset during a call. Android only.
import { callManager } from '@stream-io/video-react-native-sdk';
import { requireOptionalNativeModule } from 'expo';
import { appState } from '../app-state';

const SPEAKER = 'Speaker';

/** The call that uses the phone's audio at the moment. */
let holder: object | undefined;

/**
 * video-react-native-sdk 1.31 puts the phone into call mode and never takes it out again. It does so even when a
 * headset is plugged in without a call.
 */
function endCallMode() {
  requireOptionalNativeModule<{ endCallMode?(): void }>('RingtonePlayer')?.endCallMode?.();
}

callManager.android.addAudioDeviceChangeListener(() => {
  if (!holder) endCallMode();
});

/** Does nothing if the audio is already started. */
const start = () => callManager.start({ audioRole: 'communicator', deviceEndpointType: 'earpiece' });

// Android can replace the activity during a call, for example after a change of the font size. video-react-native-sdk
// 1.31 then stops the audio. It cannot stop the audio of a call that ends without an activity.
appState.listen((state) => {
  if (state !== 'active') return;
  if (holder) start();
  else callManager.stop();
});

// On its own, video-react-native-sdk 1.31 starts the audio of a call that was left while connecting, and stops the
// audio of the current call when another one is left.
if (globalThis.streamRNVideoSDK)
  globalThis.streamRNVideoSDK.callManager = { setup: () => {}, start: () => {}, stop: () => {} };

export const phoneAudio = {
  isInUse: () => Boolean(holder),

  isFreeFor: (call: object) => !holder || holder === call,

  /**
   * Must be called at every change of phase: video-react-native-sdk 1.31 starts nothing while the app has no window,
   * which can be the case at the first change.
   */
  take(call: object): void {
    if (!phoneAudio.isFreeFor(call)) return;
    holder = call;
    start();
  },

  release(call: object): void {
    if (holder !== call) return;
    holder = undefined;
    callManager.stop();
    endCallMode();
  },

  /**
   * Does nothing if the output is already right: selecting a headset again would make video-react-native-sdk 1.31
   * drop its connection and build a new one.
   */
  async setSpeaker(on: boolean): Promise<void> {
    if (!holder) return;
    const { currentEndpointType, devices } = await callManager.android.getAudioDeviceStatus();
    if (!holder || (currentEndpointType === SPEAKER) === on) return;
    // `devices` lists a headset before the earpiece.
    const wanted = devices.find((device) => (device === SPEAKER) === on);
    if (wanted) callManager.android.selectAudioDevice(wanted);
  },
};
