import type { MetaAccountType } from '@/api';
import { isLocked, isRefused, kindsOn, offeredTypes } from './openableTypes';

const type = (id: number, own: Partial<MetaAccountType> = {}) =>
  ({
    id,
    platform: 'meta5',
    isDemo: false,
    isCtInvestor: false,
    isBonus: false,
    priority: id,
    currencies: [{ currency: 'USD', minFirstDeposit: 10 }],
    canOpenAccount: true,
    metaServerEnabled: true,
    ...own,
  }) as MetaAccountType;

it('offers the account types of one kind on one platform, sorted by priority', () => {
  const types = [
    type(1),
    type(2, { priority: 0 }),
    type(3, { isCtInvestor: true }),
    type(4, { isBonus: true }),
    type(5, { currencies: [] }),
    type(8, { currencies: null as never }),
    type(6, { isDemo: true }),
    type(7, { platform: 'meta4', isBonus: true }),
  ];
  const idsOf = (...choice: Parameters<typeof offeredTypes>) => offeredTypes(...choice).map(({ id }) => id);
  expect(idsOf('meta5', 'real', types)).toEqual([2, 1]);
  expect(idsOf('meta5', 'demo', types)).toEqual([6]);
  expect(idsOf('meta4', 'real', types)).toEqual([]);
  expect([kindsOn('meta5', types), kindsOn('meta4', types)]).toEqual([['real', 'demo'], ['real']]);
});

const anybody = { canOpenRealAccount: true, additionalStatus: undefined };

it.each([
  [{}, {}, false],
  [{ canOpenAccount: false }, {}, true],
  [{ metaServerEnabled: false }, {}, true],
  [{}, { canOpenRealAccount: false }, true],
  [{}, { additionalStatus: 'inReview' as const }, true],
  [{}, { additionalStatus: 'verified' as const }, false],
  [{ isDemo: true }, { canOpenRealAccount: false, additionalStatus: 'rejected' as const }, false],
])('a type with %j is locked for a user with %j: %s', (own, person, locked) => {
  expect(isLocked(type(1, own), { ...anybody, ...person })).toBe(locked);
});

it('a type is refused if the broker locks it for a user whom no notice tells why', () => {
  const closed = type(1, { canOpenAccount: false });
  expect(isRefused(closed, anybody)).toBe(true);
  expect(isRefused(closed, { ...anybody, canOpenRealAccount: false })).toBe(false);
  expect(isRefused(type(1), anybody)).toBe(false);
});
