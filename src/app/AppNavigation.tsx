import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useMemo, useRef } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { setDeeplinkingStatusFromRoute } from '@/core/stores/deeplinks';
import { analytics } from '@/platform/analytics';
import { useTheme } from '@/ui/theme';
import { NavigationStack } from './navigation/NavigationStack';

export function AppNavigation() {
  const { isDark, colors } = useTheme();
  const theme = useMemo(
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

  const lastRoute = useRef<string>(undefined);
  const currentRoute = () => navigationRef.getCurrentRoute()?.name;

  const begin = () => {
    lastRoute.current = currentRoute();
    setDeeplinkingStatusFromRoute(lastRoute.current ?? '');
  };

  const follow = () => {
    const route = currentRoute() ?? 'Unknown';
    setDeeplinkingStatusFromRoute(route);
    if (route !== lastRoute.current) analytics.logScreenView(route).catch(() => {});
    lastRoute.current = route;
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      navigationInChildEnabled
      onReady={begin}
      onStateChange={follow}
    >
      <BottomSheetModalProvider>
        <NavigationStack />
      </BottomSheetModalProvider>
    </NavigationContainer>
  );
}
