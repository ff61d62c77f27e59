import { DbWalletTypeEnumOptions, type MetaAccount, type Wallet } from '@/api';

const { primary, brimoraInternal, localDepository } = DbWalletTypeEnumOptions;

/** One wallet of each kind comes first, then the real accounts, the demo accounts last. */
export const overviewUnits = (wallets: Wallet[], accounts: MetaAccount[]): (Wallet | MetaAccount)[] => [
  ...[primary, brimoraInternal, localDepository].flatMap(
    (kind) => wallets.find(({ type }) => type === kind) ?? [],
  ),
  ...accounts.filter(({ isDemo }) => !isDemo),
  ...accounts.filter(({ isDemo }) => isDemo),
];
