import type { FlashListRef } from '@shopify/flash-list';
import { type Ref, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { api, type DbTransTypeEnumOptions, type FundsTransaction } from '@/api';
import { useListPolling } from '@/core/hooks/usePollingWhenFocused';
import { useListResetKey } from '@/core/stores/listResets';
import { type FinancialUnit, isAccount, isWallet } from '@/core/units/units';
import { paymentTypes } from '@/ui/constants/paymentTypes';
import { useSheetFor } from '@/ui/kit/BottomSheetCustom';
import type { HistoryListEntry } from '@/ui/kit/HistoryList';
import { OutdatedNotice } from '@/ui/kit/LoadingFailed';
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
  const query = api.user.funds.trans.useGetRangeInfiniteQuery(filter, {
    query: { queryKey: [filter], ...useListPolling() },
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
          <>
            {ListHeaderComponent}
            {showHeading || showFilters ? (
              <PaymentHistoryHeader
                showHeading={showHeading}
                showFilters={showFilters}
                period={period}
                onChangePeriod={setPeriod}
                onSetPaymentTypes={setTypes}
              />
            ) : null}
            <OutdatedNotice paths={[api.user.funds.trans.getRangeUrl]} />
          </>
        }
        refreshing={false}
        onRefresh={() => {
          onRefresh?.();
          query.restart();
        }}
      />
      <PaymentHistoryDetails ref={details} transaction={selected} latest={latest} unit={unit} />
    </>
  );
}
