import { act, renderHook } from '@testing-library/react';
import { AxiosError } from 'axios';
import Toast from 'react-native-toast-message';
import { api } from '@/api';
import { changeApi } from '@/core/http/changeApi';
import { queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { clearToken, setFxToken } from '@/core/stores/auth';
import { type ActionOptions, useAction } from './useAction';

const toast = jest.spyOn(Toast, 'show');
const WALLETS = [api.user.wallet.getAllUrl];

let made = 0;

interface Held {
  answer: (text: string) => void;
  fail: (failure: unknown) => void;
}

/** Creates an action with a unique name. The test resolves or rejects its requests. */
function held(more: Partial<ActionOptions<[], string>> = {}) {
  const requests: Held[] = [];
  const options = {
    name: `action ${made++}`,
    perform: () => {
      changeApi('/api.change');
      return new Promise<string>((answer, fail) => requests.push({ answer, fail }));
    },
    onSuccess: jest.fn(),
    onward: jest.fn(),
    ...more,
  };
  const mount = () => renderHook((key) => useAction({ ...options, key }), { initialProps: more.key });
  const hook = mount();
  const press = () => act(() => void hook.result.current.run());
  const answer = () => act(async () => requests.at(-1)?.answer('done'));
  const fail = (failure: unknown) => act(async () => requests.at(-1)?.fail(failure));
  return { ...options, ...hook, requests, mount, press, answer, fail };
}

beforeEach(() => {
  toast.mockClear();
  setFxToken('first');
  queryClient.setQueryData(WALLETS, []);
  scriptBackend(() => new Promise(() => {}));
});
// Some tests leave an action without a response.
afterEach(clearToken);
afterAll(() => queryClient.clear());

it('runs once for two presses before a re-render, and is busy until the response arrives', async () => {
  const [one, other] = [held({ movesMoney: true }), held()];
  act(() => {
    one.result.current.run();
    one.result.current.run();
  });
  expect([one.requests.length, one.result.current.isBusy, other.result.current.isBusy]).toEqual([
    1,
    true,
    false,
  ]);

  await one.answer();
  expect(one.result.current.isBusy).toBe(false);
  expect(one.onward).toHaveBeenCalledTimes(1);
  expect(queryClient.getQueryState(WALLETS)?.isInvalidated).toBe(true);
});

it.each<[string, (action: ReturnType<typeof held>) => void]>([
  ['has unmounted', (action) => action.unmount()],
  [
    'is still mounted with another key, even if a new component has the old key',
    (action) => {
      action.rerender(2);
      action.mount();
    },
  ],
])('calls `onSuccess` but not `onward` when its component %s', async (_, leave) => {
  const action = held({ key: 1 });
  action.press();
  leave(action);

  await action.answer();
  expect(action.onSuccess).toHaveBeenCalledWith('done');
  expect(action.onward).not.toHaveBeenCalled();
});

it('is still busy when its screen is opened again, and calls `onward` there', async () => {
  const [action, apart] = [held(), held({ perComponent: true })];
  const returned = [action, apart].map((one) => {
    one.press();
    one.unmount();
    const again = one.mount();
    act(() => void again.result.current.run());
    return again.result.current.isBusy;
  });
  expect(returned).toEqual([true, true]);
  expect([action.requests.length, apart.requests.length]).toEqual([1, 2]);

  await action.answer();
  expect(action.onSuccess).toHaveBeenCalledTimes(1);
  expect(action.onward).toHaveBeenCalledWith('done');
});

it('can run again after two minutes without a response, and still reports a late response', async () => {
  jest.useFakeTimers();
  const action = held({ doneText: 'Done after all' });
  action.press();
  await act(() => jest.advanceTimersByTimeAsync(119_000));
  expect(action.result.current.isBusy).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();
  expect(action.result.current.isBusy).toBe(false);
  expect(toast.mock.calls.map(([{ text2 }]) => text2)).toEqual([expect.stringMatching(/\n.*has been done/)]);

  await action.answer();
  expect(toast).toHaveBeenLastCalledWith(expect.objectContaining({ text1: 'Done after all' }));
  expect(action.onSuccess).toHaveBeenCalledTimes(1);
  expect(action.onward).not.toHaveBeenCalled();
});

it('is not given up while its requests make progress', async () => {
  jest.useFakeTimers();
  const pause = () => new Promise((end) => setTimeout(end, 100_000));
  scriptBackend(async (_, sendPart) => {
    await pause();
    sendPart();
    await pause();
    return { body: {} };
  });
  const perform = async () => {
    await changeApi('/api.upload');
    return changeApi<string>('/api.send');
  };
  const action = held({ perform });
  action.press();
  await act(() => jest.advanceTimersByTimeAsync(399_000));
  jest.useRealTimers();
  expect([action.result.current.isBusy, toast.mock.calls]).toEqual([true, []]);
});

it('gives no advice when the outcome has become known, nor an hour after an attempt without a response', async () => {
  jest.useFakeTimers();
  const action = held({ movesMoney: true });
  action.press();
  await act(() => jest.advanceTimersByTimeAsync(120_000));
  jest.useRealTimers();
  const refusal = { data: { message: 'Not enough money' } };
  await action.fail(refusal);
  action.press();
  await action.fail(new AxiosError('Network Error'));
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3_600_000);
  action.press();
  await action.fail(refusal);
  later.mockRestore();
  const isAdvised = toast.mock.calls.map(([{ text2 }]) => !!text2?.includes('payment history'));
  expect(isAdvised).toEqual([true, false, true, false]);
});

