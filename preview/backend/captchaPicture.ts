import { crc32, deflateSync } from 'node:zlib';

const DIGITS = [
  ['01110', '10001', '10011', '10101', '11001', '10001', '01110'],
  ['00100', '01100', '00100', '00100', '00100', '00100', '01110'],
  ['01110', '10001', '00001', '00110', '01000', '10000', '11111'],
  ['11110', '00001', '00001', '01110', '00001', '00001', '11110'],
  ['10010', '10010', '10010', '11111', '00010', '00010', '00010'],
  ['11111', '10000', '11110', '00001', '00001', '10001', '01110'],
  ['01110', '10000', '10000', '11110', '10001', '10001', '01110'],
  ['11111', '00001', '00010', '00100', '01000', '01000', '01000'],
  ['01110', '10001', '10001', '01110', '10001', '10001', '01110'],
  ['01110', '10001', '10001', '01111', '00001', '00001', '01110'],
];

const SCALE = 6;
const WIDTH = 180;
const HEIGHT = 60;

export const newCaptchaCode = () =>
  Array.from({ length: 4 }, () => Math.floor(Math.random() * DIGITS.length)).join('');

function chunk(type: string, data: Uint8Array) {
  const content = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(content), 4);
  return Buffer.concat([frame.subarray(0, 4), content, frame.subarray(4)]);
}

/** Returns a grey PNG with the code, in base64. */
export function captchaPicture(code: string) {
  const rows = Array.from({ length: HEIGHT }, () => Buffer.alloc(WIDTH + 1, 0xf3));
  [...code].forEach((digit, index) => {
    const left = 16 + index * 40;
    const top = 6 + (index % 2) * 6;
    DIGITS[Number(digit)]?.forEach((line, y) => {
      [...line].forEach((dot, x) => {
        if (dot === '0') return;
        for (let dy = 0; dy < SCALE; dy += 1) {
          rows[top + y * SCALE + dy]?.fill(0x37, 1 + left + x * SCALE, 1 + left + (x + 1) * SCALE);
        }
      });
    });
  });
  for (const row of rows) row[0] = 0;
  const header = Buffer.alloc(13);
  header.writeUInt32BE(WIDTH, 0);
  header.writeUInt32BE(HEIGHT, 4);
  header[8] = 8;
  const signature = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);
  return Buffer.concat([
    signature,
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(rows))),
    chunk('IEND', Buffer.alloc(0)),
  ]).toString('base64');
}
