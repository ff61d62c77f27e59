/*
 * Loads the deals of one account for a chosen period, page by page, and opens the details of a
 * pressed deal. The period sets the dates in the filter, the filter sets the query, and the list
 * draws its pages. A press goes through `showDetails`, which supplies the deal to the details
 * sheet.
 */
import { useCallback, useState } from 'react';
import { api, type MetaAccountDeal } from '@/api';
import { useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, OnLight, PagedHistoryList, Screen, useSheetFor } from '@/ui/kit';
import {
  DateFilter,
  HistoryListEmptyState,
  HistoryListSkeleton,
  type PeriodName,
  usePeriodDates,
} from '@/ui/sheets';
import { TradesHistoryDetailsBottomSheet } from './TradesHistoryDetailsBottomSheet';
import { TradesHistoryRow } from './TradesHistoryRow';

const timeOf = ({ params }: MetaAccountDeal) => params.closeTime;

/** The closed trades of an account, and the money that was moved to and from it. */
export function TradesHistoryScreen() {
  const { t } = useTranslation('funds');
  const { id: accountId, currency } = useParams('TradesHistory').unit;
  const [period, setPeriod] = useState<PeriodName>('this_month');
  // The filter is also the query key. Keys are compared by content, so a new object on every
  // render is no problem as long as its dates stay equal; other dates or another account start a
  // separate query.
  const filter = { ...usePeriodDates(period), accountId };
  const query = api.user.meta.account.deal.useGetRangeInfiniteQuery(filter, {
    query: { queryKey: [filter], staleTime: 0 },
  });

  const [details, selected, showDetails] = useSheetFor<MetaAccountDeal>();

  // Memoised so that the list receives the same function until the currency changes.
  const renderDeal = useCallback(
    (deal: MetaAccountDeal) => <TradesHistoryRow deal={deal} currency={currency} />,
    [currency],
  );

  return (
    <OnLight>
      <Screen title={t('trades_history')}>
        <PagedHistoryList
          query={query}
          waiting={<HistoryListSkeleton />}
          empty={<HistoryListEmptyState />}
          timeOf={timeOf}
          onItemPress={showDetails}
          renderItemInnerContent={renderDeal}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={
            <Box flexDirection="row" paddingTop="s12">
              <DateFilter value={period} onChange={setPeriod} />
            </Box>
          }
        />
        <TradesHistoryDetailsBottomSheet ref={details} operation={selected} currency={currency} />
      </Screen>
    </OnLight>
  );
}
