import { useMemo } from 'react';
import { api } from '@/api';
import { useAccounts } from '@/core/hooks';
import { overviewUnits } from './overviewUnits';

/** The person's wallets and accounts in the order of the overview. */
export function useOverviewUnits() {
  const { data: accounts } = useAccounts();
  const { data: wallets } = api.user.wallet.useGetAllQuery();
  return useMemo(() => overviewUnits(wallets ?? [], accounts), [wallets, accounts]);
}
