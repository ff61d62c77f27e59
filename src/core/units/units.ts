import { type CtStrategy, DbWalletTypeEnumOptions, type MetaAccount, type Psp, type Wallet } from '@/api';
import { formatMoney } from '@/core/money/formatMoney';
import { translate } from '@/i18n/translate';

/** A source or target of money. Screens pass whole records, and the fields show which kind a record is. */
export type FinancialUnit = MetaAccount | Wallet | Psp | CtStrategy;

export enum FinancialUnitTypes {
  account = 'account',
  ldWallet = 'ldWallet',
  wallet = 'wallet',
  psp = 'psp',
  strategy = 'strategy',
  unknown = 'unknown',
}

/**
 * The backend may add members to any record, such as a `displayName` to strategies. That must not turn the record into
 * another kind, because the money would go elsewhere. Strategies and payment methods are known by these two members, and
 * have no balance.
 */
const hasInvestors = (unit: FinancialUnit) => 'numberOfActiveInvestors' in unit;
const isOffered = (unit: FinancialUnit) =>
  (hasInvestors(unit) || 'needWithdrawalBankApproval' in unit) && !('balance' in unit);

export const isAccount = (unit: FinancialUnit): unit is MetaAccount => 'isDemo' in unit && !isOffered(unit);

export const isWallet = (unit?: FinancialUnit | null): unit is Wallet =>
  !!unit && 'availableInUsd' in unit && !isAccount(unit) && !isOffered(unit);

export const isInternalWallet = (unit?: FinancialUnit | null): unit is Wallet =>
  isWallet(unit) && unit.type === DbWalletTypeEnumOptions.brimoraInternal;

export const isLocalDepositor = (unit?: FinancialUnit | null): unit is Wallet =>
  isWallet(unit) && unit.type === DbWalletTypeEnumOptions.localDepository;

export const isPsp = (unit: FinancialUnit): unit is Psp =>
  'displayName' in unit && !hasInvestors(unit) && !isAccount(unit) && !isWallet(unit);

/** Payment methods have `params` too. */
export const isStrategy = (unit: FinancialUnit): unit is CtStrategy =>
  'params' in unit && !isPsp(unit) && !isAccount(unit) && !isWallet(unit);

export function getUnitType(unit: FinancialUnit): FinancialUnitTypes {
  if (isAccount(unit)) return FinancialUnitTypes.account;
  if (isLocalDepositor(unit)) return FinancialUnitTypes.ldWallet;
  if (isWallet(unit)) return FinancialUnitTypes.wallet;
  if (isPsp(unit)) return FinancialUnitTypes.psp;
  if (isStrategy(unit)) return FinancialUnitTypes.strategy;
  return FinancialUnitTypes.unknown;
}

/** Identifies a unit. The id alone does not, because an account and a wallet can share one. */
export const unitKey = (unit: FinancialUnit) => `${getUnitType(unit)} ${unit.id}`;

/** Compares by kind and id, because a refetch creates new objects. */
export const isSameUnit = (one?: FinancialUnit, other?: FinancialUnit) =>
  !!one && !!other && unitKey(one) === unitKey(other);

/** All units except trading accounts are kept in US dollars. */
export const getUnitCurrency = (unit: FinancialUnit) => (isAccount(unit) ? unit.currency : 'USD');

/** The name is optional, because an account need not have one. */
export const getAccountName = (name: string | null | undefined, login?: number) =>
  (name || translate('common:units.account')) + (login ? ` (${login})` : '');

interface ShownParts {
  showAccountLogin?: boolean;
  showBalance?: boolean;
}

export function getUnitName(
  unit: FinancialUnit,
  { showAccountLogin = true, showBalance = false }: ShownParts = {},
): string {
  if (isPsp(unit)) return unit.displayName;
  if (isStrategy(unit)) return unit.name;
  if (!isAccount(unit) && !isWallet(unit)) return '';

  const balance = showBalance ? ` ${formatMoney(unit.balance, { currency: unit.currency })}` : '';
  if (isInternalWallet(unit)) return translate('common:units.internal_wallet') + balance;
  if (isLocalDepositor(unit)) return translate('common:units.local_depositor') + balance;
  if (isWallet(unit)) return translate('common:units.wallet') + balance;
  return getAccountName(unit.name, showAccountLogin ? unit.login : undefined) + balance;
}
