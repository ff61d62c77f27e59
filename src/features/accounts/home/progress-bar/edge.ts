import { COLORS } from '@/ui/theme';

export interface EdgeProps {
  isSuccess: boolean;
  inProcess: boolean;
  /** The height of the step. */
  height?: number;
  /** Mirrors the edge for right-to-left languages. */
  mirror?: boolean;
}

export const edgeColors = ({ isSuccess, inProcess }: Pick<EdgeProps, 'isSuccess' | 'inProcess'>) => ({
  body: isSuccess ? COLORS.summerSoft : inProcess ? COLORS.orangeSoft : COLORS.gray50,
  border: inProcess ? COLORS.orange200 : COLORS.gray200,
});

/** The height for which the paths of the edges are designed. */
const DESIGN_HEIGHT = 68;

/**
 * Returns a function that fits the y coordinates of a shape to `height`. The rounded caps keep their size and only
 * the part between them is stretched or compressed.
 */
export const stretch = (height: number, cap: number) => (y: number) => {
  if (y <= cap) return y;
  if (y >= DESIGN_HEIGHT - cap) return height - (DESIGN_HEIGHT - y);
  return cap + ((y - cap) * Math.max(0, height - 2 * cap)) / (DESIGN_HEIGHT - 2 * cap);
};

export type PathCommand =
  | ['M' | 'L', number, number]
  | ['H' | 'V', number]
  | ['C', number, number, number, number, number, number]
  | ['Z'];

/**
 * Returns SVG path data. `transformY` changes the y coordinates, and `mirror` mirrors the x coordinates within
 * `width`.
 */
export function buildPath(
  commands: readonly PathCommand[],
  transformY: (y: number) => number,
  mirror: boolean,
  width: number,
): string {
  const transformX = (x: number) => (mirror ? width - x : x);
  return commands
    .map(([letter, ...numbers]) =>
      [
        letter,
        ...numbers.map((value, index) => {
          const isHeight = letter === 'V' || (letter !== 'H' && index % 2 === 1);
          return isHeight ? transformY(value) : transformX(value);
        }),
      ].join(' '),
    )
    .join(' ');
}
