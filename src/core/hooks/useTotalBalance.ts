import Decimal from 'decimal.js';
import { useMemo } from 'react';
import { api, DbWalletTypeEnumOptions } from '@/api';
import { useUserInfo } from '@/core/stores/userInfo';
import { useAccounts } from './useAccounts';

const sum = (amounts: number[]) => Decimal.sum(0, ...amounts).toNumber();

/** The value of amounts that have not loaded. A total of 0 would alarm the user. */
const UNKNOWN = Number.NaN;

/** Returns all of the user's money in US dollars. */
export function useTotalBalance() {
  const { data: accounts } = useAccounts();
  const areAccountsUnknown = !api.user.meta.account.useGetAllQuery().data;
  const { data: wallets } = api.user.wallet.useGetAllQuery();
  // A user who has not completed the registration has no money, and the queries for accounts and wallets are
  // disabled.
  const unknown = useUserInfo((state) => state.user?.preRegistration) ? 0 : UNKNOWN;

  return useMemo(() => {
    const inWallet = (type: DbWalletTypeEnumOptions) =>
      wallets?.find((wallet) => wallet.type === type)?.balanceInUsd ?? (wallets ? 0 : unknown);
    const real = accounts.filter(({ isDemo }) => !isDemo);
    const accountsBalance = areAccountsUnknown
      ? unknown
      : sum(real.map(({ balanceInUsd }) => Math.max(balanceInUsd, 0)));
    const walletBalance = inWallet(DbWalletTypeEnumOptions.primary);
    const localDepositorBalance = inWallet(DbWalletTypeEnumOptions.localDepository);
    const internalWalletBalance = inWallet(DbWalletTypeEnumOptions.brimoraInternal);
    const totalBalance = sum([accountsBalance, walletBalance, localDepositorBalance, internalWalletBalance]);
    return { accountsBalance, walletBalance, localDepositorBalance, internalWalletBalance, totalBalance };
  }, [accounts, wallets, areAccountsUnknown, unknown]);
}
