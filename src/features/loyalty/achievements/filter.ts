import type { LpRule } from '@/api';

export type Group = 'active' | 'past';

type Meaning = { conditions?: LpRule['conditions']; consider?: LpRule['consider'][] };

/** The field values by which each chip selects rules. */
const CHIPS = {
  kyc: { conditions: ['registration', 'verification', 'kyc'] },
  deposit: { conditions: ['firstDeposit', 'deposit'] },
  trading: { conditions: ['openTrades', 'firstTrade', 'tradedLots'] },
  partners: { consider: ['directClients', 'directClientsSum'] },
  own: { consider: ['own'] },
  others: { conditions: ['registrationAnniversary', 'birthday', 'mobileAppInstallation'] },
} satisfies Record<string, Meaning>;

export type Chip = keyof typeof CHIPS;

/** A rule that has ended without being achieved belongs to neither group. */
const isIn = (group: Group, rule: LpRule) =>
  group === 'past' ? rule.achieved : !(rule.achieved || rule.ruleHasFinished || rule.ruleHasPassed);

/**
 * A rule must match one of the chosen `conditions` and one of the chosen `consider` values. Rules whose coins can be
 * claimed come first.
 */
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
