import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { inApp } from '@/ui/inApp';
import { PaymentProcessingScreen } from './PaymentProcessingScreen';

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));

const Stack = createNativeStackNavigator();

test('a provider hears of what the screen leaves to it, and cannot allow what the screen refuses', () => {
  // The navigation's note that functions in a route cannot be stored.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const webviewOptions = {
    onShouldStartLoadWithRequest: ({ url }: { url: string }) => !url.endsWith('/advert'),
    onMessage: jest.fn(),
    onFileDownload: jest.fn(),
  };
  render(
    inApp(
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen
            name="PaymentProcessingScreen"
            component={PaymentProcessingScreen}
            initialParams={{ url: 'https://psp.example', redirectType: 'url', webviewOptions }}
          />
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );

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
