import { files } from '../files';
import { extendDevice, type VirtualDevice } from '../virtualDevice';
import type { AudioKit, PlayerEvent } from './types';

declare module '../virtualDevice' {
  interface VirtualDevice {
    readonly audio: {
      /** The requests to all players so far, the newest last. */
      readonly told: { key: string; request: 'prepare' | 'play' | 'pause' | 'seek' | 'stop'; ms?: number }[];
      /** The keys of the players that are playing. */
      readonly playing: string[];
      readonly isRecording: boolean;
      /** A sound file in base64 that recordings return instead of the microphone's sound. */
      recording?: string;
    };
  }
}

const REPORT_MS = 250;
const LEVEL_MS = 200;
const SAMPLE_RATE = 22_050;

interface Player {
  sound: AudioBuffer;
  /** The current position while paused, or the position at which playback started. */
  fromMs: number;
  sounding?: { positionMs(): number; end(): void };
}

const players = new Map<string, Player>();
const listeners = new Set<(event: PlayerEvent) => void>();
const told: VirtualDevice['audio']['told'] = [];
/** Ends the current recording and resolves to it in base64. */
let endRecording: (() => Promise<string>) | undefined;
let recordings = 0;
let output: AudioContext | undefined;

extendDevice({
  audio: {
    told,
    get playing() {
      return [...players].filter(([, { sounding }]) => sounding).map(([key]) => key);
    },
    get isRecording() {
      return endRecording !== undefined;
    },
  },
});

function report(event: PlayerEvent) {
  for (const listener of listeners) listener(event);
}

// An `<audio>` element could neither report the length of the browser's own recordings nor seek in them.
async function decode(uri: string) {
  const bytes = Uint8Array.from(atob(await files.read(uri)), (char) => char.charCodeAt(0));
  return new OfflineAudioContext(1, 1, SAMPLE_RATE).decodeAudioData(bytes.buffer);
}

function playerOf(key: string) {
  const player = players.get(key);
  if (!player) throw new Error('The player is not prepared');
  return player;
}

function sound(key: string, player: Player) {
  output ??= new AudioContext();
  const context = output;
  const began = context.currentTime;
  const source = new AudioBufferSourceNode(context, { buffer: player.sound });
  const positionMs = () => player.fromMs + (context.currentTime - began) * 1000;
  const timer = setInterval(() => report({ key, type: 'position', positionMs: positionMs() }), REPORT_MS);
  source.onended = () => {
    silence(player);
    player.fromMs = 0;
    report({ key, type: 'finished' });
  };
  source.connect(context.destination);
  source.start(0, player.fromMs / 1000);
  context.resume();
  player.sounding = {
    positionMs,
    end: () => {
      clearInterval(timer);
      source.onended = null;
      source.stop();
    },
  };
}

function silence(player?: Player) {
  if (!player?.sounding) return;
  player.fromMs = player.sounding.positionMs();
  player.sounding.end();
  player.sounding = undefined;
}

const loudness = (samples: Float32Array) =>
  Math.sqrt(samples.reduce((sum, sample) => sum + sample ** 2, 0) / (samples.length || 1));

async function recordMicrophone(onLevel: (level: number) => void) {
  const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
  const context = new AudioContext();
  const analyser = new AnalyserNode(context, { fftSize: 8192 });
  context.createMediaStreamSource(stream).connect(analyser);
  const heard = new Float32Array(analyser.fftSize);
  const timer = setInterval(() => {
    analyser.getFloatTimeDomainData(heard);
    onLevel(Math.min(Math.max(...heard), 1));
  }, LEVEL_MS);

  const recorder = new MediaRecorder(stream, { audioBitsPerSecond: 32_000 });
  const recorded = new Promise<Blob>((resolve) => {
    recorder.ondataavailable = ({ data }) => resolve(data);
  });
  recorder.start();
  return async () => {
    clearInterval(timer);
    recorder.stop();
    for (const track of stream.getTracks()) track.stop();
    context.close();
    const address = URL.createObjectURL(await recorded);
    return files.read(address).finally(() => URL.revokeObjectURL(address));
  };
}

export const audio: AudioKit = {
  prepare: async (key, uri, fromMs) => {
    told.push({ key, request: 'prepare', ms: fromMs });
    const sound = await decode(uri);
    silence(players.get(key));
    players.set(key, { sound, fromMs });
    return sound.duration * 1000;
  },
  play: async (key) => {
    told.push({ key, request: 'play' });
    const player = playerOf(key);
    if (!player.sounding) sound(key, player);
  },
  pause: async (key) => {
    told.push({ key, request: 'pause' });
    silence(playerOf(key));
  },
  seek: async (key, positionMs) => {
    told.push({ key, request: 'seek', ms: positionMs });
    const player = playerOf(key);
    const wasSounding = player.sounding !== undefined;
    silence(player);
    player.fromMs = positionMs;
    if (wasSounding) sound(key, player);
  },
  stop: async (key) => {
    told.push({ key, request: 'stop' });
    silence(players.get(key));
    players.delete(key);
  },
  listen: (onEvent) => {
    listeners.add(onEvent);
    return () => listeners.delete(onEvent);
  },

  waveformOf: async (uri, samples) => {
    const channel = (await decode(uri)).getChannelData(0);
    const step = channel.length / samples;
    return Array.from({ length: samples }, (_, at) => loudness(channel.subarray(at * step, (at + 1) * step)));
  },

  startRecording: async (onLevel) => {
    if (endRecording) throw new Error('The recorder is in use');
    const { recording } = globalThis.device.audio;
    endRecording = recording === undefined ? await recordMicrophone(onLevel) : async () => recording;
  },
  stopRecording: async () => {
    const end = endRecording;
    if (!end) throw new Error('Nothing is being recorded');
    endRecording = undefined;
    recordings += 1;
    const uri = files.at(files.cachesFolder, `recording-${recordings}.m4a`);
    files.write(uri, await end(), true);
    const durationMs = await decode(uri).then(
      ({ duration }) => duration * 1000,
      () => 0,
    );
    return { uri, durationMs };
  },
};
