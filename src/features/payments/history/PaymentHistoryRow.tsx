import type { FundsTransaction } from '@/api';
import { getTransactionTypeString } from '@/core/units/transactions';
import type { FinancialUnit } from '@/core/units/unitKinds';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';
import { TransactionAmount } from './transaction/TransactionAmount';
import { TransactionIcon } from './transaction/TransactionIcon';
import { TransactionStatusIcon } from './transaction/TransactionStatus';
import { transformApiDate } from './transformApiDate';

interface PaymentHistoryRowProps {
  transaction: FundsTransaction;
  unit?: FinancialUnit;
}

export function PaymentHistoryRow({ transaction, unit }: PaymentHistoryRowProps) {
  const { t } = useTranslation('common');
  return (
    <Box flexDirection="row" alignItems="center" gap="s12">
      <Box padding="s10" borderRadius={50} backgroundColor="chipBackground">
        <TransactionIcon transaction={transaction} size={RV(20)} />
      </Box>
      <Box flex={1} alignItems="flex-start" gap="s2">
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
      <Box alignItems="flex-end" gap="s2">
        <TransactionAmount transaction={transaction} unit={unit} variant="secondary17-500" />
        <Text variant="secondary14-400">{transformApiDate(transaction.createdAt).format('HH:mm')}</Text>
      </Box>
    </Box>
  );
}
