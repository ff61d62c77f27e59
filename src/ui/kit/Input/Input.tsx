import { type ReactElement, type ReactNode, type Ref, useId, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type TextInputProps, type ViewStyle } from 'react-native';
import { asSeen, withPlainDigits } from '@/core/forms/typedText';
import { useTranslation } from '@/i18n';
import { LeftToRight } from '@/platform/left-to-right';
import { SheetTextInput } from '@/platform/sheet-text-input';
import { COLORS, type ColorToken } from '@/ui/theme';
import { Box, type BoxProps } from '../Box';
import { Button } from '../Button';
import { Icon, type IconName } from '../Icon';
import { useIsInputLocked } from '../InputLock';
import { OnLight } from '../OnLight';
import { Pressable } from '../Pressable';
import { Text, type TextVariant } from '../Text';
import { orderMark } from '../Text/ownOrder';
import { Tooltip } from '../Tooltip';
import { useSaid } from './ErrorText';
import { fieldLook } from './fieldLook';

/** The error that react-hook-form stores for an invalid field. */
interface FieldErrorRecord {
  message?: unknown;
  type?: unknown;
}

export interface InputProps extends TextInputProps {
  ref?: Ref<TextInput>;
  label?: string;
  labelVariant?: TextVariant;
  labelColor?: ColorToken;
  tipText?: ReactNode;
  tooltipColor?: ColorToken;
  errorText?: FieldErrorRecord;
  invalid?: boolean;
  isSecret?: boolean;
  canOpenSecret?: boolean;
  icon?: IconName | ReactElement;
  iconColor?: string;
  iconPosition?: 'right' | 'left';
  /** The label of the icon for screen readers. */
  iconLabel?: string;
  onIconPress?: () => void;
  onIconPressIn?: TextInputProps['onPressIn'];
  onIconPressOut?: TextInputProps['onPressOut'];
  /** Called on a press anywhere on the field. It turns the field into a button: nothing can be typed into it. */
  onFieldPress?: () => void;
  containerProps?: BoxProps;
  containerStyle?: StyleProp<ViewStyle>;
  asBottomSheet?: boolean;
  /** Lays out the icon and the text from left to right in every language. The label follows the app's direction. */
  leftToRight?: boolean;
}

/** Space for an icon in the field. Editable fields without an icon keep it too, so that fields in a column line up. */
const ICON_ROOM = 48;

