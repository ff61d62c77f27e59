/*
 * Shows the available contests under a promo code card, with a choice between active and past
 * ones. One query delivers both lists; the filter selects a list, and the paging cuts the visible
 * part out of it. A page change, another filter and newly arrived data all go through the same
 * function, which sets the page and scrolls to the selector. During loading the content is dimmed
 * and ignores touches, except when the query is in error.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { type ContestLists, contestApi } from '@/api';
import { useTranslation } from '@/i18n';
import { Box, FilterSelect, Pagination, PullToRefresh, QueryView, Text, usePaging } from '@/ui/kit';
import { EmptyContests } from '../components';
import { AvailableContestsItem } from './AvailableContestsItem';
import { PromocodeCard } from './PromocodeCard';

type Filter = keyof ContestLists;

/**
 * The smallest size also decides whether the page bar appears: 10 contests fit on one page and
 * show none, while 25 with 10 per page give three pages.
 */
const PAGE_SIZES = [10, 20] as const;

/** The backend returns both lists as a whole, so the pages are cut here. */
export function AvailableContestsTab() {
  const { t } = useTranslation('contests');
  const query = contestApi.user.contest.useGetAllQuery();
  // An error stays as it is while the request is repeated.
  const isLoading = query.isFetching && !query.isError;
  const [filter, setFilter] = useState<Filter>('active');
  const { setPage, skip, take, bar } = usePaging(PAGE_SIZES);
  // Counts only the chosen list, and is 0 until the data arrives, so no page bar shows before
  // then.
  const count = query.data?.[filter]?.length ?? 0;

  const list = useRef<ScrollView>(null);
  const selectorTop = useRef(0);
  // Scrolls to the measured height of the promo code block, so that the new page starts right at
  // the selector instead of wherever the old page was left.
  const goTo = (wanted: number) => {
    setPage(wanted);
    list.current?.scrollTo({ y: selectorTop.current, animated: false });
  };

  // The first response must not scroll the list, because the promo code card would leave the screen before the user
  // has seen it.
  const held = useRef(query.data);
  // Runs after every render and compares the data by reference. Storing the new data at the end is
  // what stops a loop, since goTo changes state and can cause another render, which then finds
  // both values equal.
  useEffect(() => {
    if (held.current && held.current !== query.data) goTo(0);
    held.current = query.data;
  });

  return (
    <>
      <Box flex={1} opacity={isLoading ? 0.7 : 1} pointerEvents={isLoading ? 'none' : 'auto'}>
        <ScrollView
          ref={list}
          stickyHeaderIndices={[1]}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          refreshControl={
            <PullToRefresh refreshing={isLoading && query.isRefetching} onRefresh={query.refetch} />
          }
        >
          <Box
            paddingTop="s16"
            onLayout={({ nativeEvent }) => {
              // The promo code block is the first child of the scroll view, so its height is also
              // the offset of the selector below it. Measuring on layout keeps the offset right
              // when the block changes its height.
              selectorTop.current = nativeEvent.layout.height;
            }}
          >
            <PromocodeCard />
          </Box>
          <AvailableContestsSelector
            value={filter}
            onChange={(chosen) => {
              // Choosing the current filter again keeps the page and the scroll position. Another
              // filter goes back to the first page, because the old page may not exist in a
              // shorter list.
              if (chosen !== filter) goTo(0);
              setFilter(chosen);
            }}
          />
          <Box gap="s12" paddingBottom="s16">
            <QueryView
              query={query}
              isEmpty={() => count === 0}
              empty={<EmptyContests title={t('noContestsAvailable')} iconName="NoContests" />}
            >
              {(lists) =>
                lists[filter]
                  .slice(skip, skip + take)
                  .map((contest) => <AvailableContestsItem key={contest.id} contest={contest} />)
              }
            </QueryView>
          </Box>
        </ScrollView>
      </Box>
      {count > PAGE_SIZES[0] && (
        <Pagination
          marginTop="s8"
          marginBottom="s8"
          pages={Math.ceil(count / take)}
          {...bar}
          onChangePage={goTo}
        />
      )}
    </>
  );
}

/**
 * Must stay the second child of the scroll view, because stickyHeaderIndices pins the child at
 * index 1. Its background keeps the cards from showing through as they scroll beneath it.
 */
function AvailableContestsSelector({
  value,
  onChange,
}: {
  value: Filter;
  onChange: (value: Filter) => void;
}) {
  const { t } = useTranslation('contests');
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      paddingVertical="s12"
      backgroundColor="mainBackground"
    >
      <Text variant="primary22-700" accessibilityRole="header">
        {t('contests')}
      </Text>
      <FilterSelect
        options={['active', 'past']}
        value={value}
        labelOf={(filter) => t(`availableContestsTabs.${filter}`)}
        onChange={onChange}
      />
    </Box>
  );
}
