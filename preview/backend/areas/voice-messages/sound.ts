const SAMPLE_RATE = 8000;
const HEADER_BYTES = 44;
const NOTES = [262, 294, 330, 392, 440];
const NOTE_SECONDS = 0.4;
const SAMPLES = 59;

/** Returns a loudness that rises and falls like speech, differently for each tune. */
const loudnessAt = (time: number, tune: number) =>
  Math.abs(Math.sin((time / NOTE_SECONDS) * Math.PI)) * (0.55 + 0.45 * Math.sin(time * 1.7 + tune));

/**
 * Returns a short tune as a WAV file in base64. The file needs a correct header, because players recognise its type
 * by the content and not by the name.
 */
export function soundOf(seconds: number, tune = 0): string {
  const length = Math.round(seconds * SAMPLE_RATE);
  const file = Buffer.alloc(HEADER_BYTES + length);
  file.write('RIFF....WAVEfmt ');
  file.writeUInt32LE(file.length - 8, 4);
  file.writeUInt32LE(16, 16);
  // The header describes uncompressed sound with one channel and one byte for each sample.
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(SAMPLE_RATE, 24);
  file.writeUInt32LE(SAMPLE_RATE, 28);
  file.writeUInt16LE(1, 32);
  file.writeUInt16LE(8, 34);
  file.write('data', 36);
  file.writeUInt32LE(length, 40);
  for (let at = 0; at < length; at += 1) {
    const time = at / SAMPLE_RATE;
    const pitch = NOTES[(Math.floor(time / NOTE_SECONDS) * 3 + tune) % NOTES.length] ?? 0;
    file[HEADER_BYTES + at] = 128 + 40 * loudnessAt(time, tune) * Math.sin(2 * Math.PI * pitch * time);
  }
  return file.toString('base64');
}

/** Returns the recording of a voice message. The sound is created only when the file is requested. */
export const recordingOf = (seconds: number, tune: number) => ({
  file: () => ({ fileName: `voice-message-${tune}.wav`, type: 'audio/wav', data: soundOf(seconds, tune) }),
  metaData: JSON.stringify({
    waveform: Array.from({ length: SAMPLES }, (_, at) => loudnessAt(((at + 0.5) * seconds) / SAMPLES, tune)),
    durationSeconds: Math.round(seconds),
  }),
});

export type Recorded = ReturnType<typeof recordingOf>;
