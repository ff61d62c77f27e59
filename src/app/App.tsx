import { ThemeProvider } from '@shopify/restyle';
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { warn } from '@/core/errors/logError';
import { useActiveColorScheme } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { initializePushNotifications } from '@/core/push/pushNotifications';
import { CopyTradingVisibilityProvider } from '@/features/copy-trading';
import { isRTL } from '@/i18n';
import { bundleUpdates } from '@/platform/bundle-updates';
import { direction } from '@/platform/direction';
import { ErrorBoundary } from '@/ui/kit/ErrorBoundary';
import { toastConfig } from '@/ui/kit/Toast';
import { darkTheme, lightTheme } from '@/ui/theme';
import { AppNavigation } from './AppNavigation';
import { isDebugBuild } from './debug/backends';
import { DebugMenu } from './debug/DebugMenu';
import { EnvIndicator } from './debug/EnvIndicator';
import { useLinkIntake } from './links/followLinks';
import { MaintenanceScreen } from './maintenance/MaintenanceScreen';
import { useMaintenance } from './maintenance/useMaintenance';
import { GlobalNotifications } from './notices/GlobalNotifications';
import { RootFailure } from './update/RootFailure';

export function App() {
  const theme = useActiveColorScheme() === 'dark' ? darkTheme : lightTheme;
  useEffect(() => {
    initializePushNotifications().catch((error) => warn('Push notifications did not start:', error));
  }, []);
  useLinkIntake();
  const isUnderMaintenance = useMaintenance();

  return (
    <direction.Root rightToLeft={isRTL}>
      <ErrorBoundary
        isFatal={bundleUpdates.isTakenBackByCrash}
        renderFailure={(retry) => <RootFailure onRetry={retry} />}
      >
        <GestureHandlerRootView style={styles.root}>
          <KeyboardProvider>
            <ThemeProvider theme={theme}>
              <QueryClientProvider client={queryClient}>
                <SafeAreaProvider initialMetrics={initialWindowMetrics}>
                  {isUnderMaintenance ? (
                    <MaintenanceScreen />
                  ) : (
                    <CopyTradingVisibilityProvider>
                      <AppNavigation />
                    </CopyTradingVisibilityProvider>
                  )}
                  <GlobalNotifications />
                  {isDebugBuild && <DebugMenu />}
                </SafeAreaProvider>
              </QueryClientProvider>
            </ThemeProvider>
          </KeyboardProvider>
          <Toast config={toastConfig} />
          {isDebugBuild && <EnvIndicator />}
        </GestureHandlerRootView>
      </ErrorBoundary>
    </direction.Root>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
