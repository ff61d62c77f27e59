import type { FlashListRef } from '@shopify/flash-list';
import type { InfiniteData } from '@tanstack/react-query';
import { type Ref, useCallback, useMemo } from 'react';
import type { FundsTransaction } from '@/api';
import type { PagedResult } from '@/core/http/types';
import type { FinancialUnit } from '@/core/units/unitKinds';
import { HistoryList, type HistoryListEntry, type HistoryListProps } from '@/ui/kit/HistoryList';
import { PaymentHistoryRow } from './PaymentHistoryRow';
import { toHistoryEntries } from './toHistoryEntries';

export type HistoryListSettings = Omit<
  HistoryListProps<FundsTransaction>,
  'ref' | 'data' | 'renderItemInnerContent' | 'onRefresh'
>;

interface PaymentHistoryListProps extends HistoryListSettings {
  ref?: Ref<FlashListRef<HistoryListEntry<FundsTransaction>>>;
  /** The pages that have arrived. */
  data?: InfiniteData<PagedResult<FundsTransaction>, number>;
  unit?: FinancialUnit;
  onItemSelect: (transaction: FundsTransaction) => void;
  onRefresh?: () => void;
}

export function PaymentHistoryList({ data, unit, onItemSelect, ...list }: PaymentHistoryListProps) {
  const entries = useMemo(
    () =>
      toHistoryEntries(
        data?.pages.flatMap(({ items }) => items) ?? [],
        ({ createdAt }) => createdAt,
        onItemSelect,
      ),
    [data, onItemSelect],
  );
  const renderRow = useCallback(
    (transaction: FundsTransaction) => <PaymentHistoryRow transaction={transaction} unit={unit} />,
    [unit],
  );
  return <HistoryList {...list} data={entries} renderItemInnerContent={renderRow} />;
}
