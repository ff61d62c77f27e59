import { ThemeProvider } from '@shopify/restyle';
import type { ReactNode } from 'react';
import { lightTheme, useTheme } from '@/ui/theme';

interface OnLightProps {
  /** False on a ground that follows the theme. */
  when?: boolean;
  children: ReactNode;
}

/** For what stands on a ground that is light in both themes: it is drawn as in the light one. */
export function OnLight({ when = true, children }: OnLightProps) {
  const theme = useTheme();
  return <ThemeProvider theme={when ? lightTheme : theme}>{children}</ThemeProvider>;
}
