import Decimal from 'decimal.js';
import { useMemo } from 'react';
import { api, DbWalletTypeEnumOptions } from '@/api';
import { useAccounts } from './useAccounts';

const sum = (amounts: number[]) => Decimal.sum(0, ...amounts).toNumber();

/** What could not be loaded is no figure: a total of nought would frighten its owner. */
const UNKNOWN = Number.NaN;

/** All the person's money in US dollars. */
export function useTotalBalance() {
  const { data: accounts, isLoadingError: areAccountsUnknown } = useAccounts();
  const { data: wallets, isLoadingError: areWalletsUnknown } = api.user.wallet.useGetAllQuery();

  return useMemo(() => {
    const inWallet = (type: DbWalletTypeEnumOptions) =>
      wallets?.find((wallet) => wallet.type === type)?.balanceInUsd ?? (areWalletsUnknown ? UNKNOWN : 0);
    const real = accounts.filter(({ isDemo }) => !isDemo);
    const accountsBalance = areAccountsUnknown
      ? UNKNOWN
      : sum(real.map(({ balanceInUsd }) => Math.max(balanceInUsd, 0)));
    const walletBalance = inWallet(DbWalletTypeEnumOptions.primary);
    const localDepositorBalance = inWallet(DbWalletTypeEnumOptions.localDepository);
    const internalWalletBalance = inWallet(DbWalletTypeEnumOptions.brimoraInternal);
    const totalBalance = sum([accountsBalance, walletBalance, localDepositorBalance, internalWalletBalance]);
    return { accountsBalance, walletBalance, localDepositorBalance, internalWalletBalance, totalBalance };
  }, [accounts, wallets, areAccountsUnknown, areWalletsUnknown]);
}
