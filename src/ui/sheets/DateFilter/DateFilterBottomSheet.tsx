import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { Dayjs } from 'dayjs';
import type { Ref } from 'react';
import { type TextPath, useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef } from '@/ui/kit/BottomSheetCustom';
import { SelectRow } from '@/ui/kit/SelectBottomSheet/SelectRow';
import { UNITS } from '@/ui/theme';

export interface DatePeriodOption {
  label: TextPath<'common'>;
  from?: Dayjs;
  to?: Dayjs;
  isCustom?: boolean;
}

export type DatePeriodOptions = Readonly<Record<string, DatePeriodOption>>;

interface DateFilterBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  options: DatePeriodOptions;
  headerStr?: string;
  selectedDatePeriod?: string;
  onSelectDatePeriod: (period: string) => void;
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
        {Object.entries(options).map(([period, { label }]) => (
          <SelectRow
            key={period}
            label={t(label)}
            selected={period === selectedDatePeriod}
            onPress={() => onSelectDatePeriod(period)}
          />
        ))}
      </BottomSheetScrollView>
    </BottomSheetCustom>
  );
}
