import { type ReactNode, useState } from 'react';
import { dateKit } from '@/core/dates/dateKit';
import { formatDate } from '@/core/dates/formatDate';
import { utcDayOf } from '@/core/dates/utcDayOf';
import { dateDialog } from '@/platform/date-dialog';
import { type ColorToken, useTheme } from '@/ui/theme';
import { Icon, type IconName } from '../Icon';
import { Input, type InputProps } from '../Input';

export interface DatePickerInputProps
  extends Omit<InputProps, 'value' | 'icon' | 'onBlur' | 'tipText' | 'onFieldPress'> {
  /** The day that is shown until the user picks one, in the format of `onChangeText`. */
  storedDay?: string;
  minimumDate?: Date;
  maximumDate?: Date;
  title?: string;
  /** Receives midnight UTC of the picked day as an ISO 8601 text. */
  onChangeText?: (day: string) => void;
  /** Called after each pick. `text` is the day that was accepted, or `undefined` if there was none. */
  onBlur?: (event: { nativeEvent: { text?: Date } }) => void;
  icon?: IconName;
  tooltipText?: ReactNode;
  tooltipColor?: ColorToken;
}

const isToday = (day?: Date) => !!day && dateKit(day).isSame(dateKit(), 'day');

/** A date field that keeps the picked day in its own state. It starts with `storedDay`, or empty. */
export function DatePickerInput({
  storedDay,
  minimumDate,
  maximumDate,
  title = 'Select birthday',
  onChangeText,
  onBlur,
  icon = 'ChevronDown',
  tooltipText,
  editable = true,
  ...input
}: DatePickerInputProps) {
  const { colors } = useTheme();
  // Without its time, the date is the same day in every time zone.
  const stored = storedDay ? dateKit(storedDay.slice(0, 10)) : undefined;
  const [picked = stored?.isValid() ? stored.toDate() : undefined, setPicked] = useState<Date>();

  const open = async () => {
    const day = await dateDialog.pick({ title, value: picked, minimumDate, maximumDate });
    if (!day) return;
    // If `minimumDate` is today, today is a valid choice. Otherwise today only means that the user did not change the
    // day on which the dialog opens, and `maximumDate` is used instead.
    const taken = isToday(day) && !isToday(minimumDate) ? maximumDate : day;
    if (taken) {
      onChangeText?.(utcDayOf(taken).toISOString());
      setPicked(taken);
    }
    onBlur?.({ nativeEvent: { text: taken } });
  };

  return (
    <Input
      {...input}
      editable={editable}
      value={picked ? formatDate(picked, 'DD/MM/YYYY') : ''}
      icon={<Icon name={icon} width={20} height={20} color={colors.subtitleText} />}
      tipText={tooltipText}
      onFieldPress={editable ? open : undefined}
      onIconPress={editable ? open : undefined}
    />
  );
}
