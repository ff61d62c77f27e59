import { type ComponentType, useRef, useState } from 'react';
import { useTranslation } from '@/i18n';
import { DATE_VALUES } from '@/ui/constants';
import type { BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { FilterButton } from '@/ui/kit/FilterButton';
import { DateFilterBottomSheet, type DatePeriodOptions } from './DateFilterBottomSheet';

/** The bounds of the selected period. A custom period has none, because the screen asks for them itself. */
export interface DateRangeSelection {
  from?: Date;
  to?: Date;
  isCustom?: boolean;
}

export interface DateFilterProps {
  /** The period that is selected initially. `onSelectDateRange` is not called for it. */
  defaultValue?: string;
  headerStr?: string;
  options?: DatePeriodOptions;
  onSelectDateRange?: (range: DateRangeSelection) => void;
  omitDatesForAllPeriod?: boolean;
  CustomFilterButton?: ComponentType<{ label: string; onPress: () => void }>;
}

export function DateFilter({
  defaultValue = 'all_period',
  headerStr,
  options = DATE_VALUES,
  onSelectDateRange,
  omitDatesForAllPeriod = false,
  CustomFilterButton = FilterButton,
}: DateFilterProps) {
  const { t } = useTranslation('common');
  const sheet = useRef<BottomSheetRef>(null);
  const [selected, setSelected] = useState(defaultValue);
  const label = options[selected]?.label;

  const select = (period: string) => {
    sheet.current?.dismiss();
    setSelected(period);
    const { from, to, isCustom } = options[period] ?? {};
    const isUnbounded = omitDatesForAllPeriod && period === 'all_period';
    onSelectDateRange?.({
      from: isUnbounded ? undefined : from?.toDate(),
      to: isUnbounded ? undefined : to?.toDate(),
      isCustom,
    });
  };

  return (
    <>
      <CustomFilterButton label={t(label ?? 'dateStr')} onPress={() => sheet.current?.present()} />
      <DateFilterBottomSheet
        ref={sheet}
        options={options}
        headerStr={headerStr}
        selectedDatePeriod={selected}
        onSelectDatePeriod={select}
      />
    </>
  );
}
