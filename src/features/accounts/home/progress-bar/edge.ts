import { COLORS } from '@/ui/theme';

export interface EdgeProps {
  isSuccess: boolean;
  inProcess: boolean;
  /** Of the step that the edge belongs to. */
  height?: number;
  /** For languages that are read from the right. */
  mirror?: boolean;
}

export const edgeColors = ({ isSuccess, inProcess }: Pick<EdgeProps, 'isSuccess' | 'inProcess'>) => ({
  body: isSuccess ? COLORS.summerSoft : inProcess ? COLORS.orangeSoft : COLORS.gray50,
  border: inProcess ? COLORS.orange200 : COLORS.gray200,
});

/** The height on which the edges are designed. */
const DESIGN_HEIGHT = 68;

/** Fits a shape to a height: its rounded caps stay as they are, only what lies between them grows or shrinks. */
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

/** A vector path as text, with its heights moved by `transformY` and mirrored within `width` if asked. */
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
        ...numbers.map((value, place) => {
          const isHeight = letter === 'V' || (letter !== 'H' && place % 2 === 1);
          return isHeight ? transformY(value) : transformX(value);
        }),
      ].join(' '),
    )
    .join(' ');
}
