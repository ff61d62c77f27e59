import { type ReactNode, useState } from 'react';
import { dateKit } from '@/core/dates/dateKit';
import { formatDate } from '@/core/dates/formatDate';
import { dateDialog } from '@/platform/date-dialog';
import { type ColorToken, useTheme } from '@/ui/theme';
import { Icon, type IconName } from '../Icon';
import { Input, type InputProps } from '../Input';

export interface DatePickerInputProps
  extends Omit<InputProps, 'value' | 'icon' | 'onBlur' | 'tipText' | 'onFieldPress'> {
  /** Shown until a day is picked; in the form that `onChangeText` takes. */
  storedDay?: string;
  minimumDate?: Date;
  maximumDate?: Date;
  title?: string;
  /** Takes the picked day as the ISO 8601 text of its midnight in UTC. */
  onChangeText?: (day: string) => void;
  /** Called after every pick with the day that was taken. */
  onBlur?: (event: { nativeEvent: { text?: Date } }) => void;
  icon?: IconName;
  tooltipText?: ReactNode;
  tooltipColor?: ColorToken;
}

const isToday = (day?: Date) => !!day && dateKit(day).isSame(dateKit(), 'day');

/** Shows the day that was picked in it; it starts empty, or with `storedDay`. */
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
  // Read without its time, the day is the same in every zone.
  const stored = storedDay ? dateKit(storedDay.slice(0, 10)) : undefined;
  const [picked = stored?.isValid() ? stored.toDate() : undefined, setPicked] = useState<Date>();

  const open = async () => {
    const day = await dateDialog.pick({ title, value: picked, minimumDate, maximumDate });
    if (!day) return;
    // The dialog opens on today, so that stands for "no day chosen" unless the offered days begin with it:
    // what counts then is the latest day on offer.
    const taken = isToday(day) && !isToday(minimumDate) ? maximumDate : day;
    if (taken) {
      onChangeText?.(
        new Date(Date.UTC(taken.getFullYear(), taken.getMonth(), taken.getDate())).toISOString(),
      );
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
