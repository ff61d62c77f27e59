import { useEffect, useMemo, useRef, useState } from 'react';
import { api, DbWalletTypeEnumOptions, type MetaAccount, type Wallet } from '@/api';
import { useAccounts } from '@/core/hooks';
import { type FinancialUnit, isSameUnit } from '@/core/utils';

const { primary, brimoraInternal, localDepository } = DbWalletTypeEnumOptions;

/** Returns the first wallet of each kind, then the real accounts, then the demo accounts. */
const overviewUnits = (wallets: Wallet[], accounts: MetaAccount[]): (Wallet | MetaAccount)[] => [
  ...[primary, brimoraInternal, localDepository].flatMap(
    (kind) => wallets.find(({ type }) => type === kind) ?? [],
  ),
  ...accounts.filter(({ isDemo }) => !isDemo),
  ...accounts.filter(({ isDemo }) => isDemo),
];

export function useOverviewUnits() {
  const { data: accounts } = useAccounts();
  const { data: wallets } = api.user.wallet.useGetAllQuery();
  return useMemo(() => overviewUnits(wallets ?? [], accounts), [wallets, accounts]);
}

/**
 * Returns the selected unit with its latest data from `units`, and a function that selects another unit. Defaults to
 * the first unit, also when the selected unit has disappeared from `units`.
 */
export function useSelectedUnit(units: readonly FinancialUnit[], given?: FinancialUnit) {
  const [chosen, select] = useState(given);
  const listed = units.find((unit) => isSameUnit(unit, chosen));

  const lastListed = useRef(listed);
  useEffect(() => {
    if (listed) lastListed.current = listed;
  }, [listed]);

  // A unit that has never been in `units` may be newer than the loaded lists, so it stays selected.
  const isGone = !listed && isSameUnit(lastListed.current, chosen);
  return [listed ?? (isGone ? units[0] : (chosen ?? units[0])), select] as const;
}
