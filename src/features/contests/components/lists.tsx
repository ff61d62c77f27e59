import { FlashList, type FlashListProps } from '@shopify/flash-list';
import type { UseQueryResult } from '@tanstack/react-query';
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { RefreshControl } from 'react-native';
import type { PagedResult } from '@/core/http/types';
import {
  Box,
  type BoxProps,
  EmptyState,
  FetchingOverlay,
  Icon,
  type IconName,
  Pagination,
  type Paging,
  QueryView,
} from '@/ui/kit';
import { UNITS } from '@/ui/theme';

export type PageQuery<Item> = UseQueryResult<PagedResult<Item>, unknown>;

interface PageControlProps extends BoxProps {
  paging: Paging;
  query: PageQuery<unknown>;
}

/** Turns the pages of a list that the service cuts. Who has chosen a larger size keeps it, to choose again. */
export function PageControl({ paging, query, ...box }: PageControlProps) {
  const { page, setPage, take, bar } = paging;
  // The last count stays while a page loads and when it fails: there must be a way back.
  const [count, setCount] = useState(0);
  if (query.data && (query.data.count ?? 0) !== count) setCount(query.data.count ?? 0);
  const pages = Math.max(1, Math.ceil(count / take));

  const isPastTheEnd = query.isSuccess && !query.isFetching && page >= pages;
  useEffect(() => {
    if (isPastTheEnd) setPage(pages - 1);
  }, [isPastTheEnd, pages, setPage]);

  if (pages === 1 && take === bar.takeValues[0]) return null;
  return <Pagination marginTop="s8" {...box} pages={pages} {...bar} />;
}

interface EmptyContestsProps {
  title: string;
  iconName: IconName;
  children?: ReactNode;
}

export const EmptyContests = ({ title, iconName, children }: EmptyContestsProps) => (
  <EmptyState flexGrow={1} gap="s16" picture={<Icon name={iconName} />} text={title}>
    {children}
  </EmptyState>
);

interface RecyclingListProps<Item>
  extends Pick<FlashListProps<Item>, 'renderItem' | 'keyExtractor' | 'ListHeaderComponent'> {
  paging: Paging;
  query: PageQuery<Item>;
  empty: ReactElement;
}

const Gap = () => <Box height={UNITS.s16} />;

/** Cards that fill a tab, one page of them at a time. */
export function RecyclingListWithPagination<Item>({
  paging,
  query,
  empty,
  ...list
}: RecyclingListProps<Item>) {
  return (
    <>
      <Box flex={1}>
        <FlashList
          // Each page starts at its top.
          key={`${paging.skip} ${paging.take}`}
          {...list}
          data={query.data?.items}
          showsVerticalScrollIndicator={false}
          maintainVisibleContentPosition={{ disabled: true }}
          contentContainerStyle={{ flexGrow: 1, paddingVertical: UNITS.s16 }}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<QueryView query={query}>{() => empty}</QueryView>}
          refreshControl={<RefreshControl refreshing={query.isRefetching} onRefresh={query.refetch} />}
        />
        <FetchingOverlay isVisible={query.isRefetching} />
      </Box>
      <PageControl paging={paging} query={query} marginBottom="s8" />
    </>
  );
}
