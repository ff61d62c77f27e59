import type { FlashListProps } from '@shopify/flash-list';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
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
  const { data, error, isError, isFetchNextPageError, isFetching, hasNextPage, fetchNextPage, refetch } =
    query;
  // A new record shifts the backend's pages, so the next page may repeat a row that is already loaded.
  const items = useMemo(() => {
    const rows = data?.pages.flatMap((page) => page.items) ?? [];
    return [...new Map(rows.map((row) => [row.id, row])).values()];
  }, [data]);

  const pageCount = data?.pages.length;
  const [lastPageCount, setLastPageCount] = useState(pageCount);
  /** Whether the user has reached the end of the loaded pages. */
  const [isAtEnd, setIsAtEnd] = useState(false);
  if (pageCount !== lastPageCount) {
    setLastPageCount(pageCount);
    setIsAtEnd(false);
  }
  const isAwaitingPage = hasNextPage && isAtEnd;
  // Not in `onEndReached`, because a refetch may be in progress then, or may replace the request for the next page.
  const isPageDue = isAwaitingPage && !isFetching && !isError;
  useEffect(() => {
    if (isPageDue) fetchNextPage({ cancelRefetch: false });
  }, [isPageDue, fetchNextPage]);
  /** If a refetch has failed, the loaded pages come first. Otherwise nothing would tell that they are outdated. */
  const retry = () => (isFetchNextPageError ? fetchNextPage : refetch)({ cancelRefetch: false });

  const footer = () => {
    if (!isAwaitingPage) return null;
    return isError ? <LoadingFailed error={error} onRetry={retry} /> : <Spinner />;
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
        setIsAtEnd(true);
        if (!isAtEnd && isError && hasNextPage) retry();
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
