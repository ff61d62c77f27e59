import { api, type MetaAccount, type Wallet } from '@/api';
import { type FinancialUnit, isAccount, isInvestorAccount, isSameUnit, isWallet } from '@/core/utils';

/** A unit that holds the user's own money. */
export type OwnUnit = MetaAccount | Wallet;

export const isOwnUnit = (unit?: FinancialUnit): unit is OwnUnit =>
  !!unit && (isAccount(unit) || isWallet(unit));

/** Returns the amount in the unit's own currency. */
export function getAvailableForWithdrawal(unit: FinancialUnit): number {
  if (isAccount(unit)) return unit.availableForWithdrawal;
  return isWallet(unit) ? unit.available : 0;
}

export const isServerDown = (unit?: FinancialUnit) =>
  !!unit && isAccount(unit) && unit.metaServerEnabled === false;

/** Moving money out of such an account also removes a part of the bonus. */
export const holdsBonus = (unit: FinancialUnit) =>
  isAccount(unit) &&
  !!unit.bonuses?.some((bonus) => bonus.bonusProgramToUserStatus !== 'archived' && bonus.type !== 'voucher');

/** Moving money out of such an account may disconnect it from its strategy. */
export const followsStrategy = (unit: FinancialUnit): unit is MetaAccount =>
  isAccount(unit) && isInvestorAccount(unit);

export const leavesContest = (unit: FinancialUnit, by: 'deposit' | 'withdrawal') =>
  isAccount(unit) && !!unit.contest?.[`${by}Forbidden`];

/**
 * Returns the unit from the latest list of accounts or wallets, or `undefined` if the list no longer contains it.
 * Until the list is loaded, the given object is returned.
 */
export function useFreshUnit<Unit extends FinancialUnit>(unit: Unit | undefined): Unit | undefined {
  const { data: accounts } = api.user.meta.account.useGetAllQuery();
  const { data: wallets } = api.user.wallet.useGetAllQuery();
  if (!isOwnUnit(unit)) return unit;
  const list: FinancialUnit[] | undefined = isAccount(unit) ? accounts : wallets;
  return list ? list.find((other): other is Unit => isSameUnit(other, unit)) : unit;
}
