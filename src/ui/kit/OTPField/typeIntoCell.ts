export const EMPTY = '_';

export type CodeStatus = 'completed' | 'incomplete';

/** A code as one character a cell: a digit, or `EMPTY`. */
export const toCells = (code: string | undefined, length: number) => [
  ...(code ?? '').slice(0, length).padEnd(length, EMPTY),
];

export const statusOf = (cells: string[]): CodeStatus => (cells.includes(EMPTY) ? 'incomplete' : 'completed');

export interface Typed {
  cells: string[];
  /** Where typing goes on; one past the last cell when there is nowhere. */
  next: number;
  isWholeCode: boolean;
}

/**
 * What a cell's new text makes of all the cells. The text may be a digit beside the one that was there, a part of
 * a code or, pasted or taken from a message, all of it. The caret stands behind what has come.
 */
export function typeIntoCell(cells: string[], place: number, text: string, caret = text.length): Typed {
  let digits = text.replace(/\D/g, '');
  const current = cells[place] ?? EMPTY;
  const isFirst = digits.startsWith(current);
  const isLast = digits.endsWith(current);
  if (digits.length !== cells.length && (isFirst || isLast)) {
    const stoodInFront = isFirst && !(isLast && caret < text.length);
    digits = stoodInFront ? digits.slice(1) : digits.slice(0, -1);
  }
  if (digits.length >= cells.length)
    return { cells: [...digits.slice(0, cells.length)], next: cells.length, isWholeCode: true };

  const end = Math.min(place + digits.length, cells.length);
  return {
    cells: cells.map((cell, at) => (at >= place && at < end ? (digits[at - place] ?? cell) : cell)),
    next: end,
    isWholeCode: false,
  };
}
