/*
 * Renders a centred heading with a subtitle below; the children sit inside the subtitle's text, so
 * they continue its line after a space instead of starting a new block.
 */
import type { ReactNode } from 'react';
import { Text } from '@/ui/kit';

interface ScreenTitleProps {
  title: string;
  subtitle: string;
  /** Texts after the subtitle, with their own style. */
  children?: ReactNode;
}

export function ScreenTitle({ title, subtitle, children }: ScreenTitleProps) {
  return (
    <>
      <Text variant="primary27-700" textAlign="center" marginTop="s20" accessibilityRole="header">
        {title}
      </Text>
      <Text variant="secondary17-400" textAlign="center" marginTop="s8">
        {subtitle} {children}
      </Text>
    </>
  );
}
