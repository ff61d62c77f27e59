import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { api, type MetaDeal } from '@/api';
import type { MainStackParams } from '@/core/navigation/params';
import { toHistoryEntries } from '@/features/payments';
import { useTranslation } from '@/i18n';
import { DATE_VALUES } from '@/ui/constants';
import {
  type BottomSheetRef,
  Box,
  Container,
  HistoryList,
  LoadingFailed,
  NavigationBar,
  OnLight,
} from '@/ui/kit';
import { DateFilter, HistoryListEmptyState, HistoryListSkeleton } from '@/ui/sheets';
import { TradesHistoryDetailsBottomSheet } from './TradesHistoryDetailsBottomSheet';
import { TradesHistoryRow } from './TradesHistoryRow';

/** The closed trades of an account, and the money that was moved in and out of it. */
export function TradesHistoryScreen() {
  const { t } = useTranslation('funds');
  const { id: accountId, currency } =
    useRoute<RouteProp<MainStackParams, 'TradesHistoryScreen'>>().params.unit;
  const [period, setPeriod] = useState(() => periodOf(DATE_VALUES.this_month));
  const filter = { ...period, accountId };
  const { data, isPending, isError, refetch, hasNextPage, isFetching, fetchNextPage } =
    api.user.meta.account.deal.useGetRangeInfiniteQuery(filter, {
      query: { queryKey: [filter], staleTime: 0 },
    });

  const details = useRef<BottomSheetRef>(null);
  const [selected, setSelected] = useState<MetaDeal>();
  const showDetails = useCallback((deal: MetaDeal) => {
    setSelected(deal);
    details.current?.present();
  }, []);

  const entries = useMemo(
    () =>
      toHistoryEntries(
        data?.pages.flatMap(({ items }) => items) ?? [],
        ({ params }) => params.closeTime,
        showDetails,
      ),
    [data, showDetails],
  );
  const renderDeal = useCallback(
    (deal: MetaDeal) => <TradesHistoryRow deal={deal} currency={currency} />,
    [currency],
  );

  const filling = () => {
    if (isPending) return <HistoryListSkeleton />;
    if (isError) return <LoadingFailed onRetry={refetch} />;
    return <HistoryListEmptyState />;
  };

  return (
    <OnLight>
      <Container>
        <NavigationBar title={t('trades_history')} />
        <HistoryList
          data={entries}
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
          ListEmptyComponent={filling()}
          onEndReached={() => {
            if (hasNextPage && !isFetching) fetchNextPage();
          }}
        />
        <TradesHistoryDetailsBottomSheet ref={details} operation={selected} currency={currency} />
      </Container>
    </OnLight>
  );
}

/** As the backend takes it; a bound that is missing is now. */
function periodOf({ from, to }: { from?: { toISOString(): string }; to?: { toISOString(): string } }) {
  const now = new Date();
  return { from: (from ?? now).toISOString(), to: (to ?? now).toISOString() };
}
