import type { FlashListProps } from '@shopify/flash-list';
import type { UseQueryResult } from '@tanstack/react-query';
import { type ReactElement, type ReactNode, useState } from 'react';
import type { PagedResult } from '@/core/http/types';
import {
  Box,
  type BoxProps,
  EmptyState,
  FetchingOverlay,
  Icon,
  type IconName,
  List,
  Pagination,
  type Paging,
  PullToRefresh,
  QueryView,
  useExistingPage,
} from '@/ui/kit';
import { UNITS } from '@/ui/theme';

export type PageQuery<Item> = UseQueryResult<PagedResult<Item>, unknown>;

interface PageControlProps extends BoxProps {
  paging: Paging;
  query: PageQuery<unknown>;
}

/**
 * The page control of a list that the service splits into pages. It stays visible while a larger page size is
 * selected, so that the user can change it back.
 */
export function PageControl({ paging, query, ...box }: PageControlProps) {
  const { take, bar } = paging;
  // Keeps the last count while a page loads and after a failed request. Otherwise the control would disappear, and
  // the user could not return to another page.
  const [count, setCount] = useState(0);
  if (query.data && (query.data.count ?? 0) !== count) setCount(query.data.count ?? 0);
  const pages = Math.max(1, Math.ceil(count / take));

  useExistingPage(paging, query);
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

export function RecyclingListWithPagination<Item>({
  paging,
  query,
  empty,
  ...list
}: RecyclingListProps<Item>) {
  // An error stays as it is while the request is repeated.
  const isRefreshing = query.isRefetching && !query.isError;
  return (
    <>
      <Box flex={1}>
        <List
          // Remounts the list for each page, so that it starts at the top.
          key={`${paging.skip} ${paging.take}`}
          {...list}
          data={query.data?.items}
          showsVerticalScrollIndicator={false}
          maintainVisibleContentPosition={{ disabled: true }}
          contentContainerStyle={{ flexGrow: 1, paddingVertical: UNITS.s16 }}
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<QueryView query={query}>{() => empty}</QueryView>}
          refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={query.refetch} />}
        />
        <FetchingOverlay isVisible={isRefreshing} />
      </Box>
      <PageControl paging={paging} query={query} marginBottom="s8" />
    </>
  );
}
