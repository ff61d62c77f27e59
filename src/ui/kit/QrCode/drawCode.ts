import { type BitMatrix, create } from 'qrcode';

/** The light border by which a scanner finds the code, in modules. */
const QUIET_ZONE = 4;
/** Level M restores 15 per cent of the codewords at the least; the rest is left for a poor camera. */
const LOGO_SHARE = 0.13;
const SMALLEST_LOGO = 3;

/** Measured in modules. */
export interface Drawing {
  /** With the quiet zone. */
  side: number;
  /** The dark modules. */
  path: string;
  /** The side of the square left free in the middle; 0 when there is none. */
  logoSide: number;
}

/** The largest square that the code can spare. Its side is odd like the code's, so that it lies in the middle. */
function roomForLogo({ size, reservedBit }: BitMatrix): number {
  const codewords = reservedBit.filter((isReserved) => !isReserved).length / 8;
  for (let side = size; side >= SMALLEST_LOGO; side -= 2) {
    // A codeword is two modules wide and four high, and is lost as soon as the square touches it.
    const touched = ((side + 1) / 2) * (Math.ceil((side - 1) / 4) + 1);
    if (touched <= codewords * LOGO_SHARE) return side;
  }
  return 0;
}

function encode(text: string, errorCorrectionLevel: 'M' | 'L') {
  try {
    return create(text, { errorCorrectionLevel }).modules;
  } catch {
    return null;
  }
}

/** Null for a text that no code can hold. */
export function drawCode(text: string, withLogo: boolean): Drawing | null {
  const sturdy = encode(text, 'M');
  // The weaker level holds a longer text, and has nothing to spare for a logo.
  const modules = sturdy ?? encode(text, 'L');
  if (!modules) return null;

  const { size } = modules;
  const logoSide = withLogo && sturdy ? roomForLogo(modules) : 0;
  const isCentral = (place: number) => Math.abs(place - (size - 1) / 2) < logoSide / 2;
  let path = '';
  for (let row = 0; row < size; row++) {
    let run = 0;
    for (let column = 0; column <= size; column++) {
      if (column < size && modules.get(row, column) && !(isCentral(row) && isCentral(column))) run++;
      else if (run > 0) {
        path += `M${QUIET_ZONE + column - run} ${QUIET_ZONE + row}h${run}v1h-${run}z`;
        run = 0;
      }
    }
  }
  return { side: size + 2 * QUIET_ZONE, path, logoSide };
}
