import { Children, isValidElement, type ReactNode } from 'react';
import { isRTL } from '@/i18n';

const FROM_LEFT = '\u200E';
const FROM_RIGHT = '\u200F';

const ARABIC = /[\u0600-\u06FF]/;
const LATIN_FIRST = /^[^\u0600-\u06FF]*[a-z]/i;
const DIGIT_FIRST = /^[^a-z]*\d/i;
const BARE_NUMBER = /^[\d.,:]*$/;

/**
 * A text runs the way of its first letter, and without one the way of the layout. In Arabic that turns "+44 20 7946"
 * and "-12.6%" round, and jumbles a sentence that begins with "PNG". This is the unseen sign that puts it right.
 */
function markFor(text: string) {
  if (ARABIC.test(text)) return LATIN_FIRST.test(text) ? FROM_RIGHT : '';
  return DIGIT_FIRST.test(text) && !BARE_NUMBER.test(text) ? FROM_LEFT : '';
}

const wordsOf = (node: ReactNode): string =>
  Children.toArray(node)
    .map((part) => (isValidElement<{ children?: ReactNode }>(part) ? wordsOf(part.props.children) : part))
    .join('');

/** What has to stand before these words so that they keep their order; mostly nothing. */
export const orderMark = (words: ReactNode) => (isRTL ? markFor(wordsOf(words)) : '');
