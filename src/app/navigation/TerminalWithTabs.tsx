import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { TerminalScreen } from '@/features/accounts/screens';
import { Box } from '@/ui/kit/Box';
import { BottomTabsMenu } from './BottomTabsMenu';

/** The web terminal covers the bottom tabs, so their buttons are repeated below it. */
export function TerminalWithTabs() {
  const insets = useSafeAreaInsets();
  return (
    <Box flex={1} backgroundColor="bgPrimary" style={{ paddingBottom: insets.bottom }}>
      <SafeAreaInsetsContext value={{ ...insets, bottom: 0 }}>
        <TerminalScreen />
      </SafeAreaInsetsContext>
      <BottomTabsMenu />
    </Box>
  );
}
