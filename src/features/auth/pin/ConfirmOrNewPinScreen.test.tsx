import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { ThemeProvider } from '@shopify/restyle';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { useAuth } from '@/core/stores/auth';
import { crashReporter } from '@/platform/crash-reporter';
import { lightTheme } from '@/ui/theme';
import { ConfirmOrNewPinScreen } from './ConfirmOrNewPinScreen';

const Stack = createNativeStackNavigator();
const Settings = () => <Text>settings {JSON.stringify(useRoute().params)}</Text>;

async function open(params?: { confirmOnly: boolean }) {
  useAuth.getState().setPin('0123');
  await act(async () => {
    render(
      <ThemeProvider theme={lightTheme}>
        <NavigationContainer
          initialState={{
            index: 1,
            routes: [{ name: 'ProfileSettingsScreen' }, { name: 'ConfirmOrNewPin', params }],
          }}
        >
          <Stack.Navigator>
            <Stack.Screen name="ProfileSettingsScreen" component={Settings} />
            <Stack.Screen name="ConfirmOrNewPin" component={ConfirmOrNewPinScreen} />
          </Stack.Navigator>
        </NavigationContainer>
      </ThemeProvider>,
    );
  });
}

/** Presses all keys before the next render, as fast touches do on a busy device. */
const press = (keys: string) =>
  act(() => {
    for (const key of keys) {
      fireEvent.click(key === '<' ? screen.getByLabelText('Delete') : screen.getByText(key));
    }
  });
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('changes the PIN once the user has entered the old PIN and repeated the new one', async () => {
  await open();
  press('3210');
  expect(device.said.at(-1)).toBe('Wrong PIN');
  await pass(1000);
  press('0123');
  await pass(500);
  press('55667<<<');
  screen.getByText('Create new pin');
  press('661111');
  await pass(1000);
  screen.getByText('Re-enter your PIN');
  press('5566');
  await pass(500);
  screen.getByText('settings {"isReturnFromPinChange":true}');
  expect(useAuth.getState().pin).toBe('5566');
});

it('only confirms the PIN with `confirmOnly`, and keeps its digits out of the session replay', async () => {
  const lookAway = jest.spyOn(crashReporter, 'lookAway');
  await open({ confirmOnly: true });
  expect(lookAway).toHaveBeenCalled();
  press('0123');
  await pass(500);
  screen.getByText('settings {"isReturnFromPinConfirm":true}');
  expect(useAuth.getState().pin).toBe('0123');
});
