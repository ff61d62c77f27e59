import { useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import type { ChangeEvent } from '@/core/forms/changeEvent';
import { isRTL, useTranslation } from '@/i18n';
import type { SheetTextInputComponent } from '@/platform/sheet-text-input/types';
import { COLORS, FONT_FAMILIES, RV } from '@/ui/theme';
import { useIsInputLocked } from '../InputLock';
import { type CodeStatus, EMPTY, statusOf, type Typed, toCells, typeIntoCell } from './typeIntoCell';

export interface OTPFieldProps {
  /** The number of cells. Changes after the first render are ignored. */
  length?: number;
  /** `value` has one character per cell, "_" for an empty one. */
  onChange?: (value: string, status: CodeStatus) => void;
  moveForwardOnEnter?: boolean;
  blurOnLastCell?: boolean;
  disabled?: boolean;
  /** `true` for a wrong code, `false` for a code that is known to be correct. */
  invalid?: boolean;
  focusOnMount?: boolean;
  defaultValue?: string;
  secureTextEntry?: boolean;
  styles?: { container?: StyleProp<ViewStyle>; field?: StyleProp<TextStyle>; active?: StyleProp<TextStyle> };
  value?: string;
  onBlur?: () => void;
  onFocus?: () => void;
}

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
  const isInputLocked = useIsInputLocked();
  const [length] = useState(wishedLength);
  const [cells, setCells] = useState(() => toCells(value ?? defaultValue, length));
  const [focused, setFocused] = useState<number>();
  const inputs = useRef<(TextInput | null)[]>([]);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  /**
   * Further digits can arrive in the cell `from` before the focus has left it, or while the focus passes it. The whole
   * text of that cell is then applied again, from the cell `to` on, to the `cells` as they were before its first digit.
   */
  const moving = useRef<{ from: number; to: number; cells: string[]; typed: Typed }>(undefined);

  const [followed, setFollowed] = useState(value);
  if (value !== followed) {
    setFollowed(value);
    if (value !== undefined) setCells(toCells(value, length));
  }

  useEffect(() => () => clearTimeout(leaving.current), []);

  const focus = (index: number) => inputs.current[index]?.focus();

  const empty = (index: number) => {
    moving.current = undefined;
    const left = cells.map((cell, at) => (at === index ? EMPTY : cell));
    setCells(left);
    if (index > 0) focus(index - 1);
    onChange?.(left.join(''), 'incomplete');
  };

  const type = (index: number, text: string, caret?: number) => {
    const start = moving.current?.from === index ? moving.current : { from: index, to: index, cells };
    const typed = typeIntoCell(start.cells, start.to, text, caret);
    const isMoving = typed.next > index && typed.next < length;
    moving.current = isMoving ? { ...start, typed } : undefined;
    if (value === undefined) setCells(typed.cells);
    if (typed.next < length) focus(typed.next);
    else if (blurOnLastCell || typed.isWholeCode) Keyboard.dismiss();
    onChange?.(typed.cells.join(''), statusOf(typed.cells));
  };

  return (
    <View style={[styles.row, own?.container]}>
      {cells.map((digit, index) => (
        <Cell
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is identified by its position
          key={index}
          ref={(input) => {
            inputs.current[index] = input;
          }}
          value={digit === EMPTY ? '' : digit}
          accessibilityLabel={`${t('enterCode')}, ${index + 1}/${length}`}
          accessibilityState={{ disabled }}
          autoFocus={focusOnMount && index === 0}
          editable={!disabled && !isInputLocked}
          secureTextEntry={secureTextEntry}
          inputMode="numeric"
          keyboardType="numeric"
          textContentType="oneTimeCode"
          autoComplete="one-time-code"
          submitBehavior={index === length - 1 ? 'blurAndSubmit' : 'submit'}
          cursorColor={invalid ? COLORS.mainRed : undefined}
          selectionColor={invalid ? COLORS.mainRed : undefined}
          underlineColorAndroid="transparent"
          // No `maxLength`, because a whole code can be pasted next to an existing digit, and may contain spaces.
          onChange={({ nativeEvent }: ChangeEvent) => {
            const { text, selection } = nativeEvent;
            if (text) type(index, text, selection?.end);
            else empty(index);
          }}
          onKeyPress={(event) => {
            const { key } = event.nativeEvent;
            if (key === 'Backspace' && digit === EMPTY && index > 0) {
              // Otherwise a browser would delete the digit in the cell that now has the focus.
              event.preventDefault();
              focus(index - 1);
            } else if (key === 'Enter' && moveForwardOnEnter) {
              if (index < length - 1) focus(index + 1);
              else if (blurOnLastCell) Keyboard.dismiss();
            }
          }}
          onSubmitEditing={() => focus(index + 1)}
          onFocus={() => {
            clearTimeout(leaving.current);
            const typed = moving.current?.typed;
            const isPassing = typed && index < typed.next;
            moving.current = isPassing
              ? { from: index, to: typed.next, cells: typed.cells, typed }
              : undefined;
            setFocused(index);
            onFocus?.();
          }}
          onBlur={() => {
            setFocused((now) => (now === index ? undefined : now));
            // The focus may only be moving to another cell, whose `onFocus` cancels this timeout.
            clearTimeout(leaving.current);
            leaving.current = setTimeout(() => onBlur?.());
          }}
          style={[
            styles.cell,
            own?.field,
            focused === index && [styles.active, own?.active],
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
