import { FlashList, type FlashListProps } from '@shopify/flash-list';
import type { UseQueryResult } from '@tanstack/react-query';
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { RefreshControl } from 'react-native';
import type { PagedResult } from '@/core/http/types';
import {
  Box,
  type BoxProps,
  FetchingOverlay,
  Icon,
  type IconName,
  Pagination,
  QueryView,
  Text,
} from '@/ui/kit';
import { UNITS } from '@/ui/theme';

type Sizes = readonly [number, ...number[]];
type PageQuery<Item> = UseQueryResult<PagedResult<Item>, unknown>;

/** The page of a list that is to be shown. With one size, there is none to choose. */
export function usePaging(takeValues: Sizes = [10, 20, 30]) {
  const [page, setPage] = useState(0);
  const [take, setTake] = useState(takeValues[0]);
  return { takeValues, page, setPage, take, setTake, skip: page * take };
}

type Paging = ReturnType<typeof usePaging>;

interface PageControlProps extends BoxProps {
  paging: Paging;
  query: PageQuery<unknown>;
}

/** Turns the pages of a list that the service cuts. Who has chosen a larger size keeps it, to choose again. */
export function PageControl({ paging, query, ...box }: PageControlProps) {
  const { takeValues, page, setPage, take, setTake } = paging;
  // The last count stays while a page loads and when it fails: there must be a way back.
  const [count, setCount] = useState(0);
  if (query.data && (query.data.count ?? 0) !== count) setCount(query.data.count ?? 0);
  const pages = Math.max(1, Math.ceil(count / take));

  const isPastTheEnd = query.isSuccess && !query.isFetching && page >= pages;
  useEffect(() => {
    if (isPastTheEnd) setPage(pages - 1);
  }, [isPastTheEnd, pages, setPage]);

  if (pages === 1 && take === takeValues[0]) return null;
  return (
    <Pagination
      marginTop="s8"
      {...box}
      pages={pages}
      currentPage={page}
      takeValues={takeValues}
      take={take}
      onChangePage={setPage}
      onChangeTake={takeValues.length > 1 ? setTake : undefined}
    />
  );
}

interface EmptyContestsProps {
  title: string;
  iconName: IconName;
  children?: ReactNode;
}

export const EmptyContests = ({ title, iconName, children }: EmptyContestsProps) => (
  <Box flexGrow={1} alignItems="center" justifyContent="center" gap="s16" paddingVertical="s32">
    <Icon name={iconName} />
    <Text variant="secondary16-400" color="textSubtitle" textAlign="center">
      {title}
    </Text>
    {children}
  </Box>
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
