import jsQR from 'jsqr';
import { type Drawing, drawCode } from './drawCode';

const SCALE = 3;

function darkModules({ path }: Drawing) {
  const dark = new Set<string>();
  for (const [, x, y, run] of path.matchAll(/M(\d+) (\d+)h(\d+)/g)) {
    for (let step = 0; step < Number(run); step++) dark.add(`${Number(x) + step} ${y}`);
  }
  return dark;
}

/** Scans the code with the worst possible logo, which inverts every module below it. */
function scan(text: string, withLogo: boolean) {
  const [code, whole] = [drawCode(text, withLogo), drawCode(text, false)];
  if (!code || !whole) return undefined;
  const [drawn, meant] = [darkModules(code), darkModules(whole)];
  const isUnderLogo = (index: number) => Math.abs(index - (code.side - 1) / 2) < code.logoSide / 2;
  const width = code.side * SCALE;
  const pixels = new Uint8ClampedArray(width * width * 4).fill(255);
  for (let at = 0; at < width * width; at++) {
    const [x, y] = [Math.floor((at % width) / SCALE), Math.floor(at / width / SCALE)];
    const isDark = isUnderLogo(x) && isUnderLogo(y) ? !meant.has(`${x} ${y}`) : drawn.has(`${x} ${y}`);
    if (isDark) pixels.fill(0, at * 4, at * 4 + 3);
  }
  return jsQR(pixels, width, width, { inversionAttempts: 'dontInvert' })?.data;
}

const link = (length: number) => 'https://my.example.com/r/k7q?ib=a1b2c3&'.repeat(80).slice(0, length);

it.each([10, 20, 35, 50, 70, 100, 120, 150, 200, 300, 500])(
  'a code with a logo can be scanned at %d characters',
  (length) => {
    expect(scan(link(length), true)).toBe(link(length));
  },
);

it('a code for a referral link has room for a logo', () => {
  expect(drawCode(link(50), true)?.logoSide).toBeGreaterThanOrEqual(7);
});

it.each([
  ['text in other scripts', 'ชำระเงิน ₫ 50 000'],
  ['a text that fits only with the lowest error correction', link(2500)],
])('encodes %s', (_, text) => expect(scan(text, false)).toBe(text));

it('returns `null` for a text that is too long for any code', () =>
  expect(drawCode(link(3000), true)).toBeNull());
