import { type CtStrategy, DbWalletTypeEnumOptions, type MetaAccount, type Psp, type Wallet } from '@/api';
import { formatMoney } from '@/core/money/formatMoney';
import { translate } from '@/i18n/translate';

/** What money moves from and to. Screens hand whole records on, and the fields tell the kind. */
export type FinancialUnit = MetaAccount | Wallet | Psp | CtStrategy;

export enum FinancialUnitTypes {
  account = 'account',
  ldWallet = 'ldWallet',
  wallet = 'wallet',
  psp = 'psp',
  strategy = 'strategy',
  unknown = 'unknown',
}

export const isAccount = (unit: FinancialUnit): unit is MetaAccount => 'isDemo' in unit;

export const isWallet = (unit?: FinancialUnit | null): unit is Wallet =>
  !!unit && 'availableInUsd' in unit && !isAccount(unit);

export const isInternalWallet = (unit?: FinancialUnit | null): unit is Wallet =>
  isWallet(unit) && unit.type === DbWalletTypeEnumOptions.brimoraInternal;

export const isLocalDepositor = (unit?: FinancialUnit | null): unit is Wallet =>
  isWallet(unit) && unit.type === DbWalletTypeEnumOptions.localDepository;

export const isPsp = (unit: FinancialUnit): unit is Psp => 'displayName' in unit;

/** Payment methods carry `params` of their own. */
export const isStrategy = (unit: FinancialUnit): unit is CtStrategy => 'params' in unit && !isPsp(unit);

/** An account and a wallet may share an id: units are the same when kind and id are. */
export function getUnitType(unit: FinancialUnit): FinancialUnitTypes {
  if (isAccount(unit)) return FinancialUnitTypes.account;
  if (isLocalDepositor(unit)) return FinancialUnitTypes.ldWallet;
  if (isWallet(unit)) return FinancialUnitTypes.wallet;
  if (isPsp(unit)) return FinancialUnitTypes.psp;
  if (isStrategy(unit)) return FinancialUnitTypes.strategy;
  return FinancialUnitTypes.unknown;
}

/** Tells units apart: an account and a wallet may share an id. */
export const unitKey = (unit: FinancialUnit) => `${getUnitType(unit)} ${unit.id}`;

/** Knows copies too: the lists are loaded anew all the time. */
export const isSameUnit = (one?: FinancialUnit, other?: FinancialUnit) =>
  !!one && !!other && unitKey(one) === unitKey(other);

/** Everything but trading accounts is kept in dollars. */
export const getUnitCurrency = (unit: FinancialUnit) => (isAccount(unit) ? unit.currency : 'USD');

/** An account need not have a name. */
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
