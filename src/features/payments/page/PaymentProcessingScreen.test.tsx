import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react';
import Toast from 'react-native-toast-message';
import { env } from '@/core/env';
import type { PaymentRedirect } from '@/core/navigation/params';
import { MainStackScreens } from '@/core/navigation/routes';
import { inApp } from '@/ui/inApp';
import { PaymentProcessingScreen } from './PaymentProcessingScreen';

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

Object.assign(env, { SUPPORT_HOST: 'help.broker.example' });

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

const open = (options: Partial<PaymentRedirect> = {}) =>
  render(
    inApp(
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen
            name="PaymentProcessingScreen"
            component={PaymentProcessingScreen}
            initialParams={{ url: 'https://psp.example', redirectType: 'url', ...options }}
          />
          <Stack.Screen name={MainStackScreens.MainBottomTabs}>{() => null}</Stack.Screen>
          <Stack.Screen name={MainStackScreens.PaymentHistory}>{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );

test('passes unhandled events to the provider, which cannot allow an address that the screen refuses', () => {
  // Suppresses the warning of React Navigation that functions in route params cannot be serialised.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const webviewOptions = {
    onShouldStartLoadWithRequest: ({ url }: { url: string }) => !url.endsWith('/advert'),
    onMessage: jest.fn(),
    onFileDownload: jest.fn(),
  };
  open({ webviewOptions });

  act(() => {
    const addresses = ['https://psp.example/pay', 'https://psp.example/advert', 'intent://pay'];
    expect(addresses.map((address) => device.page?.goTo(address))).toEqual([true, false, false]);
    device.page?.message('paid');
    device.page?.message(JSON.stringify({ type: 'SAVE_FILE_URL', payload: 'data:,' }));
    device.page?.download('http://psp.example/receipt');
    device.page?.download('data:,');
  });
  expect(webviewOptions.onMessage.mock.calls).toEqual([[{ data: 'paid' }]]);
  expect(webviewOptions.onFileDownload.mock.calls).toEqual([[{ downloadUrl: 'http://psp.example/receipt' }]]);
});

describe('a window over the checkout', () => {
  const BANK_APP = 'ipn://pay';
  const shown = () => screen.getAllByTitle('Web view').map((frame) => frame.getAttribute('src'));
  const openWindow = (url: string) => act(() => device.page?.openWindow(url));
  let time = Date.now();
  /** Simulates a slow double tap, of which only the first press may count. */
  const goBack = () => {
    for (const wait of [1000, 400]) {
      time += wait;
      act(() => void device.back());
    }
  };
  beforeEach(() => {
    jest.spyOn(Date, 'now').mockImplementation(() => time);
    open();
  });
  afterEach(() => jest.restoreAllMocks());

  test.each([
    ['its page cannot be loaded', () => device.page?.fail()],
    ['its address leads to another app', () => device.page?.goTo(BANK_APP)],
    ['the user goes back', goBack],
  ])('closes when %s, and leaves the pages below unchanged', (_, close) => {
    const [checkout] = screen.getAllByTitle('Web view');
    for (const name of ['terms', 'privacy']) openWindow(`https://psp.example/${name}`);
    act(() => void close());
    expect(shown()).toEqual(['https://psp.example', 'https://psp.example/terms']);
    goBack();
    expect(screen.getAllByTitle('Web view')).toEqual([checkout]);
    time += 1000;
    expect(device.back()).toBe(false);
  });

  test('follows the address rules of the checkout, and can lead back to the app', () => {
    device.opened.length = 0;
    for (const url of [BANK_APP, 'intent://pay']) openWindow(url);
    expect([shown(), device.opened]).toEqual([['https://psp.example'], [BANK_APP]]);
    openWindow('https://bank.example');
    act(() => void device.page?.goTo('https://help.broker.example'));
    expect(navigation.getCurrentRoute()?.name).toBe(MainStackScreens.PaymentHistory);
  });

  test.each([
    ['momo://pay', ['https://psp.example'], ['The link could not be opened']],
    [
      'intent://pay#Intent;scheme=momo;S.browser_fallback_url=https%3A%2F%2Fmomo.example%2F?a=1&b=2;end',
      ['https://psp.example', 'https://momo.example/?a=1&b=2'],
      [],
    ],
    [
      'intent://momo.example/pay#Intent;scheme=https;package=com.momo;end',
      ['https://psp.example', 'https://momo.example/pay'],
      [],
    ],
  ])('shows the web page of a missing app, or tells the user: %s', async (address, pages, told) => {
    device.missingApps = ['momo:'];
    const show = jest.spyOn(Toast, 'show').mockImplementation();
    await act(async () => void device.page?.goTo(address));
    expect(shown()).toEqual(pages);
    expect(show.mock.calls.map(([toast]) => toast.text1)).toEqual(told);
  });

  test('that only leads to the web page of an app makes way for it', () => {
    openWindow('https://momo.example/open');
    act(() => void device.page?.goTo('intent://momo.example/pay#Intent;scheme=https;package=com.momo;end'));
    expect(shown()).toEqual(['https://psp.example', 'https://momo.example/pay']);
  });

  test('that fails under another one leaves that one unchanged', () => {
    openWindow('https://bank.example');
    const lower = device.page;
    openWindow('https://bank.example/card');
    const [checkout, , card] = screen.getAllByTitle('Web view');
    // A page can report more than one failure before it is gone.
    act(() => {
      lower?.fail();
      lower?.fail();
    });
    expect(screen.getAllByTitle('Web view')).toEqual([checkout, card]);
    goBack();
    expect(screen.getAllByTitle('Web view')).toEqual([checkout]);
  });
});
