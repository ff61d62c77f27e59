import { RANGES } from './unicodeRanges';

const CATEGORIES = Object.entries(RANGES).map(([name, steps]) => {
  let edge = 0;
  const edges = (steps.match(/\w+/g) ?? []).map((step) => {
    edge += Number.parseInt(step, 36);
    return edge;
  });
  return { name, edges };
});

/** A code point lies within a range if the number of edges up to it is odd. */
function isWithin(edges: number[], codePoint: number) {
  let [passed, ahead] = [0, edges.length];
  while (passed < ahead) {
    const middle = (passed + ahead) >> 1;
    if ((edges[middle] ?? 0) <= codePoint) passed = middle + 1;
    else ahead = middle;
  }
  return passed % 2 === 1;
}

/** Replaces each letter with L, each mark with M and each number with N. All other characters stay. */
const shapeOf = (text: string) =>
  Array.from(text, (character) => {
    const codePoint = character.codePointAt(0) ?? 0;
    return CATEGORIES.find(({ edges }) => isWithin(edges, codePoint))?.name ?? character;
  }).join('');

export interface Pattern {
  test(text: string): boolean;
}

const pattern = (shape: RegExp): Pattern => ({ test: (text) => shape.test(shapeOf(text)) });

export const HAS_LETTER_PATTERN = pattern(/L/);
export const HAS_LETTER_OR_NUMBER_PATTERN = pattern(/[LN]/);

export const PERSON_NAME_ALLOWED_PATTERN = pattern(/^[LM '-]*$/);
export const PERSON_NAME_FORMAT_PATTERN = pattern(/^[LM]+([ '-][LM]+)*$/);

export const ADDRESS_ALLOWED_PATTERN = pattern(/^[LMN #'(),./\n-]*$/);
export const ADDRESS_FORMAT_PATTERN = pattern(/^[LMN #'(),./-]+(\n[LMN #'(),./-]+)*$/);
export const ADDRESS_LINE_ALLOWED_PATTERN = ADDRESS_ALLOWED_PATTERN;
export const ADDRESS_LINE_FORMAT_PATTERN = ADDRESS_FORMAT_PATTERN;

export const POSTAL_CODE_ALLOWED_PATTERN = pattern(/^[LN -]*$/);
export const POSTAL_CODE_FORMAT_PATTERN = pattern(/^[LN]+([ -][LN]+)*$/);
