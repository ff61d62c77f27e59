import { type ComponentType, type ReactNode, useRef, useState } from 'react';
import { dateKit } from '@/core/dates/dateKit';
import { utcDayOf } from '@/core/dates/utcDayOf';
import { useTranslation } from '@/i18n';
import { COLORS } from '@/ui/theme';
import { BottomSheetCustom, type BottomSheetRef, SheetContent } from '../BottomSheetCustom';
import { Box } from '../Box';
import { Button } from '../Button';
import { Icon } from '../Icon';
import { Calendar } from './Calendar';
import { type DateRange, lastDay } from './calendarDays';

export interface CalendarBottomSheetProps {
  /** The content of the button that opens the sheet. */
  component?: ReactNode;
  /** The label of the button that opens the sheet, for screen readers. */
  accessibilityLabel?: string;
  /** Rendered instead of the button that opens the sheet. `onClear` resets the picked days. */
  ClearButton?: ComponentType<{ onClear: () => void }>;
  minDate?: Date;
  /** Receives the first moment of the first day and the last moment of the last day, both in UTC. */
  onChange: (range: { from: Date; to: Date }) => void;
  disabled?: boolean;
}

/** Picks a range of days up to today. The picked days are kept when the sheet closes. */
export function CalendarBottomSheet({
  component,
  accessibilityLabel,
  ClearButton,
  minDate,
  onChange,
  disabled,
}: CalendarBottomSheetProps) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);
  const [range, setRange] = useState<DateRange>({});
  const { startDate, endDate } = range;

  return (
    <>
      {ClearButton ? (
        <ClearButton onClear={() => setRange({})} />
      ) : (
        <Button
          disabled={disabled}
          disabledColor="transparent"
          accessibilityLabel={accessibilityLabel ?? t('common:dateStr')}
          onPress={() => sheet.current?.present()}
        >
          {component ?? <Icon name="Calendar" color={COLORS.mainGreen} />}
        </Button>
      )}
      <BottomSheetCustom ref={sheet}>
        <SheetContent paddingBottom="s48">
          <Calendar {...range} minDate={minDate} maxDate={lastDay()} onChange={setRange} />
          <Box marginTop="s24">
            <Button
              variant="primary"
              size="lg"
              disabled={!startDate || !endDate}
              onPress={() => {
                if (startDate && endDate) {
                  onChange({
                    from: utcDayOf(startDate),
                    to: dateKit.utc(utcDayOf(endDate)).endOf('day').toDate(),
                  });
                }
                sheet.current?.dismiss();
              }}
            >
              {t('common:submit')}
            </Button>
          </Box>
        </SheetContent>
      </BottomSheetCustom>
    </>
  );
}
