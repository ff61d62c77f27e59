import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, waitFor } from '@testing-library/react';
import Toast from 'react-native-toast-message';
import type { MetaAccount, UserInfo, Wallet } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { navigationRef } from '@/core/navigation/navigationRef';
import { setUser } from '@/core/stores/userInfo';
import { useAccounts } from './useAccounts';
import { moneyMayHaveMoved } from './useAction';
import { useDepositWithdrawalHandlers } from './useDepositWithdrawalHandlers';
import { useGetMetaAccountsWithIntervalWhenFocused } from './usePollingWhenFocused';
import { useRegulation } from './useRegulation';
import { useTotalBalance } from './useTotalBalance';

function Probe<Result>({ useResult, result }: { useResult(): Result; result: { current: Result } }) {
  result.current = useResult();
  return null;
}

/** Runs a hook on a home screen, from which a test can navigate to a payment screen. */
function onScreen<Result>(useResult: () => Result) {
  const { Navigator, Screen } = createNativeStackNavigator();
  const result = {} as { current: Result };
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer ref={navigationRef}>
        <Navigator>
          <Screen name="HomeScreen">{() => <Probe useResult={useResult} result={result} />}</Screen>
          <Screen name="PaymentScreen">{() => null}</Screen>
        </Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  return result;
}

const user = (changes: object = {}) =>
  ({
    id: 1,
    status: 'verified',
    confirmation: { email: true, phone: true, profile: true },
    regulation: { canDepositWithoutKyc: true, canOpenRealAccountWithoutKyc: true },
    ...changes,
  }) as UserInfo;

const BOTH = { canDeposit: true, canWithdraw: true };
const account = { id: 1, isDemo: false, isDepositAllowed: false, isWithdrawalAllowed: true } as MetaAccount;
const wallet = { id: 1, availableInUsd: 5 } as Wallet;

beforeEach(() => queryClient.clear());

describe('useRegulation allows', () => {
  const PROFILE = 'You need to complete your verification first';
  const KYC = 'Please complete KYC first';
  const ADDITIONAL = 'Please complete Additional KYC first';
  const DEPOSIT = 'Deposits are currently disabled';
  const UNKNOWN = 'Your permissions could not be loaded. Please try again.';
  const WITHDRAWAL = 'Withdrawals are currently disabled.';

  it.each([
    ['everything to a verified user', user(), BOTH, [true, true, true], []],
    [
      'nothing before the profile is confirmed',
      user({ confirmation: { profile: false } }),
      BOTH,
      [false, false, false],
      [PROFILE, PROFILE],
    ],
    ['no withdrawal before KYC', user({ status: 'inReview' }), BOTH, [true, true, false], [undefined, KYC]],
    [
      'nothing before KYC if the regulation requires it',
      user({ status: 'inReview', regulation: { canDepositWithoutKyc: false } }),
      BOTH,
      [false, false, false],
      [KYC, KYC],
    ],
    [
      'only new accounts during additional KYC',
      user({ additionalStatus: 'inReview' }),
      BOTH,
      [true, false, false],
      [ADDITIONAL, ADDITIONAL],
    ],
    [
      'only new accounts without the rights to move money',
      user(),
      {},
      [true, false, false],
      [DEPOSIT, WITHDRAWAL],
    ],
    [
      'only new accounts if the rights could not be loaded',
      user(),
      undefined,
      [true, false, false],
      [UNKNOWN, UNKNOWN],
    ],
  ])('%s', async (_, person, rights, allowed, [deposit, withdrawal] = []) => {
    setUser(person);
    scriptBackend(() => (rights ? { body: rights } : { status: 400 }));
    const { current: now } = await settled(onScreen(useRegulation));
    expect([now.canOpenRealAccount, now.canDeposit, now.canWithdraw]).toEqual(allowed);
    if (deposit) expect(now.getError('deposit')).toBe(deposit);
    if (withdrawal) expect(now.getError('withdrawal')).toBe(withdrawal);
  });
});

/** Resolves once no request is pending. */
async function settled<Result>(result: Result): Promise<Result> {
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  return result;
}

it('opens the payment screen, or shows why a payment is not allowed', async () => {
  setUser(user());
  scriptBackend(() => ({ body: BOTH }));
  const notices = jest.spyOn(Toast, 'show').mockImplementation();
  const onPress = jest.fn();
  const handlers = await settled(onScreen(() => useDepositWithdrawalHandlers('header', onPress)));

  act(() => handlers.current.handleDepositPress(undefined));
  expect(onPress).not.toHaveBeenCalled();
  act(() => handlers.current.handleDepositPress(account));
  expect(notices.mock.calls).toMatchObject([
    [{ type: 'info', text1: 'Deposit not allowed for this account' }],
  ]);
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeScreen');
  act(() => handlers.current.handleDepositPress(wallet));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'PaymentScreen',
    params: { type: 'deposit', unit: wallet, navigatedFrom: 'header' },
  });
  expect(onPress).toHaveBeenCalledTimes(2);
});

