import type { Ref } from 'react';
import type { MetaDeal } from '@/api';
import { useTranslation } from '@/i18n';
import type { BottomSheetRef } from '@/ui/kit';
import { FullScreenBottomSheet } from '@/ui/sheets';
import { TradesHistoryDetailsContent } from './TradesHistoryDetailsContent';

interface TradesHistoryDetailsBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  operation?: MetaDeal;
  currency: string;
}

export function TradesHistoryDetailsBottomSheet({
  ref,
  operation,
  currency,
}: TradesHistoryDetailsBottomSheetProps) {
  const { t } = useTranslation('funds');
  return (
    <FullScreenBottomSheet ref={ref} title={t('trades_history')}>
      {operation ? <TradesHistoryDetailsContent operation={operation} currency={currency} /> : null}
    </FullScreenBottomSheet>
  );
}
