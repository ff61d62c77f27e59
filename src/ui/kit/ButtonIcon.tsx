import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type ColorToken, type SpacingToken, type Theme, useTheme } from '@/ui/theme';
import type { ButtonSize } from './Button';
import { Icon, type IconName } from './Icon';
import { Pressable, type PressableProps } from './Pressable';
import { Text, type TextVariant } from './Text';

export type ButtonIconVariant = Exclude<keyof Theme['buttonIconVariants'], 'defaults'>;

export interface ButtonIconProps extends Omit<PressableProps, 'children' | 'style' | 'gap'> {
  iconName: IconName;
  iconColor?: ColorToken;
  iconSize?: number;
  variant?: ButtonIconVariant;
  size?: Extract<ButtonSize, 'md' | 'ml'>;
  textVariant?: TextVariant;
  /** Limits the font scaling of a label that has no room to grow. */
  maxFontSizeMultiplier?: number;
  color?: ColorToken;
  gap?: SpacingToken;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function ButtonIcon({
  iconName,
  iconColor,
  iconSize,
  variant,
  size,
  textVariant = 'secondary16-400',
  maxFontSizeMultiplier,
  color,
  gap,
  children,
  disabled,
  ...box
}: ButtonIconProps) {
  const { colors, buttonIconVariants, buttonSizeVariants } = useTheme();
  const { color: labelColor, ...look } = {
    ...buttonIconVariants.defaults,
    ...(variant && buttonIconVariants[variant]),
  };
  const ink = iconColor ?? (variant && labelColor);

  return (
    <Pressable
      alignItems="center"
      {...look}
      {...(size && buttonSizeVariants[size])}
      {...(gap && { gap })}
      opacity={disabled ? 0.5 : 1}
      disabled={disabled}
      // A medium button is drawn 44 high.
      hitSlop={size === 'md' ? 2 : undefined}
      {...box}
    >
      <Icon name={iconName} width={iconSize} height={iconSize} color={ink && colors[ink]} />
      {typeof children === 'string' ? (
        <Text
          variant={textVariant}
          color={color ?? labelColor}
          flexShrink={1}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        >
          {children}
        </Text>
      ) : (
        children
      )}
    </Pressable>
  );
}
