import Decimal from 'decimal.js';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { withLeadingZero } from '@/core/forms/rules';
import { isRTL } from '@/i18n';
import { Box, ErrorText, Text, useIsInputLocked } from '@/ui/kit';
import { COLORS, RV, useTheme } from '@/ui/theme';

/**
 * Extracts the first number from a text. A comma is the decimal separator, except in a pasted amount with thousands
 * separators.
 */
function normalizeNumber(typed: string) {
  const isGrouped = /\d,\d{3}[.,]/.test(typed);
  const text = isGrouped ? typed.replaceAll(',', '') : withLeadingZero(typed).replace(',', '.');
  return /\d+\.?\d*/.exec(text)?.[0] ?? '';
}

interface CurrencyInputProps {
  label: string;
  currency?: string;
  value: number | null;
  onChange: (value: number | null) => void;
  onBlur?: () => void;
  /** Shown instead of the caption. */
  error?: string;
  caption?: ReactNode;
}

export function CurrencyInput({
  label,
  currency,
  value,
  onChange,
  onBlur,
  error,
  caption,
}: CurrencyInputProps) {
  const { colors, textVariants } = useTheme();
  const isInputLocked = useIsInputLocked();
  const [typed, setTyped] = useState('');
  // Keeps the typed text as long as it has the same value, for example "12." or "12.50".
  const shown = typed && Number(typed) === value ? typed : value === null ? '' : new Decimal(value).toFixed();

  return (
    <Box gap="s8">
      <Text variant="secondary14-400">{label}</Text>
      <Box
        flexDirection="row"
        alignItems="center"
        gap="s8"
        borderBottomWidth={1}
        borderColor={error ? 'dangerTextColor' : 'stroke'}
      >
        <TextInput
          accessibilityLabel={label}
          accessibilityHint={error}
          keyboardType="numeric"
          editable={!isInputLocked}
          placeholder="0"
          placeholderTextColor={colors.grayTitles}
          selectionColor={COLORS.mainGreen}
          style={[
            styles.field,
            {
              fontFamily: textVariants['primary28-600'].fontFamily,
              color: colors.mainForeground,
              textAlign: isRTL ? 'right' : 'left',
            },
          ]}
          value={shown}
          onChangeText={(text) => {
            const number = normalizeNumber(text);
            setTyped(number);
            onChange(number ? Number(number) : null);
          }}
          onBlur={onBlur}
        />
        <Text variant="primary20-600" color="grayTitles">
          {currency}
        </Text>
      </Box>
      {error ? <ErrorText message={error} /> : caption}
    </Box>
  );
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    minWidth: 0,
    paddingHorizontal: 0,
    paddingVertical: RV(8),
    fontSize: 27,
    fontWeight: '600',
    lineHeight: RV(32.4),
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
