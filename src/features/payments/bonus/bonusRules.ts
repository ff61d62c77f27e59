import Decimal from 'decimal.js';
import type { BonusProgram, MetaAccount } from '@/api';

type Programme = Omit<BonusProgram, 'id' | 'type' | 'displayName'>;

/** The user's choice for an account: a programme, or no bonus if `bonusId` is missing. */
export interface BonusChoice {
  /** Missing if the payment was opened from a bonus. The choice then applies to every account. */
  accountId?: number;
  bonusId?: number;
  /** Falls back to the first programme if `bonusId` is not available. */
  orFirst?: boolean;
}

/**
 * Returns the first programme until the user has made a choice. Never returns a programme that the account's type
 * does not support.
 */
export function activeBonusOf(
  bonuses: readonly BonusProgram[],
  account: Pick<MetaAccount, 'id' | 'typeId'>,
  choice?: BonusChoice,
) {
  const isForAccount = choice && (choice.accountId ?? account.id) === account.id;
  const own = isForAccount ? choice : { orFirst: true };
  const bonus = bonuses.find(({ id }) => id === own.bonusId) ?? (own.orFirst ? bonuses[0] : undefined);
  return bonus?.metaAccountTypeIds?.includes(account.typeId) ? bonus : undefined;
}

export const holdsForMethod = ({ pspRefIds }: Programme, methodId: number) =>
  !pspRefIds?.length || pspRefIds.includes(methodId);

export function getMinDepositToGetCredited({ tiersBased, tiers, minDepositRequired }: Programme) {
  if (!tiersBased || !tiers?.length) return minDepositRequired;
  return Math.max(Math.min(...tiers.map(({ minLimit }) => minLimit)), minDepositRequired ?? 0);
}

/** Returns an amount or a percentage, depending on the programme. If two tiers overlap, the later one applies. */
export function getBonusValue(amount: number, bonus: Programme): number {
  if (amount < (getMinDepositToGetCredited(bonus) ?? 0)) return 0;
  if (!bonus.tiersBased) return bonus.value ?? 0;
  const fitting = bonus.tiers?.filter(
    ({ minLimit, maxLimit }) => minLimit <= amount && amount <= (maxLimit ?? amount),
  );
  return fitting?.at(-1)?.value ?? 0;
}

/** The bonus that a deposit earns, rounded down to the cent. */
export function getBonusCredit(amount: number, bonus: Programme): number {
  const value = getBonusValue(amount, bonus);
  if (bonus.transactionValueType !== 'percent') return value;
  const share = new Decimal(amount).times(value).trunc().div(100).toNumber();
  return bonus.maxCreditValue ? Math.min(share, bonus.maxCreditValue) : share;
}
