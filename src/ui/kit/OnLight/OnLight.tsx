import { ThemeProvider } from '@shopify/restyle';
import type { ReactNode } from 'react';
import { lightTheme } from '@/ui/theme';

/** For what stands on a ground that is light in both themes: it is drawn as in the light one. */
export const OnLight = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={lightTheme}>{children}</ThemeProvider>
);
