import type { Resource } from '../../area';

const GROUNDS = [
  ['#0C4530', '#22C38A'],
  ['#0A1B41', '#9CB7EC'],
  ['#5E2C01', '#FECB9F'],
  ['#3A1D5E', '#CDB4F5'],
] as const;

/** Each motif is drawn on a square of 100 by 100. */
const MOTIFS = {
  percent: '<circle cx="30" cy="30" r="13"/><circle cx="70" cy="70" r="13"/><path d="M78 20L22 80"/>',
  gift: '<path d="M14 36h72v16H14zM20 52v36h60V52M50 36v52M50 36C24 36 26 6 42 16q8 6 8 20q0-14 8-20c16-10 18 20-8 20"/>',
  ticket: '<path d="M8 26h84v14a10 10 0 0 0 0 20v14H8V60a10 10 0 0 0 0-20zM64 34v6m0 7v6m0 7v6"/>',
  shirt: '<path d="M36 14q14 14 28 0l28 14-8 20-12-4v44H28V44l-12 4-8-20z"/>',
  cap: '<path d="M14 64a32 36 0 0 1 64 0zM78 64q14 2 18 12-24-12-50-12M46 28q12 14 10 36M46 22v6"/>',
  mug: '<path d="M18 26h50v44a14 14 0 0 1-14 14H32a14 14 0 0 1-14-14zM68 36h6a14 14 0 0 1 0 28h-6M34 8v8m18-8v8"/>',
  star: '<path d="M50 12l11 26 28 2-21 19 6 28-24-15-24 15 6-28-21-19 28-2z"/>',
  chart: '<path d="M14 14v72h72M26 66l18-20 14 12 24-30"/>',
};

export type Motif = keyof typeof MOTIFS;

const svg = (width: number, height: number, shapes: string): Resource => ({
  type: 'image/svg+xml',
  data: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${shapes}</svg>`,
});

const drawn = (motif: Motif, color: string, x: number, y: number, scale: number) =>
  `<g transform="translate(${x - 50 * scale} ${y - 50 * scale}) scale(${scale})" fill="none" stroke="${color}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">${MOTIFS[motif]}</g>`;

/** Returns a picture with the motif in the middle. The colours depend on the `id`. */
export function poster(motif: Motif, id: number, height: number): Resource {
  const [dark, light] = GROUNDS[id % GROUNDS.length] ?? GROUNDS[0];
  return svg(
    360,
    height,
    `<rect width="360" height="${height}" fill="${dark}"/>
<g fill="${light}" opacity=".16"><circle cx="330" cy="0" r="90"/><circle cx="20" cy="${height}" r="70"/></g>
${drawn(motif, light, 180, height / 2, height / 160)}`,
  );
}

export const medal = (motif: Motif, shines: boolean) =>
  svg(
    120,
    120,
    `<circle cx="60" cy="60" r="60" fill="${shines ? '#22C38A' : '#C5CAD3'}"/>${drawn(motif, '#fff', 60, 60, 0.7)}`,
  );
