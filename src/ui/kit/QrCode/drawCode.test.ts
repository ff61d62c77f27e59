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

/** Scans the code under the worst of logos: one that turns every module beneath it into its opposite. */
function scan(text: string, withLogo: boolean) {
  const [code, whole] = [drawCode(text, withLogo), drawCode(text, false)];
  if (!code || !whole) return undefined;
  const [drawn, meant] = [darkModules(code), darkModules(whole)];
  const isUnderLogo = (place: number) => Math.abs(place - (code.side - 1) / 2) < code.logoSide / 2;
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
  'scans with a logo at %d characters',
  (length) => {
    expect(scan(link(length), true)).toBe(link(length));
  },
);

it('has room for a logo in a referral link', () => {
  expect(drawCode(link(50), true)?.logoSide).toBeGreaterThanOrEqual(7);
});

it.each([
  ['other scripts', 'ชำระเงิน ₫ 50 000'],
  ['a text that only the weakest level holds', link(2500)],
])('holds %s', (_, text) => expect(scan(text, false)).toBe(text));

it('gives nothing for a text that no code holds', () => expect(drawCode(link(3000), true)).toBeNull());
