import jsQR from 'jsqr';
import { PNG } from 'pngjs';

/** What a scanner reads in a PNG picture. Like many scanners it reads dark on light only. */
export function readQrCode(picture: Buffer): string | undefined {
  const { data, width, height } = PNG.sync.read(picture);
  return jsQR(new Uint8ClampedArray(data), width, height, { inversionAttempts: 'dontInvert' })?.data;
}
