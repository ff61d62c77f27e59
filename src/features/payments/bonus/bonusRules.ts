import Decimal from 'decimal.js';
import type { BonusProgram, MetaAccount } from '@/api';

type Programme = Omit<BonusProgram, 'id' | 'type' | 'displayName'>;

/** What the person has said for an account: a programme, or none at all. */
export interface BonusChoice {
  /** For every account when it is left out, as in the wish that a person came with. */
  accountId?: number;
  bonusId?: number;
  /** The first programme where the named one is not on offer. */
  orFirst?: boolean;
}

/** The first programme, until the person has chosen; never one that the account's type cannot carry. */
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

/** An amount or a percentage, by the programme's kind. Of tiers that overlap the later one counts. */
export function getBonusValue(amount: number, bonus: Programme): number {
  if (amount < (getMinDepositToGetCredited(bonus) ?? 0)) return 0;
  if (!bonus.tiersBased) return bonus.value ?? 0;
  const fitting = bonus.tiers?.filter(
    ({ minLimit, maxLimit }) => minLimit <= amount && amount <= (maxLimit ?? amount),
  );
  return fitting?.at(-1)?.value ?? 0;
}

/** What a deposit earns, cut down to the cent. */
export function getBonusCredit(amount: number, bonus: Programme): number {
  const value = getBonusValue(amount, bonus);
  if (bonus.transactionValueType !== 'percent') return value;
  const share = new Decimal(amount).times(value).trunc().div(100).toNumber();
  return bonus.maxCreditValue ? Math.min(share, bonus.maxCreditValue) : share;
}
