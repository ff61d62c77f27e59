import { create } from 'zustand';
import { queryClient } from '@/core/http/queryClient';

/** Counts how often something was added to a list, by the URL of the operation that reads the list. */
const useResetCounts = create<Record<string, number>>(() => ({}));

/** Resets a list to which something was added, so that it shows the top of its first page without a filter. */
export const resetList = (listUrl: string) =>
  useResetCounts.setState((counts) => ({ [listUrl]: (counts[listUrl] ?? 0) + 1 }));

/**
 * Also drops the loaded rows, because it is unknown whether something was added, and the user is about to look. While the
 * connection is lost, the old rows would say that nothing has happened. The caller refetches the list.
 */
export function forgetList(listUrl: string) {
  for (const query of queryClient.getQueryCache().findAll({ queryKey: [listUrl] })) query.reset();
  resetList(listUrl);
}

/** Returns the `key` for the component that holds a list's filter, page and scroll position. */
export const useListResetKey = (listUrl: string) => useResetCounts((counts) => counts[listUrl] ?? 0);
