import type { InfiniteData } from '@tanstack/react-query';
import type { UtcTime } from '@/api';
import { type Answered, isOld, queryClient } from '@/core/http/queryClient';
import type { PagedResult } from '@/core/http/types';
import { dateKit, formatDate, groupByDay } from '@/core/utils';

/**
 * Options for the query of an inbox, which is loaded whenever it is opened. Reading a mail invalidates all queries
 * of the operation that returns the list. Only old data is refetched then, because the next page would have to wait for
 * all loaded ones.
 */
export const inboxOptions = (...filter: unknown[]) => ({
  queryKey: ['inbox', ...filter],
  gcTime: 0,
  staleTime: (query: Answered) => (isOld(query) ? 0 : 'static'),
});

/** Changes a loaded message, or removes it if `change` is missing, in every list that `listUrl` has returned. */
export function changeMessage(listUrl: string, id: number, change?: object) {
  for (const query of queryClient.getQueryCache().findAll({ queryKey: [listUrl, 'inbox'] })) {
    const data = query.state.data as InfiniteData<PagedResult<{ id: number }>> | undefined;
    if (!data?.pages.some(({ items }) => items.some((item) => item.id === id))) continue;
    const pages = data.pages.map((page) => ({
      ...page,
      count: change ? page.count : page.count - 1,
      items: page.items.flatMap((item) => (item.id !== id ? item : change ? { ...item, ...change } : [])),
    }));
    // Without any row, the list would look empty although the backend may have more messages.
    if (pages.every(({ items }) => items.length === 0)) query.reset();
    else query.setState({ data: { ...data, pages } });
  }
}

/** Groups the messages by day, the newest first. */
export function toSections<Item>(items: readonly Item[], timeOf: (item: Item) => UtcTime) {
  const newestFirst = [...items].sort((one, other) => dateKit(timeOf(other)).diff(timeOf(one)));
  return groupByDay(newestFirst, (item) => formatDate(timeOf(item), 'DD MMMM YYYY'));
}
