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

const KINDS = ['account', 'wallet', 'psp', 'strategy'] as const;

/** The members by which a record is recognised. No other kind of record has both, and the first one is never missing. */
const OWN_MEMBERS = {
  account: ['isDemo', 'balance'],
  wallet: ['availableInUsd', 'available'],
  psp: ['displayName', 'currencies'],
  strategy: ['params', 'numberOfActiveInvestors'],
} as const;

/**
 * The backend may add members to any record, such as a `displayName` to strategies. That must not turn the record into
 * another kind, because the money would go elsewhere. So the first member alone counts only if no kind has both.
 */
const kindOf = (unit: FinancialUnit) =>
  KINDS.find((kind) => OWN_MEMBERS[kind].every((member) => member in unit)) ??
  KINDS.find((kind) => OWN_MEMBERS[kind][0] in unit);

export const isAccount = (unit: FinancialUnit): unit is MetaAccount => kindOf(unit) === 'account';

export const isWallet = (unit?: FinancialUnit | null): unit is Wallet => !!unit && kindOf(unit) === 'wallet';

export const isInternalWallet = (unit?: FinancialUnit | null): unit is Wallet =>
  isWallet(unit) && unit.type === DbWalletTypeEnumOptions.brimoraInternal;

export const isLocalDepositor = (unit?: FinancialUnit | null): unit is Wallet =>
  isWallet(unit) && unit.type === DbWalletTypeEnumOptions.localDepository;

export const isPsp = (unit: FinancialUnit): unit is Psp => kindOf(unit) === 'psp';

export const isStrategy = (unit: FinancialUnit): unit is CtStrategy => kindOf(unit) === 'strategy';

export function getUnitType(unit: FinancialUnit): FinancialUnitTypes {
  const kind = kindOf(unit);
  if (!kind) return FinancialUnitTypes.unknown;
  return isLocalDepositor(unit) ? FinancialUnitTypes.ldWallet : FinancialUnitTypes[kind];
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
