import { act, renderHook } from '@testing-library/react';
import Toast from 'react-native-toast-message';
import type { CtStrategy, MetaAccount, PspDepositAnswer, Wallet } from '@/api';
import { changeApi } from '@/core/http/changeApi';
import { scriptBackend } from '@/core/http/scriptedBackend';
import type { Payment } from '../payment';
import type { PaymentSystemMethod } from '../providers/steps';
import { useMoneyRequest } from './useMoneyRequest';

// The texts are only read for a user who has left the wizard.
const RESULT = {} as PaymentSystemMethod['Complete'];
const WALLET = { id: 1, type: 'primary' } as Wallet;
const STRATEGY = { id: 1, params: {} } as CtStrategy;
// The hook reads only these fields of a payment.
const depositTo = (unit: Wallet | CtStrategy) => ({ paymentType: 'deposit', unit, entries: {} }) as Payment;

function open(payment: Payment) {
  const [finish, lookAgain] = [jest.fn(), jest.fn()];
  const hook = renderHook(() => useMoneyRequest(payment, RESULT, finish, lookAgain));
  return { ...hook, finish, lookAgain };
}

test('shows an uncertain result when the provider cannot read the response to a payment', async () => {
  const { result, finish } = open(depositTo(WALLET));
  const onResponse = () => JSON.parse('<');
  await act(async () => result.current.send({ perform: async () => ({}), onResponse }));
  expect(finish.mock.calls).toEqual([[{ status: 'error', isUncertain: true }]]);
});

test.each([
  ['payment history', WALLET],
  ['investments', STRATEGY],
])('a failed deposit that may have been booked refers the user to the %s', async (place, unit) => {
  const show = jest.spyOn(Toast, 'show').mockReset();
  const { result } = open(depositTo(unit));
  scriptBackend(() => ({ status: 502 }));
  const perform = () => changeApi<PspDepositAnswer>('/api.deposit');
  await act(async () => result.current.send({ perform, onResponse: jest.fn(), staysOnFailure: true }));
  expect(show.mock.calls[0]?.[0].text2).toMatch(new RegExp(`\\n.*your ${place} before`));
});

test('a refusal does not settle whether the payment before it, which got no response, has been made', async () => {
  const { result, finish } = open(depositTo({ ...WALLET, id: 2 }));
  for (const status of [400, 502, 400]) {
    scriptBackend(() => ({ status, body: {} }));
    const perform = () => changeApi<PspDepositAnswer>('/api.deposit');
    await act(async () => result.current.send({ perform, onResponse: jest.fn() }));
  }
  expect(finish.mock.calls.map(([{ isUncertain }]) => isUncertain)).toEqual([false, true, true]);
});

test.each([
  ['a refused proof can be sent again', 400, []],
  ['a proof that may have arrived cannot', 502, [[{ status: 'error', isUncertain: true }]]],
])('after another deposit without a response, %s', async (_, status, endings) => {
  const unit = { ...WALLET, id: status };
  const send = async (payment: Payment, answer: number) => {
    const { result, finish } = open(payment);
    scriptBackend(() => ({ status: answer, body: {} }));
    const perform = () => changeApi<PspDepositAnswer>('/api.deposit');
    await act(async () => result.current.send({ perform, onResponse: jest.fn() }));
    return finish.mock.calls;
  };
  await send(depositTo(unit), 502);
  expect(await send({ ...depositTo(unit), entries: { proof: {} } } as Payment, status)).toEqual(endings);
});

test('a late response is not taken for that of the next payment', async () => {
  jest.useFakeTimers();
  jest.spyOn(Toast, 'show').mockReset();
  const { result } = open(depositTo({ ...WALLET, id: 4 }));
  const answers: (() => void)[] = [];
  const shown: number[] = [];
  for (const id of [1, 2]) {
    const perform = () => new Promise<PspDepositAnswer>((answer) => answers.push(() => answer({ id })));
    const onResponse = () => shown.push(id);
    act(() => result.current.send({ perform, onResponse, staysOnFailure: true }));
    if (id === 1) await act(() => jest.advanceTimersByTimeAsync(120_000));
  }
  jest.useRealTimers();
  for (const answer of answers) await act(async () => answer());
  expect(shown).toEqual([2]);
});

describe('a withdrawal from an account that follows a strategy', () => {
  // The withdrawal reads only these fields of an account.
  const unit = { id: 3, isDemo: false, isInvestor: true } as MetaAccount;
  const formData = { amountFrom: 5, pspCurrency: 'USD' };
  const withdrawal = { paymentType: 'withdrawal', unit, formData } as Payment;

  test.each([
    ['is sent if the account stays connected', true, {}, { sent: 1 }],
    ['leads the user back if it would end the investment', false, {}, { returned: 1 }],
    ['is sent without a check if the user accepts that', false, { acceptsDisconnect: true }, { sent: 1 }],
    ['can be tried again if the connection is lost during the check', 'lost', {}, { told: 1 }],
  ])('%s', async (_, answer, accepted, expected) => {
    const show = jest.spyOn(Toast, 'show').mockReset();
    scriptBackend(() => {
      if (answer === 'lost') throw answer;
      return { body: answer };
    });
    const { result, finish, lookAgain } = open({ ...withdrawal, ...accepted });
    const [perform, onFailure] = [jest.fn(async () => ({})), jest.fn()];
    await act(async () => result.current.send({ perform, onResponse: jest.fn(), onFailure }));
    const texts = show.mock.calls.map(([{ text2 }]) => text2);
    expect({
      sent: perform.mock.calls.length,
      returned: lookAgain.mock.calls.length,
      told: texts.length,
    }).toEqual({ sent: 0, returned: 0, told: 0, ...expected });
    expect(texts.join()).not.toContain('history');
    expect([finish, onFailure].flatMap(({ mock }) => mock.calls)).toEqual([]);
  });

  test('is sent if the user leaves during the check, and its outcome is shown when they return', async () => {
    let answer = () => {};
    scriptBackend(async () => {
      await new Promise<void>((answered) => (answer = answered));
      return { body: true };
    });
    const left = open(withdrawal);
    act(() => left.result.current.send({ perform: async () => ({ id: 7 }), onResponse: jest.fn() }));
    left.unmount();
    const onResponse = jest.fn();
    const { result } = open(withdrawal);
    act(() => result.current.rejoin(withdrawal, { onResponse }));
    // The summary of another withdrawal from this account must not take the response.
    act(() => result.current.rejoin({ ...withdrawal }, { onResponse: jest.fn() }));
    await act(async () => answer());
    expect(onResponse).toHaveBeenCalledWith({ id: 7 });
  });
});
