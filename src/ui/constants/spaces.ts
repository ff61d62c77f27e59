/** A word joiner and a narrow space: keeps the parts of an amount on one line. */
export const NON_BREAKABLE_SPACE = '\u2060\u202F';

export const THIN_SPACE = '\u2009';
