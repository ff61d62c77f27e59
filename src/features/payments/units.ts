import { api, type MetaAccount, type Wallet } from '@/api';
import { type FinancialUnit, isAccount, isInvestorAccount, isSameUnit, isWallet } from '@/core/utils';

/** What holds a balance of the person's own. */
export type OwnUnit = MetaAccount | Wallet;

export const isOwnUnit = (unit?: FinancialUnit): unit is OwnUnit =>
  !!unit && (isAccount(unit) || isWallet(unit));

/** In the unit's own currency. */
export function getAvailableForWithdrawal(unit: FinancialUnit): number {
  if (isAccount(unit)) return unit.availableForWithdrawal;
  return isWallet(unit) ? unit.available : 0;
}

export const isServerDown = (unit?: FinancialUnit) =>
  !!unit && isAccount(unit) && unit.metaServerEnabled === false;

/** Money that leaves such an account takes a part of the bonus with it. */
export const holdsBonus = (unit: FinancialUnit) =>
  isAccount(unit) &&
  !!unit.bonuses?.some((bonus) => bonus.bonusProgramToUserStatus !== 'archived' && bonus.type !== 'voucher');

/** Money that leaves such an account may disconnect it from its strategy. */
export const followsStrategy = (unit: FinancialUnit): unit is MetaAccount =>
  isAccount(unit) && isInvestorAccount(unit);

export const leavesContest = (unit: FinancialUnit, by: 'deposit' | 'withdrawal') =>
  isAccount(unit) && !!unit.contest?.[`${by}Forbidden`];

/** The unit as the lists have it by now, and nothing once they lack it. Its own copy serves until they are there. */
export function useFreshUnit<Unit extends FinancialUnit>(unit: Unit | undefined): Unit | undefined {
  const { data: accounts } = api.user.meta.account.useGetAllQuery();
  const { data: wallets } = api.user.wallet.useGetAllQuery();
  if (!isOwnUnit(unit)) return unit;
  const list: FinancialUnit[] | undefined = isAccount(unit) ? accounts : wallets;
  return list ? list.find((other): other is Unit => isSameUnit(other, unit)) : unit;
}
