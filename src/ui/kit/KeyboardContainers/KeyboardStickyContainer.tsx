import type { ReactNode } from 'react';
import { KeyboardStickyView } from 'react-native-keyboard-controller';
import { scaleHeightSize } from '@/ui/theme';

interface KeyboardStickyContainerProps {
  children: ReactNode;
  openedOffset?: number;
}

/** Keeps its content on top of the keyboard while that is open. */
export function KeyboardStickyContainer({
  children,
  openedOffset = scaleHeightSize(180),
}: KeyboardStickyContainerProps) {
  return <KeyboardStickyView offset={{ closed: 0, opened: openedOffset }}>{children}</KeyboardStickyView>;
}
