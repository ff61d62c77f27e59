import { createBox } from '@shopify/restyle';
import type { ComponentProps } from 'react';
import { Pressable as NativePressable, type PressableProps as NativeProps } from 'react-native';
import type { Theme } from '@/ui/theme';
import { useIsInputLocked } from './InputLock';

/** The plain box behind `Pressable` and `Button`. */
export const PressableBox = createBox<Theme, NativeProps>(NativePressable);

export type PressableProps = ComponentProps<typeof PressableBox>;

/** A box that handles presses and fades while it is pressed. */
export function Pressable({ style, disabled, ...props }: PressableProps) {
  const isInputLocked = useIsInputLocked();
  return (
    <PressableBox
      accessibilityRole="button"
      disabled={disabled || isInputLocked}
      {...props}
      style={(state) => [
        state.pressed && { opacity: 0.7 },
        typeof style === 'function' ? style(state) : style,
      ]}
    />
  );
}
