import { type BitMatrix, create } from 'qrcode';

/** The width of the light border that scanners need to find the code, in modules. */
const QUIET_ZONE = 4;
/**
 * The share of codewords that a logo may cover. Error correction level M restores at least 15 per cent of them, and
 * the rest is left for poor cameras.
 */
const LOGO_SHARE = 0.13;
const SMALLEST_LOGO = 3;

/** A QR code as a drawing, measured in modules. */
export interface Drawing {
  /** The side length of the code, including the quiet zone. */
  side: number;
  /** The dark modules as an SVG path. */
  path: string;
  /** The side length of the square in the centre that is left free for a logo. 0 if there is none. */
  logoSide: number;
}

/**
 * Returns the side length of the largest square that the code can spare. It is odd, like that of the code, so that
 * the square lies exactly in the centre.
 */
function roomForLogo({ size, reservedBit }: BitMatrix): number {
  const codewords = reservedBit.filter((isReserved) => !isReserved).length / 8;
  for (let side = size; side >= SMALLEST_LOGO; side -= 2) {
    // A codeword is two modules wide and four high. It is lost as soon as the square touches it.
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

/** Returns `null` if the text is too long for a QR code. */
export function drawCode(text: string, withLogo: boolean): Drawing | null {
  const sturdy = encode(text, 'M');
  // The weaker level L holds a longer text, but cannot spare any modules for a logo.
  const modules = sturdy ?? encode(text, 'L');
  if (!modules) return null;

  const { size } = modules;
  const logoSide = withLogo && sturdy ? roomForLogo(modules) : 0;
  const isCentral = (index: number) => Math.abs(index - (size - 1) / 2) < logoSide / 2;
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
