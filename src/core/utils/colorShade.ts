const pairs = (hex: string) => (hex.length === 3 ? [...hex].map((digit) => digit + digit).join('') : hex);

function channelsOf(color: string): { rgb: number[]; opacity?: string } {
  if (color.startsWith('#')) {
    const hex = pairs(color.slice(1));
    return { rgb: [0, 2, 4].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)) };
  }
  const [red, green, blue, opacity] = color.match(/[\d.]+/g) ?? [];
  return { rgb: [red, green, blue].map(Number), opacity };
}

/** Lightens a colour by a positive amount and darkens it by a negative one. The amount ranges from -1 to 1. */
export function colorShade(amount: number, color: string, mode: 'linear' | 'logarithmic' = 'linear'): string {
  const { rgb, opacity } = channelsOf(color);
  const kept = 1 - Math.abs(amount);
  const added = Math.max(amount, 0);
  const shades = rgb.map((channel) =>
    Math.round(
      mode === 'linear' ? channel * kept + 255 * added : Math.sqrt(kept * channel ** 2 + added * 255 ** 2),
    ),
  );
  return opacity === undefined ? `rgb(${shades.join()})` : `rgba(${[...shades, opacity].join()})`;
}
