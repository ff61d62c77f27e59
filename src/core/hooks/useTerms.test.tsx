import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import { invalidate, queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { useQueryApi } from '@/core/http/useQueryApi';
import { navigationRef } from '@/core/navigation/navigationRef';
import { areAwaited, useTerms } from './useTerms';

const { Navigator, Screen } = createNativeStackNavigator();

let shown: [fee: unknown, isAwaited: boolean];

function Terms() {
  const fee = useQueryApi('/api.fee', {}, { query: useTerms() });
  shown = [fee.data, areAwaited(fee)];
  return null;
}

/** Lets the time pass until the next response would have arrived. */
const pass = (ms = 100) => act(() => jest.advanceTimersByTimeAsync(ms));

it('makes the button wait until the terms have been read anew, on opening, on the way back and every minute', async () => {
  jest.useFakeTimers();
  let fee = 1;
  let status = 200;
  scriptBackend(async () => {
    await new Promise((later) => setTimeout(later, 50));
    return { status, body: fee };
  });
  queryClient.setQueryData(['/api.fee'], 0);
  await pass(1000);
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <Navigator screenOptions={{ animation: 'none' }}>
          <Screen name="Terms" component={Terms} />
          <Screen name="Other">{() => null}</Screen>
        </Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  expect(shown).toEqual([0, true]);
  await pass();
  expect(shown).toEqual([1, false]);

  fee = 2;
  await pass(61_000);
  expect(shown).toEqual([2, false]);

  act(() => navigationRef.dispatch(CommonActions.navigate('Other')));
  fee = 3;
  await pass(1000);
  act(() => navigationRef.goBack());
  expect(shown).toEqual([2, true]);
  await pass();
  expect(shown).toEqual([3, false]);

  fee = 4;
  act(() => void invalidate('/api.fee'));
  await pass(10);
  expect(shown).toEqual([3, true]);
  await pass();
  expect(shown).toEqual([4, false]);

  // The phone's clock is set back.
  fee = 5;
  jest.setSystemTime(Date.now() - 3_600_000);
  await pass(61_000);
  expect(shown).toEqual([5, false]);

  // Without a connection nobody knows whether they still hold. A refusal is told by the request behind the button.
  status = 502;
  await pass(200_000);
  expect(shown).toEqual([5, true]);
  status = 400;
  await pass(200_000);
  expect(shown).toEqual([5, false]);
});
