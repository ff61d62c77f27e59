import { withPlainDigits } from '@/core/forms/typedText';

export const EMPTY = '_';

export type CodeStatus = 'completed' | 'incomplete';

/** Splits a code into one character per cell: a digit, or `EMPTY`. */
export const toCells = (code: string | undefined, length: number) => [
  ...(code ?? '').slice(0, length).padEnd(length, EMPTY),
];

export const statusOf = (cells: string[]): CodeStatus => (cells.includes(EMPTY) ? 'incomplete' : 'completed');

export interface Typed {
  cells: string[];
  /** The cell in which typing continues, or the number of cells if there is none. */
  next: number;
  isWholeCode: boolean;
}

/**
 * Returns all cells after the text of one cell has changed. The new text may be a digit next to the previous one, a
 * part of a code, or a whole code that was pasted or taken from a message. `caret` is the position behind the new
 * characters.
 */
export function typeIntoCell(cells: string[], index: number, text: string, caret = text.length): Typed {
  let digits = withPlainDigits(text).replace(/\D/g, '');
  const current = cells[index] ?? EMPTY;
  const isFirst = digits.startsWith(current);
  const isLast = digits.endsWith(current);
  if (digits.length !== cells.length && (isFirst || isLast)) {
    const stoodInFront = isFirst && !(isLast && caret < text.length);
    digits = stoodInFront ? digits.slice(1) : digits.slice(0, -1);
  }
  if (digits.length >= cells.length)
    return { cells: [...digits.slice(0, cells.length)], next: cells.length, isWholeCode: true };

  const end = Math.min(index + digits.length, cells.length);
  return {
    cells: cells.map((cell, at) => (at >= index && at < end ? (digits[at - index] ?? cell) : cell)),
    next: end,
    isWholeCode: false,
  };
}
