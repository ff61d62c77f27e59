import type { BonusProgram } from '@/api';
import { activeBonusOf, getBonusCredit, holdsForMethod } from './bonusRules';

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
])('calculates the bonus for a deposit of %s (%#)', (amount, bonus, credit) => {
  expect(getBonusCredit(amount, bonus)).toBe(credit);
});

const offered = [1, 2].map((id) => ({ id, metaAccountTypeIds: [7] }) as BonusProgram);

test.each([
  ['the first bonus by default', 7, undefined, 1],
  ['the chosen bonus', 7, { accountId: 10, bonusId: 2 }, 2],
  ['the bonus from which the payment was opened, for any account', 7, { bonusId: 2, orFirst: true }, 2],
  ['the first bonus if that one is not available', 7, { bonusId: 3, orFirst: true }, 1],
  ['no bonus after the user has chosen “No bonus”', 7, { accountId: 10 }, undefined],
  ['the first bonus again for another account', 7, { accountId: 11 }, 1],
  [
    'no bonus if the programme does not support the account type',
    8,
    { accountId: 10, bonusId: 2 },
    undefined,
  ],
])('selects %s', (_, typeId, choice, id) => {
  expect(activeBonusOf(offered, { id: 10, typeId }, choice)?.id).toBe(id);
});

test.each([
  [undefined, true],
  [[], true],
  [[4, 5], true],
  [[4], false],
])('a bonus that is limited to the methods %j holds for method 5: %s', (pspRefIds, holds) => {
  expect(holdsForMethod({ pspRefIds }, 5)).toBe(holds);
});
