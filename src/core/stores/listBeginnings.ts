import { create } from 'zustand';

/** How often something was made for a list, by the path of the operation that reads it. */
const useBeginnings = create<Record<string, number>>(() => ({}));

/**
 * Something new belongs to this list, so it begins anew: at the top of its first page, with no filter in the way.
 * Also when no answer came, since the person is about to see whether it is there.
 */
export const beginAnew = (listUrl: string) =>
  useBeginnings.setState((beginnings) => ({ [listUrl]: (beginnings[listUrl] ?? 0) + 1 }));

/** The `key` of what holds a list's filter, page and place. */
export const useListBeginning = (listUrl: string) => useBeginnings((beginnings) => beginnings[listUrl] ?? 0);
