import Decimal from 'decimal.js';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import type { ChangeEvent } from '@/core/forms/changeEvent';
import { asSeen } from '@/core/forms/typedText';
import { decimalsOf, hasCents } from '@/core/money/formatMoney';
import { isRTL } from '@/i18n';
import { Box, ErrorText, Text, useIsInputLocked } from '@/ui/kit';
import { COLORS, RV, useTheme } from '@/ui/theme';

/** Matches "1,250,000", "1,50,000" and "1.250,50". A single separator always stands before the decimals. */
const GROUPED = /\d([.,])(\d{2,3}\1\d{3}|\d{3}(?!\1)[.,]\d)/;

/** Matches numbers with two kinds of separators, such as "1,250.500" and "1 250,500". */
const MIXED = /\d([.,\s'\u2019\u066C])\d{3}(?!\1)[.,]\d/;

/** Returns the first number in a text, with a point before its decimals. */
function numberIn(typed: string, currency?: string) {
  // The Arabic decimal separator and the Arabic comma.
  const copied = asSeen(typed).replace(/[\u066B\u060C]/g, ',');
  // Blanks, apostrophes and the Arabic separator between thousands.
  let text = copied.replace(/(?<=\d)[\s'\u2019\u066C](?=\d{3}(?!\d))/g, '');
  // In a currency without cents, a point or a comma before three digits stands between thousands, unless another sign does.
  if (!hasCents(currency) && !MIXED.test(copied)) text = text.replace(/[.,](?=\d{3}(?!\d))/g, '');
  const separator = GROUPED.exec(text)?.[1];
  const plain = separator ? text.replaceAll(separator, '') : text;
  // Other points without a digit before them belong to a currency, such as "Rs.500".
  return /^\.\d*|\d+\.?\d*/.exec(plain.replace(/[.,]+/g, '.'))?.[0] ?? '';
}

/** Whether the change leaves the point of `shown` in its place. Only decimals have more than two digits after it. */
function keepsDecimals(typed: string, shown: string) {
  const [whole, decimals = ''] = shown.split('.');
  return decimals.length > 2 && (typed.startsWith(`${whole}.`) || typed.endsWith(`.${decimals}`));
}

/** Returns what the field shows after the user has changed `shown` to `typed`, with the caret then at `caret`. */
function corrected(typed: string, caret: number, shown: string, currency?: string) {
  // A changed digit must not turn the decimals of "16298.115" into thousands.
  const number = numberIn(typed, keepsDecimals(typed, shown) ? undefined : currency);
  const hasTooManyDecimals = (number.split('.')[1]?.length ?? 0) > decimalsOf(currency);

  // Here the change is taken as it is or not at all. Otherwise Android would move the cursor, and the next key would
  // change another digit. Not taken are a second separator, and one that is added to "1250" before "250".
  if (caret < typed.length) {
    const isThousand = hasTooManyDecimals && !shown.includes('.');
    return isThousand || number.length < typed.length ? shown : number;
  }
  if (number.startsWith('.')) return `0${number}`;
  // Somebody who types "1,250" may mean a thousand. The field then shows "1.25", because "1.250" would look like it.
  return hasTooManyDecimals ? number.replace(/(?<=^[1-9]\d*\.\d\d)0+$/, '') : number;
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
          onChange={({ nativeEvent: { text, selection } }: ChangeEvent) => {
            const number = corrected(text, selection?.end ?? text.length, shown, currency);
            setTyped(number);
            onChange(/\d/.test(number) ? Number(number) : null);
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
