import type { BonusProgram } from '@/api';
import { activeBonusOf, getBonusCredit } from './bonusRules';

const percent = { transactionValueType: 'percent', value: 50 } as const;
const tiers = [
  { minLimit: 100, maxLimit: 500, value: 20 },
  { minLimit: 500, value: 30 },
];

test.each([
  [123.45, percent, 61.72],
  [123.45, { ...percent, maxCreditValue: 50 }, 50],
  [199.99, { value: 50, minDepositRequired: 200 }, 0],
  [200, { value: 50, minDepositRequired: 200 }, 50],
  [99, { tiersBased: true, tiers }, 0],
  [250, { ...percent, tiersBased: true, tiers }, 50],
  [500, { tiersBased: true, tiers }, 30],
  [250, { tiersBased: true, tiers, minDepositRequired: 300 }, 0],
])('a deposit of %s earns its bonus (%#)', (amount, bonus, credit) => {
  expect(getBonusCredit(amount, bonus)).toBe(credit);
});

const offered = [1, 2].map((id) => ({ id, metaAccountTypeIds: [7] }) as BonusProgram);

test.each([
  ['the first at first', 7, undefined, 1],
  ['the chosen one', 7, { accountId: 10, bonusId: 2 }, 2],
  ['the one that the person came for, whatever the account', 7, { bonusId: 2, orFirst: true }, 2],
  ['the first where that is not on offer', 7, { bonusId: 3, orFirst: true }, 1],
  ['“No bonus” stays', 7, { accountId: 10 }, undefined],
  ['the first again for another account', 7, { accountId: 11 }, 1],
  ['none for another type of account', 8, { accountId: 10, bonusId: 2 }, undefined],
])('%s', (_, typeId, choice, id) => {
  expect(activeBonusOf(offered, { id: 10, typeId }, choice)?.id).toBe(id);
});
