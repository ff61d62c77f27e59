import type { ComponentType } from 'react';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box } from '@/ui/kit/Box';
import { BottomTabsMenu } from './BottomTabsMenu';

/** A screen above the bottom tabs that keeps their buttons at its foot. */
export const withTabsMenu = (Screen: ComponentType) =>
  function ScreenWithTabsMenu() {
    const insets = useSafeAreaInsets();
    return (
      <Box flex={1} backgroundColor="bgPrimary" style={{ paddingBottom: insets.bottom }}>
        <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>
          <Screen />
        </SafeAreaInsetsContext>
        <BottomTabsMenu />
      </Box>
    );
  };