it.each([
  ['a refusal', { data: { message: 'Not enough money' } }, /^Not enough money$/],
  ['a lost connection', new AxiosError('Network Error'), /\n.*payment history/],
  ["a gateway's error page", '<html>504</html>', /\n.*payment history/],
])('shows %s in a toast and can run again', async (_, failure, text) => {
  const action = held({ movesMoney: true });
  action.press();
  await action.fail(failure);
  expect(toast.mock.calls.map(([{ text2 }]) => text2)).toEqual([expect.stringMatching(text)]);
  expect(action.onSuccess).not.toHaveBeenCalled();

  action.press();
  expect(action.requests).toHaveLength(2);
});

it('hides its last message when it runs again, but no message of another action', async () => {
  const hide = jest.spyOn(Toast, 'hide').mockReset();
  const [action, other] = [held(), held()];
  action.press();
  await action.fail({});
  action.press();
  expect(hide).toHaveBeenCalledTimes(1);
  await action.fail({});
  other.press();
  await other.fail({});
  action.press();
  expect(hide).toHaveBeenCalledTimes(1);
});

it('repeats its advice, with its button, when the backend refuses the attempt after one without a response', async () => {
  const refusal = { type: 'InvalidCredentials' };
  const action = held({
    addsTo: api.user.ticket.getRangeUrl,
    lookUp: { label: 'Tickets', open: jest.fn() },
  });
  for (const failure of [refusal, new AxiosError('Network Error'), refusal]) {
    action.press();
    await action.fail(failure);
  }
  const advised = () =>
    toast.mock.calls.map(([{ text2, props }]) => [
      !!text2?.includes('see whether it has been done'),
      props.buttonText,
    ]);
  const [without, withButton] = [
    [false, undefined],
    [true, 'Tickets'],
  ];
  expect(advised()).toEqual([without, withButton, withButton]);

  action.press();
  await action.answer();
  action.press();
  await action.fail(refusal);
  expect(advised()).toEqual([without, withButton, withButton, without]);
});

it.each([
  ['a refusal', ({ fail }: Held) => fail({ type: 'InvalidCredentials' })],
  ['a success', ({ answer }: Held) => answer('done')],
])('%s that arrives late does not settle an attempt after it, which got no response', async (_, end) => {
  jest.useFakeTimers();
  const action = held({ movesMoney: true });
  action.press();
  await act(() => jest.advanceTimersByTimeAsync(120_000));
  action.press();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  jest.useRealTimers();
  await action.fail(new AxiosError('Network Error'));
  await act(async () => action.requests[0] && end(action.requests[0]));
  action.press();
  await action.fail({ type: 'InvalidCredentials' });
  expect(toast.mock.lastCall?.[0].text2).toMatch(/payment history/);
});

