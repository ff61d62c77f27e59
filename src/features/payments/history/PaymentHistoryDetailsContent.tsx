import Decimal from 'decimal.js';
import type { ReactNode } from 'react';
import type { FundsTransaction } from '@/api';
import { formatMoney } from '@/core/money/formatMoney';
import { getTransactionTypeString } from '@/core/units/transactions';
import type { FinancialUnit } from '@/core/units/unitKinds';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { DashedLine } from '@/ui/kit/DashedLine';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';
import { TransactionAmount } from './transaction/TransactionAmount';
import { TransactionIcon } from './transaction/TransactionIcon';
import { TransactionDestination, TransactionSource } from './transaction/TransactionParty';
import { TransactionStatusIcon, TransactionStatusLabel } from './transaction/TransactionStatus';
import { transformApiDate } from './transformApiDate';

interface PaymentHistoryDetailsContentProps {
  transaction: FundsTransaction;
  unit?: FinancialUnit;
}

export function PaymentHistoryDetailsContent({ transaction, unit }: PaymentHistoryDetailsContentProps) {
  // The second namespace has the "ID" that some of the texts name.
  const { t } = useTranslation(['funds', 'common']);
  const { id, createdAt, from, to } = transaction;
  const money = (amount: Decimal.Value, currency: string) => formatMoney(Number(amount), { currency });

  return (
    <Box gap="s20" paddingTop="s20">
      <Box alignItems="center" gap="s16">
        <Box padding="s15" borderRadius={50} backgroundColor="card">
          <TransactionIcon transaction={transaction} size={RV(27)} />
        </Box>
        <TransactionAmount transaction={transaction} unit={unit} variant="primary27-500" />
      </Box>
      <DashedLine />
      <Text variant="primary20-600">{t('details')}</Text>
      <DashedLine />
      <Row label={t('transaction.payment_id')}>{String(id)}</Row>
      <Row label={t('common:type')}>{getTransactionTypeString(transaction)}</Row>
      <Row label={t('common:dateStr')}>{transformApiDate(createdAt).format('DD.MM.YYYY, HH:mm')}</Row>
      <Row label={t('source')}>
        <TransactionSource transaction={transaction} unit={unit} />
      </Row>
      {!unit && !to.ctManagerId && (
        <Row label={t('destination')}>
          <TransactionDestination transaction={transaction} />
        </Row>
      )}
      {to.ctManagerName ? <Row label={t('transaction.strategy')}>{to.ctManagerName}</Row> : null}
      <Row label={t('common:amount')}>{money(from.amount, from.currency)}</Row>
      <Row label={t('transaction.fee')}>{money(from.commission, from.currency)}</Row>
      <Row label={t('transaction.total')}>
        {money(new Decimal(to.amount).minus(to.commission), to.currency)}
      </Row>
      <Row label={t('common:status')}>
        <Box flexDirection="row" alignItems="center" gap="s6">
          <TransactionStatusLabel transaction={transaction} />
          <TransactionStatusIcon transaction={transaction} />
        </Box>
      </Row>
    </Box>
  );
}

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <Box flexDirection="row" justifyContent="space-between" gap="s12">
    <Text variant="secondary17-500" color="grayTitles">
      {label}
    </Text>
    <Box flexShrink={1}>
      {typeof children === 'string' ? (
        <Text variant="secondary17-500" textAlign="right">
          {children}
        </Text>
      ) : (
        children
      )}
    </Box>
  </Box>
);
