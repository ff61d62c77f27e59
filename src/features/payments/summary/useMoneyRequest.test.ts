import { act, renderHook } from '@testing-library/react';
import Toast from 'react-native-toast-message';
import type { CtStrategy, Wallet } from '@/api';
import type { CompleteScreenStrategy, Payment } from '../providers/strategies';
import { useMoneyRequest } from './useMoneyRequest';

// Its texts are read only for a person who has left.
const RESULT = {} as CompleteScreenStrategy;
const WALLET = { id: 1, type: 'primary' } as Wallet;
const STRATEGY = { id: 1, params: {} } as CtStrategy;
// Only its summary reads the rest.
const depositTo = (unit: Wallet | CtStrategy) => ({ paymentType: 'deposit', unit }) as Payment;

test('an answer that its provider cannot read does not leave the person at a button that pays again', async () => {
  const finish = jest.fn();
  const { result } = renderHook(() => useMoneyRequest(depositTo(WALLET), RESULT, finish));
  await act(async () => result.current.send({ perform: async () => '<', onward: JSON.parse }));
  expect(finish.mock.calls).toEqual([[{ status: 'error', isUncertain: true }]]);
});

test.each([
  ['payment history', WALLET],
  ['investments', STRATEGY],
])('silence after a deposit points to the %s', async (place, unit) => {
  const show = jest.spyOn(Toast, 'show').mockReset();
  const { result } = renderHook(() => useMoneyRequest(depositTo(unit), RESULT, jest.fn()));
  const perform = () => Promise.reject('502 Bad Gateway');
  await act(async () => result.current.send({ perform, onward: jest.fn(), staysOnFailure: true }));
  expect(show.mock.calls[0]?.[0].text2).toMatch(new RegExp(`\\n.*your ${place} before`));
});
