import { create } from 'zustand';
import { queryClient } from '@/core/http/queryClient';

/** Counts how often something was added to a list, by the URL of the operation that reads the list. */
const useResetCounts = create<Record<string, number>>(() => ({}));

/**
 * Resets a list to which something was added, so that it shows the top of its first page without a filter. This
 * function is also called when the request got no response, because the user is about to check whether the new entry
 * exists.
 *
 * The loaded rows are dropped. If the connection is lost, they could not be refetched, and would say that nothing has
 * happened.
 */
export function resetList(listUrl: string) {
  queryClient.resetQueries({ queryKey: [listUrl] });
  useResetCounts.setState((counts) => ({ [listUrl]: (counts[listUrl] ?? 0) + 1 }));
}

/** Returns the `key` for the component that holds a list's filter, page and scroll position. */
export const useListResetKey = (listUrl: string) => useResetCounts((counts) => counts[listUrl] ?? 0);
