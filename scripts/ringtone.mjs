// Writes the ringtone of incoming calls. Run: node scripts/ringtone.mjs
import { writeFileSync } from 'node:fs';

const FILE = new URL('../modules/ringtone-player/android/src/main/res/raw/ringtone.wav', import.meta.url);
const RATE = 11_025;
const SECONDS = 2.6;

/** A rising chord that is played twice, as [start in seconds, frequency in hertz]. */
const NOTES = [0, 0.8].flatMap((start) =>
  [659.26, 830.61, 987.77, 1318.51].map((hertz, index) => [start + index * 0.14, hertz]),
);

/** The sound of a struck bar, with a quick attack, a slow fade and one overtone. */
function note(age, hertz) {
  if (age < 0) return 0;
  const turn = 2 * Math.PI * hertz * age;
  return Math.min(age / 0.005, 1) * Math.exp(-6 * age) * (Math.sin(turn) + 0.3 * Math.sin(2 * turn));
}

const sound = Array.from({ length: Math.round(RATE * SECONDS) }, (_, at) =>
  NOTES.reduce((sum, [start, hertz]) => sum + note(at / RATE - start, hertz), 0),
);
const peak = Math.max(...sound.map(Math.abs));

// Uncompressed, one channel, 16 bits.
const wav = Buffer.alloc(44 + 2 * sound.length);
wav.write('RIFF', 0);
wav.writeUInt32LE(wav.length - 8, 4);
wav.write('WAVEfmt ', 8);
wav.writeUInt32LE(16, 16);
wav.writeUInt16LE(1, 20);
wav.writeUInt16LE(1, 22);
wav.writeUInt32LE(RATE, 24);
wav.writeUInt32LE(2 * RATE, 28);
wav.writeUInt16LE(2, 32);
wav.writeUInt16LE(16, 34);
wav.write('data', 36);
wav.writeUInt32LE(2 * sound.length, 40);
for (const [at, value] of sound.entries()) wav.writeInt16LE(Math.round((value / peak) * 30_000), 44 + 2 * at);
writeFileSync(FILE, wav);
