import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { type ReactNode, useMemo } from 'react';
import type { UtcTime } from '@/api';
import type { PagesQuery } from '@/core/http/useInfiniteQueryApi';
import { HistoryList, type HistoryListProps, toHistoryEntries } from '../HistoryList';
import { LoadingFailed } from '../LoadingFailed';
import { QueryView, Waiting } from './QueryView';

/** The query of a list that comes page by page. */
export type Pages<Item> = PagesQuery<{ items: Item[] }>;

export interface Paged<Item> {
  query: Pages<Item>;
  /** Until the first page is there; a spinner unless given. */
  waiting?: ReactNode;
  empty: ReactNode;
}

/** The rows that have arrived, and the props with which any list waits, fails and asks for more. */
function usePagedList<Item>({ query, waiting, empty }: Paged<Item>) {
  const { data, hasNextPage, isFetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage } = query;
  const items = useMemo(() => data?.pages.flatMap((page) => page.items) ?? [], [data]);
  // Joins a refresh that is under way, and goes on from the pages that it brings.
  const loadMore = async () => {
    if (isFetching && !isFetchingNextPage) await query.refetch({ cancelRefetch: false });
    await fetchNextPage({ cancelRefetch: false });
  };

  const footer = () => {
    if (isFetchNextPageError) return <LoadingFailed onRetry={loadMore} />;
    return isFetchingNextPage ? <Waiting /> : null;
  };
  return {
    items,
    list: {
      ListEmptyComponent: (
        <QueryView query={query} waiting={waiting}>
          {() => empty}
        </QueryView>
      ),
      ListFooterComponent: footer(),
      onEndReached: () => {
        if (hasNextPage && !isFetchNextPageError) loadMore();
      },
    },
  };
}

export function PagedList<Item>({
  query,
  waiting,
  empty,
  ...settings
}: Paged<Item> & Omit<FlashListProps<Item>, 'data'>) {
  const { items, list } = usePagedList({ query, waiting, empty });
  return (
    <FlashList
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.5}
      // A new row at the top is to be seen, not scrolled past.
      maintainVisibleContentPosition={{ disabled: true }}
      {...list}
      {...settings}
      data={items}
    />
  );
}

interface PagedHistoryListProps<Item> extends Paged<Item>, Omit<HistoryListProps<Item>, 'data'> {
  timeOf: (item: Item) => UtcTime;
  onItemPress?: (item: Item) => void;
}

/** A paged list under the headers of its days. */
export function PagedHistoryList<Item>({
  query,
  waiting,
  empty,
  timeOf,
  onItemPress,
  ...settings
}: PagedHistoryListProps<Item>) {
  const { items, list } = usePagedList({ query, waiting, empty });
  const entries = useMemo(() => toHistoryEntries(items, timeOf, onItemPress), [items, timeOf, onItemPress]);
  return <HistoryList {...list} {...settings} data={entries} />;
}
