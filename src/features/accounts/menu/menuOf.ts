import { type FinancialUnit, isAccount, isInternalWallet, isLocalDepositor, isWallet } from '@/core/utils';
import type { UnitActions } from './useUnitActions';

type Menu = (keyof UnitActions)[];

/** Returns the buttons for a unit. */
export function menuOf(unit: FinancialUnit): Menu {
  if (isAccount(unit)) {
    if (!unit.metaServerEnabled) return ['paymentHistory', 'tradesHistory'];
    if (unit.isDemo || unit.isBonus)
      return ['edit', 'paymentHistory', 'tradesHistory', 'changePassword', 'delete'];
    return ['deposit', 'withdrawal', 'transfer', 'more'];
  }
  if (isLocalDepositor(unit) || isInternalWallet(unit)) return ['deposit', 'withdrawal', 'transfer'];
  return isWallet(unit) ? ['withdrawal', 'transfer'] : [];
}
