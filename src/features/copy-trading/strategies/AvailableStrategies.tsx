import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { api, type CtRatingFilter } from '@/api';
import { useDebounce } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, List, Pagination, QueryView, SearchInput, Text, useExistingPage } from '@/ui/kit';
import { CURVE_WIDTH } from '../charts/AvailableStrategyChart';
import { NoData } from '../components/emptyStates';
import { FILTER_DEBOUNCE_MS } from '../terms';
import { AvailableStrategyItem, GROWTH_WIDTH } from './AvailableStrategyItem';
import { StrategySortingBottomSheet } from './StrategySortingBottomSheet';

const PAGE_SIZES = [20, 50, 100] as const;

const FIRST_FILTER: CtRatingFilter = {
  conditions: { name: '' },
  orderBy: 'cache.numberOfActiveInvestors',
  direction: 'desc',
};

/** A changed filter is sent after `FILTER_DEBOUNCE_MS`. Turning to another page sends the current filter at once. */
function useRating() {
  const [filter, setFilter] = useState(FIRST_FILTER);
  const [sent, setSent] = useState(FIRST_FILTER);
  const [page, setPage] = useState(0);
  const [take, setTake] = useState<number>(PAGE_SIZES[0]);
  const sendSoon = useDebounce(setSent, FILTER_DEBOUNCE_MS);

  const request = { ...sent, conditions: { name: sent.conditions.name.trim() } };
  const query = api.user.ct.rating.useGetRangeQuery(page * take, take, request, {
    query: { queryKey: [page, take, request], staleTime: 0, placeholderData: keepPreviousData },
  });
  useExistingPage({ page, take, setPage }, query);
  const turnTo = (page: number, withFilter = filter) => {
    setSent(withFilter);
    setPage(page);
  };
  const changeFilter = (change: Partial<CtRatingFilter>) => {
    const changed = { ...filter, ...change };
    setFilter(changed);
    sendSoon(changed);
    if (change.conditions && page > 0) turnTo(0, changed);
  };
  const pages = query.data ? Math.ceil(query.data.count / take) : page + 1;
  return { query, filter, changeFilter, page, pages, turnTo, setTake };
}

/** The strategies that the user can follow. */
export function AvailableStrategies() {
  const { t } = useTranslation('copyTrading');
  const { query, filter, changeFilter, page, pages, turnTo, setTake } = useRating();
  const { isError, error, refetch } = query;
  // The rows of another page or filter are not shown, but those of the same one stay during a refetch.
  const data = query.isPlaceholderData ? undefined : query.data;

  return (
    <Box flex={1}>
      <List
        data={data?.items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <AvailableStrategyItem item={item} />}
        ListHeaderComponent={
          <Box paddingHorizontal="s16" paddingTop="s16" paddingBottom="s4" gap="s16">
            <Box flexDirection="row" alignItems="center" gap="s12">
              <SearchInput
                flex={1}
                placeholder={t('common:search')}
                value={filter.conditions.name}
                onSearch={(name) => changeFilter({ conditions: { name } })}
              />
              <StrategySortingBottomSheet filter={filter} onChange={changeFilter} />
            </Box>
            <Box flexDirection="row" gap="s8">
              <Text variant="secondary13-400" flex={1}>
                {t('strategy')}
              </Text>
              <Text variant="secondary13-400" minWidth={GROWTH_WIDTH} textAlign="center">
                {t('strategyDetails.sorting.growth')}
              </Text>
              <Text variant="secondary13-400" width={CURVE_WIDTH} textAlign="center">
                {t('chart')}
              </Text>
            </Box>
          </Box>
        }
        ListEmptyComponent={
          <QueryView query={{ data, isError, error, refetch }}>
            {() => <NoData text={t('available_strategies.no_strategies')} />}
          </QueryView>
        }
        maintainVisibleContentPosition={{ disabled: true }}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      />
      <Pagination
        marginTop="0"
        paddingHorizontal="s16"
        paddingVertical="s8"
        currentPage={page}
        pages={pages}
        takeValues={PAGE_SIZES}
        onChangePage={(page) => turnTo(page)}
        onChangeTake={setTake}
      />
    </Box>
  );
}