it('the total balance uses the live figures of investor accounts, and leaves out demo accounts and debts on accounts', async () => {
  setUser(user());
  const accounts = [
    { id: 1, balance: 90, balanceInUsd: 100, equity: 100, isInvestor: true, isDemo: false },
    { id: 2, balanceInUsd: -50, isInvestor: false, isDemo: false },
    { id: 3, balanceInUsd: 1000, isInvestor: false, isDemo: true },
    { id: 4, balanceInUsd: 0.7, isInvestor: false, isDemo: false },
  ];
  const answers: Record<string, unknown> = {
    '/api.user.meta.account.getAll': accounts,
    '/api.user.meta.account.getInvestorMetaAccountsInfo': [
      { id: 1, balanceInUsd: 120, equity: 1 },
      { id: 2, balanceInUsd: 9 },
    ],
    '/api.user.wallet.getAll': [
      { type: 'primary', balanceInUsd: 0.1 },
      { type: 'brimoraInternal', balanceInUsd: -5 },
    ],
  };
  scriptBackend(({ path }) => ({ body: answers[path] }));
  const result = await settled(onScreen(() => ({ balance: useTotalBalance(), accounts: useAccounts() })));
  expect(result.current.accounts.data[0]).toMatchObject({ balance: 90, balanceInUsd: 120, equity: 100 });
  expect({ ...result.current.accounts }).toMatchObject({
    data: result.current.accounts.data,
    isLoading: false,
    isSuccess: true,
  });
  expect(result.current.balance).toEqual({
    accountsBalance: 120.7,
    walletBalance: 0.1,
    localDepositorBalance: 0,
    internalWalletBalance: -5,
    totalBalance: 115.8,
  });
});

it.each([
  ['wallet.getAll', { accountsBalance: 0, walletBalance: Number.NaN }],
  ['account.getAll', { accountsBalance: Number.NaN, walletBalance: 0 }],
])('there is no total balance while %s fails', async (read, parts) => {
  scriptBackend(({ path }) => (path.endsWith(read) ? { status: 500 } : { body: [] }));
  const { current: balance } = await settled(onScreen(useTotalBalance));
  expect(balance).toMatchObject({ ...parts, totalBalance: Number.NaN });
});

it('fetches the accounts immediately and every 15 seconds, but only while a registered user sees the screen', async () => {
  jest.useFakeTimers();
  const requests = scriptBackend(() => ({ body: [] }));
  const asked = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms));
    return requests.splice(0).length;
  };
  setUser(user({ preRegistration: true }));
  onScreen(useGetMetaAccountsWithIntervalWhenFocused);
  expect(await asked(20_000)).toBe(0);
  act(() => setUser(user()));
  expect(await asked(30_000)).toBe(3);
  act(() => globalThis.device.background());
  expect(await asked(60_000)).toBe(0);
  act(() => globalThis.device.foreground());
  expect(await asked(10)).toBe(1);
  act(() => navigationRef.navigate('PaymentScreen', { type: 'deposit', navigatedFrom: 'header' }));
  expect(await asked(60_000)).toBe(0);
  act(() => navigationRef.goBack());
  expect(await asked(10)).toBe(1);
  jest.useRealTimers();
});

it('polls the live figures of investor accounts together with the accounts', async () => {
  jest.useFakeTimers();
  setUser(user());
  let balance = 100;
  let status = 200;
  let left = 60;
  scriptBackend(({ path }) =>
    path.endsWith('InvestorMetaAccountsInfo')
      ? { status, body: [{ id: 1, balance }] }
      : { body: [{ id: 1, isInvestor: true, balance: left }] },
  );
  const accounts = onScreen(() => {
    useGetMetaAccountsWithIntervalWhenFocused();
    return useAccounts();
  });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(accounts.current.data).toMatchObject([{ balance: 100 }]);
  balance = 80;
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(accounts.current.data).toMatchObject([{ balance: 80 }]);
  // Without them, the list tells what is left after a payment, and after ten minutes.
  status = 400;
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(accounts.current.data).toMatchObject([{ balance: 80 }]);
  left = 55;
  await act(moneyMayHaveMoved);
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  expect(accounts.current.data).toMatchObject([{ balance: 55 }]);
  status = 200;
  await act(() => jest.advanceTimersByTimeAsync(15_000));
  status = 400;
  await act(() => jest.advanceTimersByTimeAsync(540_000));
  expect(accounts.current.data).toMatchObject([{ balance: 80 }]);
  await act(() => jest.advanceTimersByTimeAsync(120_000));
  expect(accounts.current.data).toMatchObject([{ balance: 55 }]);
  jest.useRealTimers();
});
