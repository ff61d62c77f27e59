import type { LpRule } from '@/api';
import { type Chip, filterRules, type Group } from './filter';

const RULES: Partial<LpRule>[] = [
  { ruleId: 1, conditions: ['kyc'], consider: 'own' },
  { ruleId: 2, conditions: ['deposit'], consider: 'own', canBeClaimed: true },
  { ruleId: 3, conditions: ['birthday', 'registration'], consider: 'directClientsSum' },
  { ruleId: 4, consider: 'own' },
  { ruleId: 5, ruleHasFinished: true },
  { ruleId: 6, ruleHasPassed: true },
  { ruleId: 7, ruleHasFinished: true, achieved: true },
];

it.each<[Group, Chip[], number[]]>([
  ['active', [], [2, 1, 3, 4]],
  ['past', [], [7]],
  ['active', ['kyc', 'deposit'], [2, 1, 3]],
  ['active', ['kyc', 'own'], [1]],
  ['active', ['partners'], [3]],
])('in the group %s, the chips %j select the rules %j', (group, chips, ids) => {
  // The filter reads only these fields of a rule.
  expect(filterRules(RULES as LpRule[], group, chips).map(({ ruleId }) => ruleId)).toEqual(ids);
});
