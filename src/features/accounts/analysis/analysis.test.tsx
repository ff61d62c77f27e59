import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ThemeProvider } from '@shopify/restyle';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { lightTheme } from '@/ui/theme';

globalThis.settings = { ANALYSIS_VENDOR_URL: 'https://vendor.example', ANALYSIS_VENDOR_KEY: 'our-key' };

// `require` instead of `import`, because the modules read the settings when they load.
const { AnalysisDisclaimerScreen } =
  require('./AnalysisDisclaimerScreen') as typeof import('./AnalysisDisclaimerScreen');
const { AnalysisTabsScreen } = require('./AnalysisTabsScreen') as typeof import('./AnalysisTabsScreen');
const { navigationRef } =
  require('@/core/navigation/navigationRef') as typeof import('@/core/navigation/navigationRef');
const { queryClient } = require('@/core/http/queryClient') as typeof import('@/core/http/queryClient');
const { scriptBackend } =
  require('@/core/http/scriptedBackend') as typeof import('@/core/http/scriptedBackend');

const route = () => navigationRef.getCurrentRoute();
const press = async (name: string) => fireEvent.click(await screen.findByText(name));

beforeEach(() => {
  const { Navigator, Screen } = createNativeStackNavigator();
  render(
    <ThemeProvider theme={lightTheme}>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer ref={navigationRef}>
          <Navigator screenOptions={{ headerShown: false }}>
            <Screen name="AnalysisDisclaimerScreen" component={AnalysisDisclaimerScreen} />
            <Screen name="AnalysisTabsScreen" component={AnalysisTabsScreen} />
            <Screen name="MainBottomTabsScreen">{() => null}</Screen>
          </Navigator>
        </NavigationContainer>
      </QueryClientProvider>
    </ThemeProvider>,
  );
});

it("shows the vendor's pages after the user has accepted the terms", async () => {
  let status = 500;
  const requests = scriptBackend(() => ({ status }));
  await press('I agree');
  await waitFor(() => expect(requests).toHaveLength(1));
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  expect(route()?.name).toBe('AnalysisDisclaimerScreen');
  status = 200;
  await press('I agree');
  await waitFor(() => expect(route()?.name).toBe('AnalysisTabsScreen'));

  await press('Economic Calendar');
  const { page } = globalThis.device;
  expect(page?.source).toMatchObject({ baseUrl: 'https://vendor.example' });
  expect(page?.source).toMatchObject({
    html: expect.stringMatching(
      /LOCALE = "en-GB".*src="https:\/\/vendor.example\/widgets\/economicCalendar.js\?apiKey=our-key"/s,
    ),
  });

  await press('AnalysisIQ');
  act(() => globalThis.device.page?.openWindow('https://vendor.example/trade'));
  await waitFor(() => expect(route()).toMatchObject({ params: { screen: 'HomeScreen' } }));
});

it('downloads the plug-in for the chosen terminal', async () => {
  jest.spyOn(window, 'open').mockImplementation();
  act(() => navigationRef.navigate('AnalysisTabsScreen'));
  await press('Telegram & Signal Centre');
  await press('Download');
  await press('MT4');
  await press('here');
  expect(globalThis.device.opened).toEqual([
    'https://vendor.example/metatrader/downloadmt5installer?apiKey=our-key&isFull=true&locale=en-GB',
    'https://vendor.example/metatrader/DownloadMt4Installer?apiKey=our-key&isFull=true',
  ]);
});