export function Input({
  label,
  labelVariant = 'secondary14-400',
  labelColor,
  tipText,
  tooltipColor,
  errorText,
  invalid = false,
  isSecret = false,
  canOpenSecret = true,
  icon,
  iconColor,
  iconPosition = 'right',
  iconLabel,
  onIconPress,
  onIconPressIn,
  onIconPressOut,
  onFieldPress,
  placeholder,
  placeholderTextColor = COLORS.greyPlaceholder,
  value,
  editable = true,
  style,
  onChangeText,
  onFocus,
  onBlur,
  containerProps,
  containerStyle,
  asBottomSheet = false,
  leftToRight = false,
  ...field
}: InputProps) {
  const { t } = useTranslation();
  const isInputLocked = useIsInputLocked();
  const [focused, setFocused] = useState(false);
  const [secretHidden, setSecretHidden] = useState(isSecret);

  const Field = asBottomSheet ? SheetTextInput : TextInput;
  const Frame = leftToRight ? LeftToRight : Box;
  const message = errorText?.message;
  const messageId = useId();
  useSaid(message);
  const inError = invalid || Boolean(message);
  const iconSide = iconPosition === 'left' ? styles.iconAtStart : styles.iconAtEnd;
  const pressIn = onIconPressIn ?? field.onPressIn;
  const pressOut = onIconPressOut ?? field.onPressOut;
  const iconTakesPresses = !onFieldPress && Boolean(onIconPress ?? pressIn ?? pressOut);
  const drawnIcon = icon && (
    <OnLight>{typeof icon === 'string' ? <Icon name={icon} color={iconColor} /> : icon}</OnLight>
  );

  return (
    <Box gap="s4" style={containerStyle} {...containerProps}>
      <Box>
        {label ? (
          <Box flexDirection="row" alignItems="center" gap="s4" mb="s8">
            <Text variant={labelVariant} color={labelColor}>
              {label}
            </Text>
            {tipText ? <Tooltip tooltipText={tipText} iconColor={tooltipColor} /> : null}
          </Box>
        ) : null}

        <Frame>
          <Field
            multiline={false}
            numberOfLines={field.multiline ? undefined : 1}
            accessibilityLabel={label || placeholder}
            // React Native 0.86 only supports the hint, react-native-web 0.21 only the `aria` properties.
            accessibilityHint={message ? String(message) : undefined}
            aria-describedby={message ? messageId : undefined}
            aria-invalid={inError}
            // Otherwise a password manager could save any secret in place of the password for the sign-in, and the
            // keyboard would learn a secret that is visible.
            {...(isSecret && { autoComplete: 'off', autoCorrect: false })}
            {...field}
            {...(onFieldPress && UNTOUCHABLE)}
            autoCapitalize={field.autoCapitalize ?? 'none'}
            selectionColor={COLORS.mainGreen}
            style={[
              styles.field,
              field.multiline && styles.multiline,
              focused && styles.focused,
              inError && styles.inError,
              !editable && styles.disabled,
              leftToRight && styles.fromLeft,
              iconPosition === 'left'
                ? styles.roomAtStart
                : (icon || isSecret || editable) && styles.roomAtEnd,
              style,
            ]}
            placeholder={placeholder}
            placeholderTextColor={placeholderTextColor}
            secureTextEntry={secretHidden}
            value={value && !editable ? orderMark(value) + value : value}
            editable={editable && !isInputLocked}
            onChangeText={onChangeText && ((text) => onChangeText(corrected(text, field)))}
            onFocus={(event) => {
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            underlineColorAndroid="transparent"
          />

          {drawnIcon && iconTakesPresses ? (
            <Button
              style={[styles.icon, iconSide]}
              accessibilityLabel={iconLabel ?? label ?? placeholder}
              onPress={onIconPress}
              onPressIn={isInputLocked ? undefined : pressIn}
              onPressOut={pressOut}
            >
              {drawnIcon}
            </Button>
          ) : null}
          {drawnIcon && !iconTakesPresses ? (
            <Box style={[styles.icon, iconSide]} pointerEvents="none">
              {drawnIcon}
            </Box>
          ) : null}

          {isSecret ? (
            <Pressable
              style={[styles.icon, iconSide]}
              disabled={!canOpenSecret}
              accessibilityRole="button"
              accessibilityLabel={t(secretHidden ? 'common:show' : 'common:hide')}
              onPress={() => setSecretHidden(!secretHidden)}
            >
              <Icon name={secretHidden ? 'EyeClosed' : 'Eye'} color={COLORS.gray400} />
            </Pressable>
          ) : null}

          {onFieldPress ? (
            <Pressable
              style={StyleSheet.absoluteFill}
              accessibilityRole="button"
              accessibilityLabel={label || placeholder}
              accessibilityValue={{ text: value }}
              onPress={onFieldPress}
            />
          ) : null}
        </Frame>
      </Box>

      {typeof message === 'string' ? (
        <Text id={messageId} variant="secondary14-400-danger">
          {message}
        </Text>
      ) : null}
    </Box>
  );
}

/**
 * Corrects what keyboards do to email addresses and numbers: many add a blank after a suggested address, and some type
 * the digits of another script.
 */
function corrected(text: string, { inputMode, keyboardType = 'default' }: TextInputProps) {
  if (inputMode === 'email') return asSeen(text).replace(/\s/g, '');
  return /numeric|decimal|tel|pad/.test(inputMode ?? keyboardType) ? withPlainDigits(text) : text;
}

/** For the text field below a button. It is visible, but it cannot get the focus and screen readers skip it. */
const UNTOUCHABLE: TextInputProps = {
  accessible: false,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
  focusable: false,
  pointerEvents: 'none',
};

const styles = StyleSheet.create({
  field: fieldLook(),
  multiline: { textAlignVertical: 'top' },
  focused: { borderColor: COLORS.mainGreen },
  inError: { borderColor: COLORS.mainRed },
  disabled: { opacity: 0.6 },
  fromLeft: { textAlign: 'left' },
  roomAtStart: { paddingStart: ICON_ROOM },
  roomAtEnd: { paddingEnd: ICON_ROOM },
  icon: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', paddingEnd: 16 },
  iconAtStart: { start: 16 },
  iconAtEnd: { end: 0 },
});
