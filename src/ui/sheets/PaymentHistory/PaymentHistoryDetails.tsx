import Decimal from 'decimal.js';
import type { ReactNode, Ref } from 'react';
import type { FundsTransaction } from '@/api';
import { transformApiDate } from '@/core/dates/formatDate';
import { formatMoney } from '@/core/money/formatMoney';
import { getTransactionTypeString } from '@/core/units/transactions';
import type { FinancialUnit } from '@/core/units/units';
import { useTranslation } from '@/i18n';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { DashedLine } from '@/ui/kit/DashedLine';
import { Text } from '@/ui/kit/Text';
import { FullScreenBottomSheet } from '@/ui/sheets/FullScreenBottomSheet';
import { RV } from '@/ui/theme';
import { TransactionAmount } from './TransactionAmount';
import { TransactionDestination, TransactionSource } from './TransactionParty';
import { TransactionIcon, TransactionStatusIcon, TransactionStatusLabel } from './TransactionStatus';

interface PaymentHistoryDetailsProps {
  ref?: Ref<BottomSheetRef>;
  transaction?: FundsTransaction;
  unit?: FinancialUnit;
}

export function PaymentHistoryDetails({ ref, transaction, unit }: PaymentHistoryDetailsProps) {
  const { t } = useTranslation('funds');
  return (
    <FullScreenBottomSheet ref={ref} title={t('payment_history')}>
      {transaction && <PaymentHistoryDetailsContent transaction={transaction} unit={unit} />}
    </FullScreenBottomSheet>
  );
}

interface PaymentHistoryDetailsContentProps {
  transaction: FundsTransaction;
  unit?: FinancialUnit;
}

function PaymentHistoryDetailsContent({ transaction, unit }: PaymentHistoryDetailsContentProps) {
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
      <Row label={t('transaction.fee')}>{money(from.commission ?? 0, from.currency)}</Row>
      <Row label={t('transaction.total')}>
        {money(new Decimal(to.amount).minus(to.commission ?? 0), to.currency)}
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
