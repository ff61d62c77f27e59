import { useEffect, useMemo, useRef, useState } from 'react';
import { api, DbWalletTypeEnumOptions, type MetaAccount, type Wallet } from '@/api';
import { useAccounts } from '@/core/hooks';
import { type FinancialUnit, isSameUnit } from '@/core/utils';

const { primary, brimoraInternal, localDepository } = DbWalletTypeEnumOptions;

/** One wallet of each kind comes first, then the real accounts, the demo accounts last. */
const overviewUnits = (wallets: Wallet[], accounts: MetaAccount[]): (Wallet | MetaAccount)[] => [
  ...[primary, brimoraInternal, localDepository].flatMap(
    (kind) => wallets.find(({ type }) => type === kind) ?? [],
  ),
  ...accounts.filter(({ isDemo }) => !isDemo),
  ...accounts.filter(({ isDemo }) => isDemo),
];

/** The person's wallets and accounts in the order of the overview. */
export function useOverviewUnits() {
  const { data: accounts } = useAccounts();
  const { data: wallets } = api.user.wallet.useGetAllQuery();
  return useMemo(() => overviewUnits(wallets ?? [], accounts), [wallets, accounts]);
}

/**
 * The unit that is shown, as fresh as the lists are, and the function that chooses another one. Without a choice,
 * and once the chosen one has gone from the lists, it is the first.
 */
export function useSelectedUnit(units: readonly FinancialUnit[], given?: FinancialUnit) {
  const [chosen, select] = useState(given);
  const listed = units.find((unit) => isSameUnit(unit, chosen));

  const lastListed = useRef(listed);
  useEffect(() => {
    if (listed) lastListed.current = listed;
  }, [listed]);

  // What was never in the lists may be newer than they are.
  const isGone = !listed && isSameUnit(lastListed.current, chosen);
  return [listed ?? (isGone ? units[0] : (chosen ?? units[0])), select] as const;
}
