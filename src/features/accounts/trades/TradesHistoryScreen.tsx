import { useCallback, useState } from 'react';
import { api, type MetaAccountDeal } from '@/api';
import { useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { DATE_VALUES } from '@/ui/constants';
import { Box, OnLight, PagedHistoryList, Screen, useSheetFor } from '@/ui/kit';
import { DateFilter, HistoryListEmptyState, HistoryListSkeleton } from '@/ui/sheets';
import { TradesHistoryDetailsBottomSheet } from './TradesHistoryDetailsBottomSheet';
import { TradesHistoryRow } from './TradesHistoryRow';

const timeOf = ({ params }: MetaAccountDeal) => params.closeTime;

/** The closed trades of an account, and the money that was moved to and from it. */
export function TradesHistoryScreen() {
  const { t } = useTranslation('funds');
  const { id: accountId, currency } = useParams('TradesHistory').unit;
  const [period, setPeriod] = useState(() => periodOf(DATE_VALUES.this_month));
  const filter = { ...period, accountId };
  const query = api.user.meta.account.deal.useGetRangeInfiniteQuery(filter, {
    query: { queryKey: [filter], staleTime: 0 },
  });

  const [details, selected, showDetails] = useSheetFor<MetaAccountDeal>();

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
              <DateFilter
                defaultValue="this_month"
                onSelectDateRange={({ from, to }) => setPeriod(periodOf({ from, to }))}
              />
            </Box>
          }
        />
        <TradesHistoryDetailsBottomSheet ref={details} operation={selected} currency={currency} />
      </Screen>
    </OnLight>
  );
}

/** Returns the period in the backend's format. A missing bound defaults to the current time. */
function periodOf({ from, to }: { from?: { toISOString(): string }; to?: { toISOString(): string } }) {
  const now = new Date();
  return { from: (from ?? now).toISOString(), to: (to ?? now).toISOString() };
}
