import { DbWalletTypeEnumOptions, type MetaAccount, type Wallet } from '@/api';
import { platformTabOf } from '@/core/units/accountRules';
import type { FinancialUnit } from '@/core/units/units';
import type { PlatformTab } from '@/ui/kit/PlatformTabs';

export type Direction = 'from' | 'to';

/** A transfer between the user's own units, a deposit from a payment method or a withdrawal to one. */
type OperationType = 'transaction' | 'deposit' | 'withdrawal';

export interface UnitOptions {
  showPrimaryWallet?: boolean;
  showInternalWallet?: boolean;
  showLDWallet?: boolean;
  showAccounts?: boolean;
  /** Replaces the filter by platform tab. */
  accountsFilter?: (account: MetaAccount) => boolean;
}

export interface Movement {
  operationType: OperationType;
  /** The side of a transfer for which a unit is selected. Default: "from". */
  direction?: Direction;
}

/** The lowest balance, in US dollars, from which money can be taken. */
const SMALLEST_SOURCE = 0.01;

/** Returns whether money leaves the selected unit ("from") or reaches it ("to"). */
export const sideOf = ({ operationType, direction = 'from' }: Movement): Direction =>
  ({ transaction: direction, deposit: 'to', withdrawal: 'from' })[operationType] as Direction;

export const hasEnoughFunds = ({ balanceInUsd }: Pick<Wallet, 'balanceInUsd'>, side: Direction) =>
  side === 'to' || balanceInUsd >= SMALLEST_SOURCE;

function isAllowed(account: MetaAccount, movement: Movement): boolean {
  if (movement.operationType === 'deposit') return account.isDepositAllowed;
  if (movement.operationType === 'withdrawal') return account.isWithdrawalAllowed;
  return sideOf(movement) === 'to' ? account.canTransferTo : account.canTransferFrom;
}

interface Choice extends Movement {
  wallets?: readonly Wallet[];
  accounts?: readonly MetaAccount[];
  options?: UnitOptions;
  activeTab: PlatformTab;
}

/** Returns the units from which or to which money can move, in the order of the list. */
export function selectableUnits({
  wallets = [],
  accounts = [],
  options: {
    showPrimaryWallet = true,
    showInternalWallet = true,
    showLDWallet = true,
    showAccounts = true,
    accountsFilter,
  } = {},
  activeTab,
  ...movement
}: Choice): FinancialUnit[] {
  const isTransferTarget = movement.operationType === 'transaction' && movement.direction === 'to';
  const walletTypes: [DbWalletTypeEnumOptions, boolean][] = [
    [DbWalletTypeEnumOptions.primary, showPrimaryWallet],
    [DbWalletTypeEnumOptions.brimoraInternal, showInternalWallet && !isTransferTarget],
    [DbWalletTypeEnumOptions.localDepository, showLDWallet],
  ];
  const isListed = accountsFilter ?? ((account: MetaAccount) => platformTabOf(account) === activeTab);

  return [
    ...walletTypes.flatMap(([type, isShown]) => {
      const wallet = isShown && wallets.find((candidate) => candidate.type === type);
      return wallet ? [wallet] : [];
    }),
    ...accounts.filter(
      (account) => showAccounts && !account.isDemo && isAllowed(account, movement) && isListed(account),
    ),
  ];
}
