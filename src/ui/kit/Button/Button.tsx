import { type ComponentProps, type ReactNode, useCallback, useMemo } from 'react';
import {
  ActivityIndicator,
  type PressableStateCallbackType,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { COLORS, type ColorToken, type SpacingToken, type Theme, useTheme } from '@/ui/theme';
import { Box } from '../Box';
import { useIsInputLocked } from '../InputLock';
import { PressableBox } from '../Pressable';
import { Text, type TextProps, type TextVariant } from '../Text';

export type ButtonVariant = Exclude<keyof Theme['buttonVariants'], 'defaults'>;
export type ButtonSize = Exclude<keyof Theme['buttonSizeVariants'], 'defaults'>;

export interface ButtonProps
  extends Omit<
    ComponentProps<typeof PressableBox>,
    'children' | 'style' | 'onPress' | 'opacity' | 'gap' | 'disabled'
  > {
  variant?: ButtonVariant;
  size?: ButtonSize;
  textVariant?: TextVariant;
  textProps?: TextProps;
  color?: ColorToken;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  activeOpacity?: number;
  opacity?: number;
  loading?: boolean;
  disabled?: boolean;
  /** The background of the disabled button. It replaces the default look, which is grey and half transparent. */
  disabledColor?: ColorToken;
  gap?: SpacingToken;
  onPress?: () => void;
}

type ButtonLook =
  | Theme['buttonVariants'][keyof Theme['buttonVariants']]
  | Theme['buttonSizeVariants'][keyof Theme['buttonSizeVariants']];
type BoxLook = ComponentProps<typeof PressableBox> & { color?: ColorToken; fontSize?: number };

/** The part of a look that applies to the box. The rest applies to the label. */
const boxPart = (look: ButtonLook) => {
  const { color: _color, fontSize: _fontSize, ...box } = look as BoxLook;
  return box;
};

/** Extends the touch area of the sizes that are drawn lower than 48. */
const REACH = { sm: { top: 7, bottom: 7 }, md: { top: 3, bottom: 3 }, ml: undefined, lg: undefined };

export function Button({
  variant,
  size,
  textVariant = 'secondary17-500',
  textProps,
  color,
  style,
  children,
  activeOpacity = 0.7,
  opacity = 1,
  loading,
  disabled = false,
  disabledColor,
  gap,
  onPress,
  ...box
}: ButtonProps) {
  const { colors, buttonVariants, buttonSizeVariants, buttonTextSizeVariants } = useTheme();
  const isInputLocked = useIsInputLocked();

  const disabledBackground = disabledColor ? colors[disabledColor] : COLORS.greyDisabled;
  const fadesWhenDisabled = !disabledColor;
  const boxStyle = useCallback(
    ({ pressed }: PressableStateCallbackType) => [
      style,
      { opacity: pressed ? activeOpacity : opacity },
      disabled && { backgroundColor: disabledBackground },
      disabled && fadesWhenDisabled && { opacity: 0.5 },
    ],
    [style, activeOpacity, opacity, disabled, disabledBackground, fadesWhenDisabled],
  );

  const press = useMemo(
    () =>
      onPress &&
      (() => {
        if (!loading && !isInputLocked) onPress();
      }),
    [onPress, loading, isInputLocked],
  );

  return (
    <PressableBox
      accessibilityRole="button"
      accessibilityLabel={typeof children === 'string' ? children : undefined}
      // On Android, React Native 0.86 appends "busy" to the `accessibilityLabel`. Without a label, it would never
      // remove the word again.
      aria-busy={loading}
      hitSlop={size && REACH[size]}
      {...boxPart(buttonVariants.defaults)}
      {...buttonSizeVariants.defaults}
      {...box}
      {...(variant && boxPart(buttonVariants[variant]))}
      {...(size && boxPart(buttonSizeVariants[size]))}
      disabled={disabled}
      style={boxStyle}
      onPress={press}
    >
      <Box flexDirection="row" flexShrink={1} alignItems="center" gap={gap} opacity={loading ? 0 : 1}>
        {typeof children === 'string' ? (
          <Text
            flexShrink={1}
            textAlign="center"
            variant={textVariant}
            color={disabled ? 'mainBackground' : (color ?? buttonVariants[variant ?? 'defaults'].color)}
            style={size && buttonTextSizeVariants[size]}
            {...textProps}
          >
            {children}
          </Text>
        ) : (
          children
        )}
      </Box>
      {loading && (
        <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
          <ActivityIndicator />
        </Box>
      )}
    </PressableBox>
  );
}
