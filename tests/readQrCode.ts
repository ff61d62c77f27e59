import jsQR from 'jsqr';
import { PNG } from 'pngjs';

/**
 * Returns the text of the QR code in a PNG picture. Like many scanners, it only reads dark codes on a light
 * background.
 */
export function readQrCode(picture: Buffer): string | undefined {
  const { data, width, height } = PNG.sync.read(picture);
  return jsQR(new Uint8ClampedArray(data), width, height, { inversionAttempts: 'dontInvert' })?.data;
}
