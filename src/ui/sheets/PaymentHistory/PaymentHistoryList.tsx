import type { FlashListRef } from '@shopify/flash-list';
import { type Ref, useCallback } from 'react';
import type { FundsTransaction } from '@/api';
import { transformApiDate } from '@/core/dates/formatDate';
import { getTransactionTypeString } from '@/core/units/transactions';
import type { FinancialUnit } from '@/core/units/units';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import type { HistoryListEntry, HistoryListProps } from '@/ui/kit/HistoryList';
import { type Paged, PagedHistoryList } from '@/ui/kit/QueryView';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';
import { TransactionAmount } from './TransactionAmount';
import { TransactionIcon, TransactionStatusIcon } from './TransactionStatus';

export type HistoryListSettings = Omit<
  HistoryListProps<FundsTransaction>,
  'ref' | 'data' | 'renderItemInnerContent' | 'onRefresh'
>;

interface PaymentHistoryListProps extends HistoryListSettings, Paged<FundsTransaction> {
  ref?: Ref<FlashListRef<HistoryListEntry<FundsTransaction>>>;
  unit?: FinancialUnit;
  onItemSelect: (transaction: FundsTransaction) => void;
  onRefresh?: () => void;
}

const timeOf = ({ createdAt }: FundsTransaction) => createdAt;

export function PaymentHistoryList({ unit, onItemSelect, ...list }: PaymentHistoryListProps) {
  const renderRow = useCallback(
    (transaction: FundsTransaction) => <PaymentHistoryRow transaction={transaction} unit={unit} />,
    [unit],
  );
  return (
    <PagedHistoryList
      {...list}
      timeOf={timeOf}
      onItemPress={onItemSelect}
      renderItemInnerContent={renderRow}
    />
  );
}

interface PaymentHistoryRowProps {
  transaction: FundsTransaction;
  unit?: FinancialUnit;
}

function PaymentHistoryRow({ transaction, unit }: PaymentHistoryRowProps) {
  const { t } = useTranslation('common');
  return (
    <Box flexDirection="row" alignItems="center" gap="s12">
      <Box padding="s10" borderRadius={50} backgroundColor="chipBackground">
        <TransactionIcon transaction={transaction} size={RV(20)} />
      </Box>
      <Box
        flex={1}
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="space-between"
        columnGap="s12"
      >
        <Box flexShrink={1} alignItems="flex-start" gap="s2">
          <Box flexDirection="row" alignItems="center" gap="s6">
            <Text variant="secondary17-500" textDecorationLine="underline" numberOfLines={1} flexShrink={1}>
              {getTransactionTypeString(transaction)}
            </Text>
            <TransactionStatusIcon transaction={transaction} />
          </Box>
          <Text variant="secondary14-400" color="lightGreyTextColor">
            {`${t('id')}: ${transaction.id}`}
          </Text>
        </Box>
        {/* Wraps to a new line when there is no room beside the type. */}
        <Box flexGrow={1} alignItems="flex-end" gap="s2">
          <TransactionAmount transaction={transaction} unit={unit} variant="secondary17-500" />
          <Text variant="secondary14-400">{transformApiDate(transaction.createdAt).format('HH:mm')}</Text>
        </Box>
      </Box>
    </Box>
  );
}
