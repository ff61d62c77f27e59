import type { BonusProgram } from '@/api';
import { hasNewBonusTerms } from './useAgreement';

const agreed = { workOffAmountPerLot: 4, durationDays: 365, leverage: 500 } as BonusProgram;

it.each<[Partial<BonusProgram>, boolean]>([
  [{}, false],
  // Converted at the current rate.
  [{ workOffAmountPerLot: 4.01 }, false],
  [{ workOffAmountPerLot: 4.1 }, true],
  [{ workOffAmountPerLot: undefined }, true],
  [{ durationDays: 364 }, true],
  [{ leverage: 499 }, true],
])('with the change %p, the user has to look at a bonus again: %p', (change, isNew) => {
  expect(hasNewBonusTerms({ ...agreed, ...change }, agreed)).toBe(isNew);
});

it('a bonus without an amount to work off has no new terms', () => {
  expect(hasNewBonusTerms({ ...agreed, workOffAmountPerLot: 0 }, { ...agreed, workOffAmountPerLot: 0 })).toBe(
    false,
  );
});
