import { useIsFocused } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import type { InfiniteData } from '@tanstack/react-query';
import { type Ref, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { api, type DbTransTypeEnumOptions, type FundsTransaction } from '@/api';
import { isLongList } from '@/core/http/queryClient';
import type { PagedResult } from '@/core/http/types';
import { useListResetKey } from '@/core/stores/listResets';
import { type FinancialUnit, isAccount, isWallet } from '@/core/units/units';
import { paymentTypes } from '@/ui/constants/paymentTypes';
import { useSheetFor } from '@/ui/kit/BottomSheetCustom';
import type { HistoryListEntry } from '@/ui/kit/HistoryList';
import { type PeriodName, usePeriodDates } from '@/ui/sheets/DateFilter';
import { HistoryListEmptyState } from '@/ui/sheets/HistoryListEmptyState';
import { HistoryListSkeleton } from '@/ui/sheets/HistoryListSkeleton';
import { PaymentHistoryDetails } from './PaymentHistoryDetails';
import { PaymentHistoryHeader } from './PaymentHistoryHeader';
import { type HistoryListSettings, PaymentHistoryList } from './PaymentHistoryList';

interface PaymentHistoryProps extends HistoryListSettings {
  ref?: Ref<FlashListRef<HistoryListEntry<FundsTransaction>>>;
  /**
   * The account or wallet whose transactions are shown. Without it, the list contains all transactions of the user.
   */
  unit?: FinancialUnit;
  showHeading?: boolean;
  showFilters?: boolean;
  emptyListStyle?: StyleProp<ViewStyle>;
  /** Called on a pull to refresh, so that the parent can refetch what it shows beside the history. */
  onRefresh?: () => void;
}

/** The user's transactions, the newest first. */
export const PaymentHistory = (props: PaymentHistoryProps) => (
  <History key={useListResetKey(api.user.funds.trans.getRangeUrl)} {...props} />
);

const ASKING_MS = 15_000;

/** Whether the user may be waiting for a payment. */
const isAwaited = (data?: InfiniteData<PagedResult<FundsTransaction>>) =>
  !isLongList(data) &&
  !!data?.pages.some(({ items }) => items.some(({ state }) => state.status === 'inProgress'));

function History({
  unit,
  showHeading = true,
  showFilters = true,
  emptyListStyle,
  onRefresh,
  ListHeaderComponent,
  ...list
}: PaymentHistoryProps) {
  const [types, setTypes] = useState<DbTransTypeEnumOptions[]>(paymentTypes.all.value);
  const [period, setPeriod] = useState<PeriodName>('all_period');
  const dates = usePeriodDates(period);
  const filter = {
    types,
    metaAccountId: unit && isAccount(unit) ? unit.id : undefined,
    walletId: isWallet(unit) ? unit.id : undefined,
    ...(period !== 'all_period' && dates),
  };
  const isFocused = useIsFocused();
  const query = api.user.funds.trans.useGetRangeInfiniteQuery(filter, {
    query: {
      queryKey: [filter],
      staleTime: 0,
      refetchInterval: ({ state }) => isFocused && isAwaited(state.data) && ASKING_MS,
    },
  });

  const [details, selected, showDetails] = useSheetFor<FundsTransaction>();
  const latest = query.data?.pages.flatMap(({ items }) => items).find(({ id }) => id === selected?.id);

  return (
    <>
      <PaymentHistoryList
        {...list}
        query={query}
        waiting={<HistoryListSkeleton />}
        empty={<HistoryListEmptyState containerStyle={emptyListStyle} />}
        unit={unit}
        onItemSelect={showDetails}
        ListHeaderComponent={
          showHeading || showFilters ? (
            <PaymentHistoryHeader
              showHeading={showHeading}
              showFilters={showFilters}
              period={period}
              onChangePeriod={setPeriod}
              onSetPaymentTypes={setTypes}
            />
          ) : (
            ListHeaderComponent
          )
        }
        refreshing={false}
        onRefresh={() => {
          onRefresh?.();
          query.restart();
        }}
      />
      <PaymentHistoryDetails
        ref={details}
        // The payment may be booked while its details are open. Until then they stay as they are, also after a proof was
        // sent.
        transaction={latest?.state.status === 'completed' ? latest : selected}
        unit={unit}
      />
    </>
  );
}