it('a refusal that arrives late does not settle the attempt before it, which got no response', async () => {
  jest.useFakeTimers();
  const action = held({ movesMoney: true });
  action.press();
  await action.fail(new AxiosError('Network Error'));
  action.press();
  await act(() => jest.advanceTimersByTimeAsync(120_000));
  jest.useRealTimers();
  await action.fail({ type: 'InvalidCredentials' });
  expect(toast.mock.lastCall?.[0].text2).toMatch(/payment history/);
});

it.each<[string, (action: ReturnType<typeof held>) => Promise<void>, unknown]>([
  ['a refusal keeps', ({ fail }) => fail({}), []],
  ['a success keeps', ({ answer }) => answer(), []],
  ['an unknown outcome drops', ({ fail }) => fail(new AxiosError()), undefined],
])('%s the rows of the lists in which the user looks', async (_, end, rows) => {
  const paths = [api.user.funds.trans.getRangeUrl, api.user.ticket.getRangeUrl];
  for (const path of paths) queryClient.setQueryData([path], []);
  const action = held({ movesMoney: true, addsTo: api.user.ticket.getRangeUrl });
  action.press();
  await end(action);
  expect(paths.map((path) => queryClient.getQueryData([path]))).toEqual([rows, rows]);
});

it('shows an error when the response is empty but `onSuccess` needs one', async () => {
  const action = held({ onSuccess: ({ length }: string) => expect(length).toBe(4) });
  action.press();
  await act(async () => action.requests[0]?.answer(null as never));
  expect(toast).toHaveBeenCalledTimes(1);

  action.press();
  await action.answer();
  expect(toast).toHaveBeenCalledTimes(1);
});

it.each([
  [400, 'change', /^Not today$/],
  [503, 'change', /^Not today\n.*payment history/],
  [524, 'change', /^Not today\n.*payment history/],
  [503, 'read before the change', /^Not today$/],
])(
  'shows the message of a response with status %d to a %s, with advice where to look if the outcome is unknown',
  async (status, request, text) => {
    scriptBackend(() => ({ status, body: { data: { message: 'Not today' } } }));
    const { result } = held({
      movesMoney: true,
      perform: async () => {
        if (request !== 'change') await api.user.wallet.getAll();
        return String(await api.user.bonus.program.deactivateBonus(1));
      },
    });
    await act(() => result.current.run());
    expect(toast.mock.calls.map(([{ text2 }]) => text2)).toEqual([expect.stringMatching(text)]);
  },
);

it('shows no timeout after the session has ended', async () => {
  jest.useFakeTimers();
  held().press();
  clearToken();
  await act(() => jest.advanceTimersByTimeAsync(120_000));
  jest.useRealTimers();
  expect(toast).not.toHaveBeenCalled();
});

it('advises a user who is signed out while money is moved to check the outcome, but not once it is known', async () => {
  const [known, unknown] = [held({ movesMoney: true }), held({ movesMoney: true, advice: 'Look here' })];
  known.press();
  await known.answer();
  unknown.press();
  act(clearToken);
  await unknown.answer();
  expect(toast.mock.calls.map(([{ text1 }]) => text1)).toEqual(['Look here']);
});

it('shows the next user nothing about actions of the previous one', async () => {
  const [good, bad] = [held(), held()];
  good.press();
  bad.press();
  clearToken();
  setFxToken('second');
  await good.answer();
  await bad.fail({});
  expect(good.onSuccess).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();
});

it.each([
  ['nobody', undefined],
  ['the next user', 'second'],
])('stops without a message between two requests when %s is signed in by then', async (_, token) => {
  const requests = scriptBackend(() => {
    clearToken();
    if (token) setFxToken(token);
    return { body: [] };
  });
  const { result } = held({
    perform: () => api.user.wallet.getAll().then(() => api.user.rights.get_().then(String)),
  });
  await act(() => result.current.run());
  expect(requests.map(({ path }) => path)).toEqual(WALLETS);
  expect(toast).not.toHaveBeenCalled();
});
