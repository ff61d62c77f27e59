import type { BarStyle } from '@/platform/status-bar';

/** Red, green and blue to 255 and the opacity to 1; nothing for what is no colour. */
function read(color: string): number[] | undefined {
  const text = color.trim().toLowerCase();
  const [, hex] = /^#((?:[\da-f]{3,4}){1,2})$/.exec(text) ?? [];
  if (hex) {
    const digits = hex.length < 6 ? hex.replace(/./g, '$&$&') : hex;
    const [red = 0, green = 0, blue = 0, opacity = 255] = (digits.match(/../g) ?? []).map((pair) =>
      Number.parseInt(pair, 16),
    );
    return [red, green, blue, opacity / 255];
  }
  const [, list = ''] = /^rgba?\(([\d\s.,]+)\)$/.exec(text) ?? [];
  const parts = list.split(',').map((part) => (part.trim() ? Number(part) : Number.NaN));
  const isColor = (parts.length === 3 || parts.length === 4) && parts.every(Number.isFinite);
  return isColor ? [...parts, 1].slice(0, 4) : undefined;
}

const linear = (channel: number) =>
  channel <= 0.03928 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;

/** Dark icons on light colours, light ones on dark. */
export function getContrastingBarStyle(color: string): BarStyle {
  const [red = 255, green = 255, blue = 255, opacity = 1] = read(color) ?? [];
  // What shows through is white.
  const onWhite = (channel: number) => linear((channel * opacity + 255 * (1 - opacity)) / 255);
  const luminance = 0.2126 * onWhite(red) + 0.7152 * onWhite(green) + 0.0722 * onWhite(blue);
  return luminance > 0.5 ? 'dark-content' : 'light-content';
}
