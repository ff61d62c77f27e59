import { useState } from 'react';
import { formatDateUtc } from '@/core/dates/formatDate';
import { useTranslation } from '@/i18n';
import { useLiveComponent } from '@/ui/kit/BottomSheetCustom/useLiveComponent';
import { Box } from '@/ui/kit/Box';
import { CalendarBottomSheet, type CalendarBottomSheetProps } from '@/ui/kit/CalendarBottomSheet';
import { Icon } from '@/ui/kit/Icon';
import { Input, type InputProps } from '@/ui/kit/Input';
import { COLORS } from '@/ui/theme';

export interface RangeInputProps extends Pick<CalendarBottomSheetProps, 'onChange' | 'minDate' | 'disabled'> {
  label?: string;
  /** Shown initially. When this prop changes to another text, the field shows that text. An empty text is ignored. */
  defaultRangeValue?: string;
  showClearButton?: boolean;
  onReset?: () => void;
}

const DAY = 'DD/MM/YYYY';

/** A field for a range of days, which the user picks in a calendar. */
export function RangeInput({
  label,
  onChange,
  minDate,
  disabled = false,
  defaultRangeValue = '',
  showClearButton = false,
  onReset,
}: RangeInputProps) {
  const { t } = useTranslation();
  const [text, setText] = useState(defaultRangeValue);
  const [followed, setFollowed] = useState(defaultRangeValue);
  if (defaultRangeValue !== followed) {
    setFollowed(defaultRangeValue);
    if (defaultRangeValue) setText(defaultRangeValue);
  }

  const field: InputProps = {
    label,
    value: text,
    placeholder: `${DAY} - ${DAY}`,
    editable: false,
    // The text can never be edited, but the field must look disabled only when the calendar cannot be opened.
    style: !disabled && { opacity: 1 },
  };

  const ClearButton = useLiveComponent(({ onClear }: { onClear: () => void }) => (
    <Input
      {...field}
      icon={<Icon name="Close" width={9} height={9} color={COLORS.iconsGrey} />}
      iconLabel={t('common:spoken.clear')}
      onIconPress={() => {
        onClear();
        setText('');
        onReset?.();
      }}
    />
  ));

  return (
    <CalendarBottomSheet
      minDate={minDate}
      disabled={disabled}
      accessibilityLabel={[label || t('common:dateStr'), text].filter(Boolean).join(', ')}
      ClearButton={showClearButton && text && !disabled ? ClearButton : undefined}
      onChange={(range) => {
        setText(`${formatDateUtc(range.from, DAY)} - ${formatDateUtc(range.to, DAY)}`);
        onChange(range);
      }}
      component={
        <Box width="100%" style={{ pointerEvents: 'none' }}>
          <Input {...field} icon="Calendar" iconColor={COLORS.iconsGrey} />
        </Box>
      }
    />
  );
}
