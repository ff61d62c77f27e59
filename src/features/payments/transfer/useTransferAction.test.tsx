import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import type { MetaAccount, Wallet } from '@/api';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { inApp } from '@/ui/inApp';
import { useTransferAction } from './useTransferAction';

const { Navigator, Screen } = createNativeStackNavigator();
// The transfer reads only these fields.
const from = { id: 1, type: 'primary', availableInUsd: 100 } as Wallet;
const to = { id: 2, isDemo: false } as MetaAccount;

const empty = jest.fn();
let press = () => {};
function Form() {
  press = useTransferAction({ from, to, amount: 5 }, false, empty).press;
  return null;
}

test('a late response to a transfer does not empty the form in which the next one stands', async () => {
  jest.useFakeTimers();
  const answers: (() => void)[] = [];
  scriptBackend(async () => {
    await new Promise<void>((answered) => answers.push(answered));
    return { body: true };
  });
  render(
    inApp(
      <NavigationContainer>
        <Navigator>
          <Screen name="Form" component={Form} />
        </Navigator>
      </NavigationContainer>,
    ),
  );
  act(() => press());
  await act(() => jest.advanceTimersByTimeAsync(121_000));
  act(() => press());
  await act(() => jest.advanceTimersByTimeAsync(100));

  const emptied = [];
  for (const answer of answers) {
    emptied.push(empty.mock.calls.length);
    await act(async () => answer());
    await act(() => jest.advanceTimersByTimeAsync(100));
  }
  jest.useRealTimers();
  // The first transfer has emptied the form when its silence became too long.
  expect([...emptied, empty.mock.calls.length]).toEqual([1, 1, 2]);
});
