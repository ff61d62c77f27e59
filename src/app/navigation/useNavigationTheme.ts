import { DefaultTheme } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTheme } from '@/ui/theme';

/** The theme for React Navigation: the background of the screens and the colours of the tab bar. */
export function useNavigationTheme() {
  const { isDark, colors } = useTheme();
  return useMemo(
    () => ({
      ...DefaultTheme,
      dark: isDark,
      colors: {
        ...DefaultTheme.colors,
        background: colors.mainBackground,
        card: colors.mainBackground,
        text: colors.mainForeground,
        border: colors.stroke,
      },
    }),
    [isDark, colors],
  );
}
