import type { ReactNode } from 'react';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { scaleHeightSize } from '@/ui/theme';

interface KeyboardStickyContainerProps {
  children: ReactNode;
  openedOffset?: number;
}

/** Moves its content up together with the keyboard. */
export function KeyboardStickyContainer({
  children,
  openedOffset = scaleHeightSize(180),
}: KeyboardStickyContainerProps) {
  return <KeyboardStickyView offset={{ closed: 0, opened: openedOffset }}>{children}</KeyboardStickyView>;
}
