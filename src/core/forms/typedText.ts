/**
 * The zeros of other scripts whose digits some keyboards type, also into number fields: Arabic, Persian, Hindi, Bengali,
 * Gurmukhi, Gujarati, Odia, Tamil, Telugu, Kannada, Malayalam, Thai, Lao, Burmese, Khmer, and the wide digits of East
 * Asia. The other nine digits follow each zero.
 */
const ZEROS = [
  0x660, 0x6f0, 0x966, 0x9e6, 0xa66, 0xae6, 0xb66, 0xbe6, 0xc66, 0xce6, 0xd66, 0xe50, 0xed0, 0x1040, 0x17e0,
  0xff10,
];

export const withPlainDigits = (typed: string) =>
  typed.replace(/[\u0660-\uFF19]/g, (character) => {
    const code = character.charCodeAt(0);
    const digit = code - (ZEROS.findLast((zero) => zero <= code) ?? 0);
    return digit < 10 ? String(digit) : character;
  });

/** Marks without width that come along when a number or an address is copied. Those that join letters belong to names. */
const HIDDEN_MARKS = /[\u00AD\u061C\u200B\u200E\u200F\u202A-\u202E\u2060\u2066-\u2069\uFEFF]/g;

/** The text of a field for one line, as the user sees it: without blanks around it and without hidden marks. */
export const asSeen = (typed: string) => withPlainDigits(typed).replace(HIDDEN_MARKS, '').trim();
