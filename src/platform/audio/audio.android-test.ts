import { AudioWaveform } from '@simform_solutions/react-native-audio-waveform/lib/AudioWaveform';
import { DeviceEventEmitter } from 'react-native';
import { audio } from '.';

// Behaves like the Kotlin half of react-native-audio-waveform 2.1.
jest.mock('@simform_solutions/react-native-audio-waveform/lib/AudioWaveform', () => {
  let startedAt = 0;
  return {
    AudioWaveform: {
      stopPlayer: async () => true,
      preparePlayer: ({ path }: { path: string }) =>
        path.includes('broken') ? new Promise(() => {}) : Promise.resolve('12400'),
      startRecording: async () => {
        startedAt = Date.now();
      },
      stopRecording: async () => {
        if (Date.now() - startedAt < 500) throw new Error('Recording is too short');
        return ['/data/cache/a b.m4a', '1180'];
      },
    },
  };
});

let mockIsScreenKeptOn = false;
jest.mock('expo-keep-awake', () => ({
  activateKeepAwakeAsync: async () => {
    mockIsScreenKeptOn = true;
  },
  deactivateKeepAwake: async () => {
    mockIsScreenKeptOn = false;
  },
}));

const mockFiles: Record<string, number[]> = { '/data/cache/a b.m4a': [0.1, 0.3] };
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({ read: async (path: string) => mockFiles[path] }),
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('returns times as numbers, and rejects a file for which the player never responds', async () => {
  expect(await audio.prepare('card', 'file:///sound.m4a', 0)).toBe(12_400);
  const heard = jest.fn();
  audio.listen(heard);
  DeviceEventEmitter.emit('onCurrentDuration', { playerKey: 'card', currentDuration: '250' });
  expect(heard).toHaveBeenCalledWith({ key: 'card', type: 'position', positionMs: 250 });

  const broken = expect(audio.prepare('card', 'file:///broken.m4a', 0)).rejects.toThrow();
  await jest.runAllTimersAsync();
  await broken;
});

it('keeps the screen on while it records, can stop immediately, and reads the waveform by file path', async () => {
  const onLevel = jest.fn();
  await audio.startRecording(onLevel);
  DeviceEventEmitter.emit('onCurrentRecordingWaveformData', { currentDecibel: 0.084_288 });
  expect(onLevel).toHaveBeenCalledWith(expect.closeTo(0.5));
  expect(mockIsScreenKeptOn).toBe(true);

  const stopping = audio.stopRecording();
  await jest.runAllTimersAsync();
  const recording = await stopping;
  expect(mockIsScreenKeptOn).toBe(false);
  expect(recording).toEqual({ uri: 'file:///data/cache/a%20b.m4a', durationMs: 1180 });
  expect(await audio.waveformOf(recording.uri, 2)).toEqual([0.1, 0.3]);
});

it('rejects when the recorder never responds, and can record again afterwards', async () => {
  const record = () => audio.startRecording(() => {}).then(audio.stopRecording);
  for (const request of ['startRecording', 'stopRecording'] as const) {
    jest.spyOn(AudioWaveform, request).mockReturnValueOnce(new Promise<never>(() => {}));
    await Promise.all([expect(record()).rejects.toThrow('The recorder does not'), jest.runAllTimersAsync()]);
    expect(mockIsScreenKeptOn).toBe(false);
  }
  await Promise.all([expect(record()).resolves.toHaveProperty('durationMs', 1180), jest.runAllTimersAsync()]);
});
