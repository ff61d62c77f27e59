import { DefaultTheme } from '@react-navigation/native';
import { useMemo } from 'react';
import { useTheme } from '@/ui/theme';

/** What lies behind the screens, and the tab bar. */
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
