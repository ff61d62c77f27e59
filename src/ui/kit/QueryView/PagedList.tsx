import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { type ReactNode, useMemo } from 'react';
import type { UtcTime } from '@/api';
import type { PagesQuery } from '@/core/http/useInfiniteQueryApi';
import { HistoryList, type HistoryListProps, toHistoryEntries } from '../HistoryList';
import { LoadingFailed } from '../LoadingFailed';
import { QueryView, Waiting } from './QueryView';

/** The query of a list that is loaded page by page. */
export type Pages<Item> = PagesQuery<{ items: Item[] }>;

export interface Paged<Item> {
  query: Pages<Item>;
  /** Rendered until the first page has loaded. Default: a spinner. */
  waiting?: ReactNode;
  empty: ReactNode;
}

/** Returns the loaded rows, and the props for a list's loading, empty and error states and for loading more pages. */
export function usePagedList<Item>({ query, waiting, empty }: Paged<Item>) {
  const { data, error, hasNextPage, isFetching, isFetchingNextPage, isFetchNextPageError, fetchNextPage } =
    query;
  const items = useMemo(() => data?.pages.flatMap((page) => page.items) ?? [], [data]);
  // Waits for a refresh that is in progress, and then continues after its last page.
  const loadMore = async () => {
    if (isFetching && !isFetchingNextPage) await query.refetch({ cancelRefetch: false });
    await fetchNextPage({ cancelRefetch: false });
  };

  const footer = () => {
    if (isFetchNextPageError) return <LoadingFailed error={error} onRetry={loadMore} />;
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
