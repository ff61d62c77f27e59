// Only the native module is imported, none of the views: in react-native-audio-waveform 2.1, unmounting one
// `Waveform` stops the events of all players.
import { AudioWaveform } from '@simform_solutions/react-native-audio-waveform/lib/AudioWaveform';
import {
  FinishMode,
  NativeEvents,
  UpdateFrequency,
} from '@simform_solutions/react-native-audio-waveform/lib/constants';
import { requireOptionalNativeModule } from 'expo';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { DeviceEventEmitter, type EmitterSubscription } from 'react-native';
import { withTimeout } from '../withTimeout';
import type { AudioKit } from './types';

const PLAYER = { updateFrequency: UpdateFrequency.high, volume: 3 };
const RECORDER = {
  encoder: 0,
  sampleRate: 22_050,
  bitRate: 32_000,
  fileNameFormat: 'YYYYMMDD_HHmmss',
  useLegacy: false,
};

/**
 * In react-native-audio-waveform 2.1 the promise never settles when a player cannot read its file, or when the
 * recorder cannot start or stop.
 */
const AUDIO_TIMEOUT_MS = 5000;
/** react-native-audio-waveform 2.1 refuses to stop within the first half second and goes on recording. */
const SHORTEST_RECORDING_MS = 1200;
const LOUDEST = 32_767;

const FILE = 'file://';
/** react-native-audio-waveform 2.1 passes times as strings, and an unknown time as a negative number. */
const timeOf = (value: unknown) => Math.max(Number(value) || 0, 0);

/**
 * The app's own native module, because react-native-audio-waveform 2.1 ends the app if it cannot read a file. The update
 * service may deliver this bundle to an installed app that is older than the module.
 */
const reader = requireOptionalNativeModule<{ read(path: string, samples: number): Promise<number[]> }>(
  'WaveformReader',
);

const letScreenGoOff = () => deactivateKeepAwake().catch(() => {});

/** Android records only silence for an app whose screen has gone off. */
async function keepScreenOn() {
  // If a release has failed because Android was replacing the activity, expo-keep-awake 57 ignores the next request.
  await letScreenGoOff();
  await activateKeepAwakeAsync().catch(() => {});
}

let recorder: { since: number; levels: EmitterSubscription } | undefined;

export const audio: AudioKit = {
  prepare: async (playerKey, path, fromMs) => {
    // react-native-audio-waveform 2.1 never releases the first player of a key that is prepared twice.
    await audio.stop(playerKey);
    const preparing = AudioWaveform.preparePlayer({
      ...PLAYER,
      playerKey,
      path,
      progress: Math.round(fromMs),
    });
    return timeOf(await withTimeout(AUDIO_TIMEOUT_MS, preparing, 'The file cannot be played'));
  },
  // With `FinishMode.stop`, react-native-audio-waveform 2.1 releases the player at the end of the file but keeps the
  // audio focus. `stop` below gives up both.
  play: async (playerKey) => {
    await AudioWaveform.startPlayer({ playerKey, finishMode: FinishMode.pause, speed: 1 });
  },
  pause: async (playerKey) => {
    await AudioWaveform.pausePlayer({ playerKey });
  },
  seek: async (playerKey, positionMs) => {
    await AudioWaveform.seekToPlayer({ playerKey, progress: Math.round(positionMs) });
  },
  stop: async (playerKey) => {
    await AudioWaveform.stopPlayer({ playerKey });
  },
  listen: (onEvent) => {
    const subscriptions = [
      DeviceEventEmitter.addListener(NativeEvents.onCurrentDuration, ({ playerKey, currentDuration }) =>
        onEvent({ key: playerKey, type: 'position', positionMs: timeOf(currentDuration) }),
      ),
      DeviceEventEmitter.addListener(NativeEvents.onDidFinishPlayingAudio, ({ playerKey }) =>
        onEvent({ key: playerKey, type: 'finished' }),
      ),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },

  waveformOf: async (uri, samples) => (await reader?.read(decodeURI(uri.replace(FILE, '')), samples)) ?? [],

  startRecording: async (onLevel) => {
    if (recorder) throw new Error('The recorder is in use');
    await withTimeout(
      AUDIO_TIMEOUT_MS,
      AudioWaveform.startRecording(RECORDER),
      'The recorder does not start',
    );
    recorder = {
      since: Date.now(),
      // react-native-audio-waveform 2.1 passes `currentDecibel` in thousands of decibels above an amplitude of 1. The
      // value is missing if it cannot be measured.
      levels: DeviceEventEmitter.addListener(NativeEvents.onCurrentRecordingWaveformData, (event) =>
        onLevel(Math.min(10 ** (((event.currentDecibel ?? 0) * 1000) / 20) / LOUDEST, 1)),
      ),
    };
    await keepScreenOn();
  },
  stopRecording: async () => {
    if (!recorder) throw new Error('Nothing is being recorded');
    const { since, levels } = recorder;
    levels.remove();
    // Not at the end: if a call ends the recording, video-react-native-sdk 1.31 sets the same flag of the window meanwhile.
    letScreenGoOff();
    try {
      const missing = Math.min(since + SHORTEST_RECORDING_MS - Date.now(), SHORTEST_RECORDING_MS);
      if (missing > 0) await new Promise((resolve) => setTimeout(resolve, missing));
      const [path, duration] = await withTimeout(
        AUDIO_TIMEOUT_MS,
        AudioWaveform.stopRecording(),
        'The recorder does not stop',
      );
      if (!path) throw new Error('The recorder left no file');
      return { uri: `${FILE}${encodeURI(path)}`, durationMs: timeOf(duration) };
    } finally {
      recorder = undefined;
    }
  },
};
