import { api, type MetaAccount, type Wallet } from '@/api';
import { useAccounts } from '@/core/hooks';
import {
  type FinancialUnit,
  getWithdrawable,
  isAccount,
  isInvestorAccount,
  isPsp,
  isSameUnit,
  isStrategy,
  isWallet,
} from '@/core/utils';

/** A unit that holds the user's own money. */
export type OwnUnit = MetaAccount | Wallet;

export const isOwnUnit = (unit?: FinancialUnit): unit is OwnUnit =>
  !!unit && (isAccount(unit) || isWallet(unit));

/** Returns the amount in the unit's own currency. For wallets, that is the US dollar, and `available` can be missing. */
export function getAvailableForWithdrawal(unit: FinancialUnit): number {
  if (isAccount(unit)) return getWithdrawable(unit);
  return isWallet(unit) ? (unit.available ?? unit.availableInUsd) : 0;
}

export const isServerDown = (unit?: FinancialUnit) =>
  !!unit && isAccount(unit) && unit.metaServerEnabled === false;

/** Moving money out of such an account also removes a part of the bonus. */
export const holdsBonus = (unit: FinancialUnit) =>
  isAccount(unit) &&
  !!unit.bonuses?.some((bonus) => bonus.bonusProgramToUserStatus !== 'archived' && bonus.type !== 'voucher');

/**
 * Moving money out of such an account may disconnect it from its strategy. `isInvestor` also recognises account types
 * that are added later.
 */
export const followsStrategy = (unit: FinancialUnit): unit is MetaAccount =>
  isAccount(unit) && (unit.isInvestor || isInvestorAccount(unit));

export const leavesContest = (unit: FinancialUnit, by: 'deposit' | 'withdrawal') =>
  isAccount(unit) && !!unit.contest?.[`${by}Forbidden`];

/**
 * Returns the latest record of an account, a wallet, a payment method or a strategy, or `undefined` if the unit is no
 * longer in its list. Until the record is loaded, the given object is returned.
 */
export function useFreshUnit<Unit extends FinancialUnit>(unit: Unit | undefined): Unit | undefined {
  const strategyId = unit && isStrategy(unit) ? unit.id : undefined;
  const accounts = useAccounts();
  const { data: wallets } = api.user.wallet.useGetAllQuery();
  const { data: methods } = api.user.psp.useGetAllQuery({ query: { enabled: !!unit && isPsp(unit) } });
  const { data: strategy } = api.user.ct.rating.useGetSingleQuery(strategyId, {
    query: { queryKey: [strategyId], enabled: strategyId !== undefined },
  });
  if (!unit) return undefined;

  let list: readonly FinancialUnit[] | undefined = strategy && [strategy];
  if (isAccount(unit)) list = accounts.isPending || accounts.isLoadingError ? undefined : accounts.data;
  else if (isWallet(unit)) list = wallets;
  else if (isPsp(unit)) list = methods;
  return list ? list.find((other): other is Unit => isSameUnit(other, unit)) : unit;
}
