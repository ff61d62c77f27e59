import { useRef, useState } from 'react';
import type { DbTransTypeEnumOptions } from '@/api';
import { useTranslation } from '@/i18n';
import { paymentTypes } from '@/ui/constants/paymentTypes';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { Box } from '@/ui/kit/Box';
import { FilterButton } from '@/ui/kit/FilterButton';
import { SelectOptionBottomSheet } from '@/ui/kit/SelectOptionBottomSheet';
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
  defaultValue?: PaymentType;
  onSelectPaymentTypes: (types: DbTransTypeEnumOptions[]) => void;
}

function PaymentTypeFilterButton({
  defaultValue = 'all',
  onSelectPaymentTypes,
}: PaymentTypeFilterButtonProps) {
  const { t } = useTranslation('common');
  const sheet = useRef<BottomSheetRef>(null);
  const [chosen, setChosen] = useState(defaultValue);
  const optionOf = (value: PaymentType) => ({ value, title: t(`funds:transaction.types.${value}`) });

  return (
    <>
      <FilterButton label={optionOf(chosen).title} onPress={() => sheet.current?.present()} />
      <SelectOptionBottomSheet
        ref={sheet}
        header={t('type')}
        items={(Object.keys(paymentTypes) as PaymentType[]).map(optionOf)}
        selectedOption={optionOf(chosen)}
        onPressItem={({ value }) => {
          setChosen(value);
          onSelectPaymentTypes(paymentTypes[value].value);
          sheet.current?.dismiss();
        }}
      />
    </>
  );
}
