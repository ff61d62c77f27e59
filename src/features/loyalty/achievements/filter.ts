import type { LpRule } from '@/api';

export type Group = 'active' | 'past';

type Meaning = { conditions?: LpRule['conditions']; consider?: LpRule['consider'][] };

/** What each chip stands for. */
const CHIPS = {
  kyc: { conditions: ['registration', 'verification', 'kyc'] },
  deposit: { conditions: ['firstDeposit', 'deposit'] },
  trading: { conditions: ['openTrades', 'firstTrade', 'tradedLots'] },
  partners: { consider: ['directClients', 'directClientsSum'] },
  own: { consider: ['own'] },
  others: { conditions: ['registrationAnniversary', 'birthday', 'mobileAppInstallation'] },
} satisfies Record<string, Meaning>;

export type Chip = keyof typeof CHIPS;

/** A rule that has ended without being achieved is in neither group. */
const isIn = (group: Group, rule: LpRule) =>
  group === 'past' ? rule.achieved : !(rule.achieved || rule.ruleHasFinished || rule.ruleHasPassed);

/** Chips of one kind widen the choice, and the two kinds narrow each other. What can be claimed comes first. */
export function filterRules(rules: readonly LpRule[], group: Group, chips: readonly Chip[]): LpRule[] {
  const meanings = chips.map((chip): Meaning => CHIPS[chip]);
  const conditions = meanings.flatMap((meaning) => meaning.conditions ?? []);
  const consider = meanings.flatMap((meaning) => meaning.consider ?? []);
  const kept = rules.filter(
    (rule) =>
      isIn(group, rule) &&
      (conditions.length === 0 || conditions.some((condition) => rule.conditions?.includes(condition))) &&
      (consider.length === 0 || consider.includes(rule.consider)),
  );
  return [...kept.filter((rule) => rule.canBeClaimed), ...kept.filter((rule) => !rule.canBeClaimed)];
}
