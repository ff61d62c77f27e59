import { Children, isValidElement, type ReactNode } from 'react';
import { isRTL } from '@/i18n';

const FROM_LEFT = '\u200E';
const FROM_RIGHT = '\u200F';

const ARABIC = /[\u0600-\u06FF]/;
const LATIN_FIRST = /^[^\u0600-\u06FF]*[a-z]/i;
const DIGIT_FIRST = /^[^a-z]*\d/i;
const BARE_NUMBER = /^[\d.,:]*$/;

/**
 * Returns the invisible mark that gives a text the right direction. A text follows the direction of its first letter,
 * or that of the layout if it has no letters. In Arabic, "+44 20 7946" and "-12.6%" would therefore be reversed, and
 * a sentence that begins with "PNG" would be jumbled.
 */
function markFor(text: string) {
  if (ARABIC.test(text)) return LATIN_FIRST.test(text) ? FROM_RIGHT : '';
  return DIGIT_FIRST.test(text) && !BARE_NUMBER.test(text) ? FROM_LEFT : '';
}

const wordsOf = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) => (isValidElement<{ children?: ReactNode }>(part) ? wordsOf(part.props.children) : part))
    .join('');

/** Returns the mark that must precede these words to keep them in order. It is mostly an empty string. */
export const orderMark = (words: ReactNode) => (isRTL ? markFor(wordsOf(words)) : '');
