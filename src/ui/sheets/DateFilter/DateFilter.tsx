import { type ComponentType, useRef } from 'react';
import { useTranslation } from '@/i18n';
import { DATE_VALUES } from '@/ui/constants/dateValues';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { FilterButton } from '@/ui/kit/FilterButton';
import { DateFilterBottomSheet } from './DateFilterBottomSheet';
import type { PeriodName } from './usePeriodDates';

const ALL_PERIODS = Object.keys(DATE_VALUES) as PeriodName[];

interface DateFilterProps {
  value: PeriodName | 'custom';
  options?: readonly PeriodName[];
  /** `usePeriodDates` returns the dates of the period. */
  onChange: (period: PeriodName) => void;
  /** Adds the option "Custom". The screen then shows a field for the range of days itself. */
  onCustom?: () => void;
  headerStr?: string;
  CustomFilterButton?: ComponentType<{ label: string; onPress: () => void }>;
}

export function DateFilter({
  value,
  options = ALL_PERIODS,
  onChange,
  onCustom,
  headerStr,
  CustomFilterButton = FilterButton,
}: DateFilterProps) {
  const { t } = useTranslation('common');
  const sheet = useRef<BottomSheetRef>(null);
  return (
    <>
      <CustomFilterButton label={t(`date_periods.${value}`)} onPress={() => sheet.current?.present()} />
      <DateFilterBottomSheet
        ref={sheet}
        options={onCustom ? [...options, 'custom'] : options}
        headerStr={headerStr}
        selectedDatePeriod={value}
        onSelectDatePeriod={(period) => {
          sheet.current?.dismiss();
          if (period === 'custom') onCustom?.();
          else onChange(period);
        }}
      />
    </>
  );
}
