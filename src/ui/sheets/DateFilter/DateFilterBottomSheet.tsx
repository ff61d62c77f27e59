import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { SelectRow } from '@/ui/kit/SelectBottomSheet/SelectRow';
import { UNITS } from '@/ui/theme';
import type { PeriodName } from './usePeriodDates';

type Option = PeriodName | 'custom';

interface DateFilterBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  options: readonly Option[];
  headerStr?: string;
  selectedDatePeriod: Option;
  onSelectDatePeriod: (period: Option) => void;
}

export function DateFilterBottomSheet({
  ref,
  options,
  headerStr,
  selectedDatePeriod,
  onSelectDatePeriod,
}: DateFilterBottomSheetProps) {
  const { t } = useTranslation('common');
  return (
    <BottomSheetCustom ref={ref} header={headerStr ?? t('dateStr')}>
      <BottomSheetScrollView contentContainerStyle={{ paddingBottom: UNITS.s80 }}>
        {options.map((period) => (
          <SelectRow
            key={period}
            label={t(`date_periods.${period}`)}
            selected={period === selectedDatePeriod}
            onPress={() => onSelectDatePeriod(period)}
          />
        ))}
      </BottomSheetScrollView>
    </BottomSheetCustom>
  );
}
