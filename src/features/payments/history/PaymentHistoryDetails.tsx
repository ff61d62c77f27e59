import type { Ref } from 'react';
import type { FundsTransaction } from '@/api';
import type { FinancialUnit } from '@/core/units/unitKinds';
import { useTranslation } from '@/i18n';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { FullScreenBottomSheet } from '@/ui/sheets/FullScreenBottomSheet';
import { PaymentHistoryDetailsContent } from './PaymentHistoryDetailsContent';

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
