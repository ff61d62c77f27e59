import { useState } from 'react';
import type { DbTransTypeEnumOptions } from '@/api';
import { useTranslation } from '@/i18n';
import { paymentTypes } from '@/ui/constants/paymentTypes';
import { Box } from '@/ui/kit/Box';
import { FilterByBottomSheet } from '@/ui/kit/OptionChoice';
import { Text } from '@/ui/kit/Text';
import { DateFilter, type PeriodName } from '@/ui/sheets/DateFilter';

interface PaymentHistoryHeaderProps {
  showHeading: boolean;
  showFilters: boolean;
  period: PeriodName;
  onChangePeriod: (period: PeriodName) => void;
  onSetPaymentTypes: (types: DbTransTypeEnumOptions[]) => void;
}

export function PaymentHistoryHeader({
  showHeading,
  showFilters,
  period,
  onChangePeriod,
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
        <Box flexDirection="row" flexWrap="wrap" gap="s12">
          <DateFilter value={period} onChange={onChangePeriod} />
          <PaymentTypeFilterButton onSelectPaymentTypes={onSetPaymentTypes} />
        </Box>
      )}
    </Box>
  );
}

type PaymentType = keyof typeof paymentTypes;

interface PaymentTypeFilterButtonProps {
  onSelectPaymentTypes: (types: DbTransTypeEnumOptions[]) => void;
}

function PaymentTypeFilterButton({ onSelectPaymentTypes }: PaymentTypeFilterButtonProps) {
  const { t } = useTranslation('common');
  const [chosen, setChosen] = useState<PaymentType>('all');
  return (
    <FilterByBottomSheet
      header={t('type')}
      options={(Object.keys(paymentTypes) as PaymentType[]).map((value) => ({
        value,
        title: t(`funds:transaction.types.${value}`),
      }))}
      value={chosen}
      onChange={(value) => {
        setChosen(value);
        onSelectPaymentTypes(paymentTypes[value].value);
      }}
    />
  );
}
