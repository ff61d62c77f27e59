import { type CtStrategy, DbWalletTypeEnumOptions, type MetaAccount, type Psp, type Wallet } from '@/api';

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
