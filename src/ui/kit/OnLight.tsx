import { ThemeProvider } from '@shopify/restyle';
import type { ReactNode } from 'react';
import { lightTheme, useTheme } from '@/ui/theme';

interface OnLightProps {
  /** `false` on a background that follows the theme. */
  when?: boolean;
  children: ReactNode;
}

/** Renders its children in the light theme, for a background that is light in both themes. */
export function OnLight({ when = true, children }: OnLightProps) {
  const theme = useTheme();
  return <ThemeProvider theme={when ? lightTheme : theme}>{children}</ThemeProvider>;
}
