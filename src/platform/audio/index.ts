// The library's views stay out: one that goes away silences the events of every other player.
import { AudioWaveform } from '@simform_solutions/react-native-audio-waveform/lib/AudioWaveform';
import {
  FinishMode,
  NativeEvents,
  UpdateFrequency,
} from '@simform_solutions/react-native-audio-waveform/lib/constants';
import { DeviceEventEmitter, type EmitterSubscription } from 'react-native';
import { inTime } from '../inTime';
import type { AudioKit } from './types';

const PLAYER = { updateFrequency: UpdateFrequency.high, volume: 3 };
const RECORDER = {
  encoder: 0,
  sampleRate: 22_050,
  bitRate: 32_000,
  fileNameFormat: 'YYYYMMDD_HHmmss',
  useLegacy: false,
};

/** A player that cannot read its file never answers, nor does a recorder that cannot start or stop. */
const PATIENCE_MS = 5000;
/** Stopped within half a second, the recorder refuses and runs on; a file under a second has no waveform. */
const SHORTEST_RECORDING_MS = 1200;
const LOUDEST = 32_767;

const FILE = 'file://';
/** Times come as texts, and an unknown one is negative. */
const timeOf = (value: unknown) => Math.max(Number(value) || 0, 0);

let extractions = 0;
let recorder: { since: number; levels: EmitterSubscription } | undefined;

export const audio: AudioKit = {
  prepare: async (playerKey, path, fromMs) => {
    // Prepared twice, a key would keep its first player for ever.
    await audio.stop(playerKey);
    const preparing = AudioWaveform.preparePlayer({
      ...PLAYER,
      playerKey,
      path,
      progress: Math.round(fromMs),
    });
    return timeOf(await inTime(PATIENCE_MS, preparing, 'The file cannot be played'));
  },
  // "Stop" would release the player at the end and leave it the audio focus; `stop` gives up both.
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

  waveformOf: async (uri, noOfSamples) => {
    extractions += 1;
    const [channel = []] = await AudioWaveform.extractWaveformData({
      playerKey: `WaveformData_${extractions}`,
      // The extractor takes no address.
      path: decodeURI(uri.replace(FILE, '')),
      noOfSamples,
    });
    return channel.filter(Number.isFinite);
  },

  startRecording: async (onLevel) => {
    if (recorder) throw new Error('The recorder is in use');
    await inTime(PATIENCE_MS, AudioWaveform.startRecording(RECORDER), 'The recorder does not start');
    recorder = {
      since: Date.now(),
      // In thousands of decibels above the faintest sample, and absent when the recorder cannot say.
      levels: DeviceEventEmitter.addListener(NativeEvents.onCurrentRecordingWaveformData, (event) =>
        onLevel(Math.min(10 ** (((event.currentDecibel ?? 0) * 1000) / 20) / LOUDEST, 1)),
      ),
    };
  },
  stopRecording: async () => {
    if (!recorder) throw new Error('Nothing is being recorded');
    const { since, levels } = recorder;
    levels.remove();
    try {
      const missing = Math.min(since + SHORTEST_RECORDING_MS - Date.now(), SHORTEST_RECORDING_MS);
      if (missing > 0) await new Promise((resolve) => setTimeout(resolve, missing));
      const [path, duration] = await inTime(
        PATIENCE_MS,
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
