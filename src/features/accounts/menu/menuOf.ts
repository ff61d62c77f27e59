import { type FinancialUnit, isAccount, isInternalWallet, isLocalDepositor, isWallet } from '@/core/utils';
import type { UnitActions } from './useUnitActions';

type Menu = (keyof UnitActions)[];

/** The buttons for each kind of unit. The first matching rule applies. */
const MENUS: [fits: (unit: FinancialUnit) => boolean, menu: Menu][] = [
  [(unit) => isAccount(unit) && !unit.metaServerEnabled, ['paymentHistory', 'tradesHistory']],
  [
    (unit) => isAccount(unit) && (unit.isDemo || unit.isBonus),
    ['edit', 'paymentHistory', 'tradesHistory', 'changePassword', 'delete'],
  ],
  [isAccount, ['deposit', 'withdrawal', 'transfer', 'more']],
  [isLocalDepositor, ['deposit', 'withdrawal', 'transfer']],
  [isInternalWallet, ['deposit', 'withdrawal', 'transfer']],
  [isWallet, ['withdrawal', 'transfer']],
];

export const menuOf = (unit: FinancialUnit): Menu => MENUS.find(([fits]) => fits(unit))?.[1] ?? [];
