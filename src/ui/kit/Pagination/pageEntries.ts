export const ELLIPSIS = '...';

type PageEntry = number | typeof ELLIPSIS;

/** From this page on, three page numbers in a row are too wide. */
const LONG_NUMBERS = 9999;

/** The entries of the pagination. Their page numbers are counted from 1, `current` is counted from 0. */
export function pageEntries(pages: number, current: number): PageEntry[] {
  if (pages <= 3) return Array.from({ length: pages }, (_, page) => page + 1);
  return [1, ...between(pages, current), pages];
}

function between(pages: number, current: number): PageEntry[] {
  if (current <= 2) return [2, 3, ELLIPSIS];
  if (current < LONG_NUMBERS && current >= pages - 3) return [ELLIPSIS, pages - 2, pages - 1];
  if (current >= LONG_NUMBERS && current >= pages - 2) return [ELLIPSIS, pages - 1];
  return [ELLIPSIS, current + 1, ELLIPSIS];
}
