/**
 * Converts digits of other scripts. Some keyboards type them in Arabic, Persian or Thai, also into number fields. In
 * each of these scripts, the last hexadecimal digit of the character's code is the digit itself.
 */
export const withPlainDigits = (typed: string) =>
  typed.replace(/[\u0660-\u0669\u06F0-\u06F9\u0E50-\u0E59\uFF10-\uFF19]/g, (digit) =>
    String(digit.charCodeAt(0) % 16),
  );

/** Marks without width that come along when a number or an address is copied. Those that join letters belong to names. */
const HIDDEN_MARKS = /[\u00AD\u061C\u200B\u200E\u200F\u202A-\u202E\u2060\u2066-\u2069\uFEFF]/g;

/** The text of a field for one line, as the user sees it: without blanks around it and without hidden marks. */
export const asSeen = (typed: string) => withPlainDigits(typed).replace(HIDDEN_MARKS, '').trim();
