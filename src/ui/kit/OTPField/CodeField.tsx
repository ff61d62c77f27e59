import { useEffect, useRef, useState } from 'react';
import {
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextInputChangeEventData,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { isRTL, useTranslation } from '@/i18n';
import type { SheetTextInputComponent } from '@/platform/sheet-text-input/types';
import { COLORS, FONT_FAMILIES, RV } from '@/ui/theme';
import { useStandstill } from '../Standstill';
import { type CodeStatus, EMPTY, statusOf, toCells, typeIntoCell } from './typeIntoCell';

export interface OTPFieldProps {
  /** The number of cells. It stays what it was when the field was first shown. */
  length?: number;
  /** The value has one character a cell, "_" for an empty one. */
  onChange?: (value: string, status: CodeStatus) => void;
  moveForwardOnEnter?: boolean;
  blurOnLastCell?: boolean;
  disabled?: boolean;
  /** True for a wrong code, false for one that is known to be good. */
  invalid?: boolean;
  focusOnMount?: boolean;
  defaultValue?: string;
  secureTextEntry?: boolean;
  styles?: { container?: StyleProp<ViewStyle>; field?: StyleProp<TextStyle>; active?: StyleProp<TextStyle> };
  value?: string;
  onBlur?: () => void;
  onFocus?: () => void;
}

/** Android says where the caret stands, which the library's type leaves out. */
type ChangeEvent = NativeSyntheticEvent<TextInputChangeEventData & { selection?: { end: number } }>;

interface CodeFieldProps extends OTPFieldProps {
  Cell: SheetTextInputComponent;
}

export function CodeField({
  Cell,
  length: wishedLength = 5,
  onChange,
  moveForwardOnEnter = true,
  blurOnLastCell = true,
  disabled,
  invalid,
  focusOnMount = true,
  defaultValue,
  secureTextEntry = false,
  styles: own,
  value,
  onBlur,
  onFocus,
}: CodeFieldProps) {
  const { t } = useTranslation('personalDetails');
  const isStill = useStandstill();
  const [length] = useState(wishedLength);
  const [cells, setCells] = useState(() => toCells(value ?? defaultValue, length));
  const [focused, setFocused] = useState<number>();
  const inputs = useRef<(TextInput | null)[]>([]);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  const [followed, setFollowed] = useState(value);
  if (value !== followed) {
    setFollowed(value);
    if (value !== undefined) setCells(toCells(value, length));
  }

  useEffect(() => () => clearTimeout(leaving.current), []);

  const focus = (place: number) => inputs.current[place]?.focus();
  const blur = (place: number) => inputs.current[place]?.blur();

  const empty = (place: number) => {
    const left = cells.map((cell, at) => (at === place ? EMPTY : cell));
    setCells(left);
    if (place > 0) focus(place - 1);
    onChange?.(left.join(''), 'incomplete');
  };

  const type = (place: number, text: string, caret?: number) => {
    const typed = typeIntoCell(cells, place, text, caret);
    if (value === undefined) setCells(typed.cells);
    if (typed.next < length) focus(typed.next);
    else if (blurOnLastCell || typed.isWholeCode) blur(place);
    onChange?.(typed.cells.join(''), statusOf(typed.cells));
  };

  return (
    <View style={[styles.row, own?.container]}>
      {cells.map((digit, place) => (
        <Cell
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
          key={place}
          ref={(input) => {
            inputs.current[place] = input;
          }}
          value={digit === EMPTY ? '' : digit}
          accessibilityLabel={`${t('enterCode')}, ${place + 1}/${length}`}
          accessibilityState={{ disabled }}
          autoFocus={focusOnMount && place === 0}
          editable={!disabled && !isStill}
          secureTextEntry={secureTextEntry}
          inputMode="numeric"
          keyboardType="numeric"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          submitBehavior={place === length - 1 ? 'blurAndSubmit' : 'submit'}
          cursorColor={invalid ? COLORS.mainRed : undefined}
          selectionColor={invalid ? COLORS.mainRed : undefined}
          underlineColorAndroid="transparent"
          // No `maxLength`: a whole code can land beside the digit that is there, and with blanks in it.
          onChange={({ nativeEvent }: ChangeEvent) => {
            const { text, selection } = nativeEvent;
            if (text) type(place, text, selection?.end);
            else empty(place);
          }}
          onKeyPress={(event) => {
            const { key } = event.nativeEvent;
            if (key === 'Backspace' && digit === EMPTY && place > 0) {
              // Or a browser deletes in the cell that has the focus now.
              event.preventDefault();
              focus(place - 1);
            } else if (key === 'Enter' && moveForwardOnEnter) {
              if (place < length - 1) focus(place + 1);
              else if (blurOnLastCell) blur(place);
            }
          }}
          onSubmitEditing={() => focus(place + 1)}
          onFocus={() => {
            clearTimeout(leaving.current);
            setFocused(place);
            onFocus?.();
          }}
          onBlur={() => {
            setFocused((now) => (now === place ? undefined : now));
            // The focus may be on its way to another cell.
            clearTimeout(leaving.current);
            leaving.current = setTimeout(() => onBlur?.());
          }}
          style={[
            styles.cell,
            own?.field,
            focused === place && [styles.active, own?.active],
            invalid !== undefined && (invalid ? styles.invalid : styles.valid),
            disabled && styles.disabled,
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // A code is read from left to right in every language.
  row: { flexDirection: isRTL ? 'row-reverse' : 'row', justifyContent: 'space-evenly', gap: 10 },
  cell: {
    flex: 1,
    minWidth: 0,
    maxWidth: RV(63),
    maxHeight: RV(72),
    aspectRatio: 0.875,
    padding: 0,
    backgroundColor: COLORS.white,
    borderWidth: 1,
    borderColor: COLORS.borderInputColor,
    borderRadius: RV(15),
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: COLORS.black,
    fontFamily: FONT_FAMILIES.secondary,
    fontSize: 27,
    textAlign: 'center',
  },
  active: { borderColor: COLORS.mainGreen },
  invalid: { borderColor: COLORS.mainRed },
  valid: { borderColor: COLORS.mainGreen },
  disabled: { borderColor: COLORS.borderInputColor, backgroundColor: COLORS.greyField },
});
