import type { FlashListProps } from '@shopify/flash-list';
import { type ReactNode, useMemo } from 'react';
import type { UtcTime } from '@/api';
import type { PagesQuery } from '@/core/http/useInfiniteQueryApi';
import { HistoryList, type HistoryListProps, toHistoryEntries } from '../HistoryList';
import { List } from '../List';
import { LoadingFailed } from '../LoadingFailed';
import { QueryView, Spinner } from './QueryView';

/** The query of a list that is loaded page by page. */
export type Pages<Item> = PagesQuery<{ items: Item[] }>;

export interface Paged<Item> {
  query: Pages<Item>;
  /** Rendered until the first page has loaded. Default: a spinner. */
  waiting?: ReactNode;
  empty: ReactNode;
}

/** Returns the loaded rows, and the props for a list's loading, empty and error states and for loading more pages. */
export function usePagedList<Item extends { id: number }>({ query, waiting, empty }: Paged<Item>) {
  const { data, error, hasNextPage, isFetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage } =
    query;
  // A new record shifts the backend's pages, so the next page may repeat a row that is already loaded.
  const items = useMemo(() => {
    const rows = data?.pages.flatMap((page) => page.items) ?? [];
    return [...new Map(rows.map((row) => [row.id, row])).values()];
  }, [data]);
  // Waits for a refresh that is in progress, and then continues after its last page.
  const loadMore = async () => {
    if (isFetching && !isFetchingNextPage) await query.refetch({ cancelRefetch: false });
    await fetchNextPage({ cancelRefetch: false });
  };

  const footer = () => {
    if (isFetchNextPageError) return <LoadingFailed error={error} onRetry={loadMore} />;
    // The next page also waits for a refetch, which loads all pages again.
    return hasNextPage && isFetching ? <Spinner /> : null;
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

export function PagedList<Item extends { id: number }>({
  query,
  waiting,
  empty,
  ...settings
}: Paged<Item> & Omit<FlashListProps<Item>, 'data'>) {
  const { items, list } = usePagedList({ query, waiting, empty });
  return (
    <List
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={0.5}
      // By default, the list keeps its position when a row is added at the top, which would hide the new row.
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

/** A paged list with a header for each day. */
export function PagedHistoryList<Item extends { id: number }>({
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
