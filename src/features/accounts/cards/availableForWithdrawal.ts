import type { MetaAccount, MetaAccountBonus } from '@/api';

/** What may leave an account, in its currency. */
export function availableForWithdrawal(
  { isDemo, type, availableForWithdrawal: available }: MetaAccount,
  bonus?: MetaAccountBonus,
): number {
  if (isDemo) return 0;
  if (type === 'Welcome Bonus') return bonus?.availableAmountForTransfer ?? 0;
  return Math.max(available ?? 0, 0);
}
