import type { DbTransTypeEnumOptions } from '@/api';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Text } from '@/ui/kit/Text';
import { DateFilter, type DateRangeSelection } from '@/ui/sheets/DateFilter';
import { PaymentTypeFilterButton } from './PaymentTypeFilterButton';

interface PaymentHistoryHeaderProps {
  showHeading: boolean;
  showFilters: boolean;
  onSetDateFilter: (range: DateRangeSelection) => void;
  onSetPaymentTypes: (types: DbTransTypeEnumOptions[]) => void;
}

export function PaymentHistoryHeader({
  showHeading,
  showFilters,
  onSetDateFilter,
  onSetPaymentTypes,
}: PaymentHistoryHeaderProps) {
  const { t } = useTranslation('funds');
  return (
    <Box gap="s20" paddingTop="s20">
      {showHeading && (
        <Text variant="primary20-600" accessibilityRole="header">
          {t('payment_history')}
        </Text>
      )}
      {showFilters && (
        <Box flexDirection="row" gap="s12">
          <DateFilter omitDatesForAllPeriod onSelectDateRange={onSetDateFilter} />
          <PaymentTypeFilterButton onSelectPaymentTypes={onSetPaymentTypes} />
        </Box>
      )}
    </Box>
  );
}
