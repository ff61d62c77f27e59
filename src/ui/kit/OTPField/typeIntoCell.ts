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
}

/**
 * What a cell's new text makes of all the cells. The text may be a digit beside the one that was there, a part of
 * a code or, pasted or taken from a message, all of it.
 */
export function typeIntoCell(cells: string[], place: number, text: string): Typed {
  let typed = text.replace(/[^\d_]/g, '');
  if (!/\d/.test(typed)) return { cells, next: place };

  const current = cells[place] ?? EMPTY;
  if (typed.length === 2 && typed.includes(current)) typed = typed.replace(current, '');
  if (typed.length === cells.length) {
    const gap = typed.indexOf(EMPTY);
    return { cells: [...typed], next: gap < 0 ? cells.length : gap };
  }

  const end = Math.min(place + typed.length, cells.length);
  return {
    cells: cells.map((cell, at) => (at >= place && at < end ? (typed[at - place] ?? cell) : cell)),
    next: end,
  };
}
