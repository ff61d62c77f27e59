/** A word joiner and a narrow no-break space, which keep the parts of an amount on one line. */
export const NON_BREAKABLE_SPACE = '\u2060\u202F';

export const THIN_SPACE = '\u2009';
