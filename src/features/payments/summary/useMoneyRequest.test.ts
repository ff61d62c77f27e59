import { act, renderHook } from '@testing-library/react';
import Toast from 'react-native-toast-message';
import type { CtStrategy, Wallet } from '@/api';
import { changeApi } from '@/core/http/changeApi';
import { scriptBackend } from '@/core/http/scriptedBackend';
import type { Payment, PaymentSystemMethod } from '../providers/steps';
import { useMoneyRequest } from './useMoneyRequest';

// The texts are only read for a user who has left the wizard.
const RESULT = {} as PaymentSystemMethod['Complete'];
const WALLET = { id: 1, type: 'primary' } as Wallet;
const STRATEGY = { id: 1, params: {} } as CtStrategy;
// The hook reads only these fields of a payment.
const depositTo = (unit: Wallet | CtStrategy) => ({ paymentType: 'deposit', unit }) as Payment;

test('shows an uncertain result when the provider cannot read the response to a payment', async () => {
  const finish = jest.fn();
  const { result } = renderHook(() => useMoneyRequest(depositTo(WALLET), RESULT, finish, () => true));
  await act(async () => result.current.send({ perform: async () => '<', onward: JSON.parse }));
  expect(finish.mock.calls).toEqual([[{ status: 'error', isUncertain: true }]]);
});

test.each([
  ['payment history', WALLET],
  ['investments', STRATEGY],
])('a failed deposit that may have been booked refers the user to the %s', async (place, unit) => {
  const show = jest.spyOn(Toast, 'show').mockReset();
  const { result } = renderHook(() => useMoneyRequest(depositTo(unit), RESULT, jest.fn(), () => true));
  scriptBackend(() => ({ status: 502 }));
  const perform = () => changeApi('/api.deposit');
  await act(async () => result.current.send({ perform, onward: jest.fn(), staysOnFailure: true }));
  expect(show.mock.calls[0]?.[0].text2).toMatch(new RegExp(`\\n.*your ${place} before`));
});

test('a refusal does not settle whether the payment before it, which got no response, has been made', async () => {
  const finish = jest.fn();
  const payment = depositTo({ ...WALLET, id: 2 });
  const { result } = renderHook(() => useMoneyRequest(payment, RESULT, finish, () => true));
  for (const status of [400, 502, 400]) {
    scriptBackend(() => ({ status, body: {} }));
    const perform = () => changeApi('/api.deposit');
    await act(async () => result.current.send({ perform, onward: jest.fn() }));
  }
  expect(finish.mock.calls.map(([{ isUncertain }]) => isUncertain)).toEqual([false, true, true]);
});
