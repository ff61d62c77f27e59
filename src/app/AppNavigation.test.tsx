import { ThemeProvider } from '@shopify/restyle';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, waitFor } from '@testing-library/react';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { api, type UserInfo } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { navigationRef } from '@/core/navigation/navigationRef';
import { clearToken, setFxToken } from '@/core/stores/auth';
import { setUser } from '@/core/stores/userInfo';
import { CopyTradingVisibilityProvider } from '@/features/copy-trading';
import { lightTheme } from '@/ui/theme';
import { AppNavigation } from './AppNavigation';

const currentRoute = () => navigationRef.getCurrentRoute()?.name;
const isShown = (route: string) => waitFor(() => expect(currentRoute()).toBe(route));

let copyTrading = false;

const grantCopyTrading = async (isGranted: boolean) => {
  copyTrading = isGranted;
  await act(async () => {
    await queryClient.invalidateQueries({ queryKey: [api.user.ct.isVisibleUrl] });
    // React Query notifies its observers asynchronously.
    await new Promise((resolve) => setTimeout(resolve));
  });
};

beforeEach(async () => {
  scriptBackend(({ path }) => ({ body: path === api.user.ct.isVisibleUrl ? copyTrading : [] }));
  setUser({ id: 1, preRegistration: false } as UserInfo);
  setFxToken('first');
  render(
    <ThemeProvider theme={lightTheme}>
      <QueryClientProvider client={queryClient}>
        <SafeAreaProvider initialMetrics={{ frame: FRAME, insets: INSETS }}>
          <CopyTradingVisibilityProvider>
            <KeyboardProvider>
              <AppNavigation />
            </KeyboardProvider>
          </CopyTradingVisibilityProvider>
        </SafeAreaProvider>
      </QueryClientProvider>
    </ThemeProvider>,
  );
  await isShown('PinAuthScreen');
});

const FRAME = { x: 0, y: 0, width: 393, height: 852 };
const INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

it('resets to the welcome screen when the session ends, but not when its token is renewed', async () => {
  act(() => navigationRef.navigate('ImageGallery', { images: ['data:,'] }));
  act(() => setFxToken('renewed'));
  expect(currentRoute()).toBe('ImageGallery');

  act(() => clearToken());
  await isShown('Welcome');
  expect(navigationRef.getRootState()?.routes).toHaveLength(1);
});

it('leaves copy-trading screens, and only those, when access to copy trading is revoked', async () => {
  await grantCopyTrading(true);
  act(() => navigationRef.navigate('CreateStrategyScreen'));
  await isShown('CreateStrategyScreen');
  await grantCopyTrading(false);
  await isShown('HomeScreen');

  await grantCopyTrading(true);
  act(() => navigationRef.navigate('SettingsScreen'));
  await grantCopyTrading(false);
  expect(currentRoute()).toBe('SettingsScreen');
});
