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
