import type { BonusProgram } from '@/api';
import { hasNewBonusTerms } from './useAgreement';

const agreed = {
  transactionValueType: 'percent',
  value: 50,
  maxCreditValue: 100,
  workOffAmountPerLot: 4,
  durationDays: 365,
  leverage: 500,
} as BonusProgram;

it.each<[Partial<BonusProgram>, boolean]>([
  [{}, false],
  // Converted at the current rate.
  [{ workOffAmountPerLot: 4.01, maxCreditValue: 100.4 }, false],
  [{ maxCreditValue: 101 }, true],
  [{ value: 5 }, true],
  [{ workOffAmountPerLot: 4.1 }, true],
  [{ workOffAmountPerLot: undefined }, true],
  [{ durationDays: 364 }, true],
  [{ leverage: 499 }, true],
])('with the change %p, the user has to look at a bonus again: %p', (change, isNew) => {
  expect(hasNewBonusTerms(1000, { ...agreed, ...change }, agreed)).toBe(isNew);
});

it('a bonus without amounts has no new terms', () => {
  const bonus = { ...agreed, value: 0, workOffAmountPerLot: 0 };
  expect(hasNewBonusTerms(1000, { ...bonus }, bonus)).toBe(false);
});
