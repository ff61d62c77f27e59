import type { CtStrategy, MetaAccount, MetaAccountBonus, PspCommission, PspCurrency, Wallet } from '@/api';
import { depositFigures, depositRefusal, withdrawalFigures, withdrawalRefusal } from './amounts';
import { getAvailableForWithdrawal, holdsBonus } from './units';
import { findRate, overlayRates } from './useConversionRate';

function thb(fee: Partial<PspCommission> = {}, limits = { minimum: 0, maximum: 0 }): PspCurrency {
  const commission = { percentage: 0, percentageMinimum: 0, fixed: 0, ...fee };
  return {
    pspCurrency: 'THB',
    depositLimits: limits,
    withdrawalLimits: limits,
    commissions: {
      USD: { userCurrency: 'USD', depositCommission: commission, withdrawalCommission: commission },
    },
  };
}

// The rules read only these fields of a unit.
const account = (currency = 'USD', minDeposit = 0) =>
  ({ isDemo: false, currency, minDeposit }) as MetaAccount;
const strategy = (type: string, amount: number, amountInUsd: number) =>
  ({
    params: { minInvestment: 100, entryFee: { type, amount }, subscriptionFee: { amountInUsd } },
  }) as CtStrategy;

test.each([
  [
    'a percentage and a fixed fee are added up',
    100,
    account(),
    thb({ percentage: 1, fixed: 0.1 }),
    1,
    [100, 1.1, 98.9],
  ],
  ['the fee is deducted before the conversion', 100, account(), thb({ fixed: 2 }), 0.5, [50, 1, 49]],
  [
    'a converted fee is rounded up to the cent',
    100,
    account(),
    thb({ fixed: 3 }),
    0.367,
    [36.7, 1.11, 35.59],
  ],
  // The backend's rates are cut after 16 digits, so 2,250 ringgits would be slightly less than 500 dollars.
  ['an inexact rate loses no cent', 2250, account(), thb(), 1 / 4.5, [500, 0, 500]],
  ['an inexact rate adds no cent to the fee', 220, account(), thb({ fixed: 22 }), 1 / 22, [10, 1, 9]],
  ['a cent account pays the fee for dollars', 5.1, account('USC'), thb({ fixed: 0.2 }), 100, [510, 20, 490]],
  ['the net amount is never negative', 1, account(), thb({ fixed: 3 }), 1, [1, 3, 0]],
  [
    'a strategy’s entry fee is a percentage of the net amount',
    110,
    strategy('percentage', 2, 10),
    thb({ fixed: 10 }),
    1,
    [110, 22, 88],
  ],
  [
    'an amount of zero has only the fixed fees',
    0,
    strategy('percentage', 50, 10),
    thb({ fixed: 4 }),
    1,
    [0, 14, 0],
  ],
])('deposit: %s', (_, amount, unit, currency, rate, figures) => {
  expect(Object.values(depositFigures(amount, { unit, currency, rate }))).toEqual(figures);
});

test.each([
  [5.1, thb({ fixed: 0.2 }), 1, [5.1, 0.2, 4.9]],
  [10, thb({ percentage: 1, percentageMinimum: 3 }), 35, [350, 3.5, 346.5]],
  // 1.5 % of the inexact 66.6666666666667 is slightly more than 1.
  [250, thb({ percentage: 1.5 }), 1 / 3.75, [66.6666666666667, 1, 65.6666666666667]],
])('withdrawal of %s: the fee is deducted after the conversion', (amount, currency, rate, figures) => {
  expect(Object.values(withdrawalFigures(amount, { unit: account(), currency, rate }))).toEqual(figures);
});

const limited = thb({ fixed: 4 }, { minimum: 10, maximum: 500 });
const costly = { unit: strategy('percentage', 10, 5), currency: thb(), rate: 1 };

test.each([
  [0, {}, 'Amount to deposit field is required'],
  [500, {}, undefined],
  [500.01, {}, 'exceeds the required limit (500.00 THB)'],
  [10, {}, undefined],
  [9.99, {}, 'less than the required limit (10.00 THB)'],
  [4, {}, 'less than the required limit (0.01 USD)'],
  // The named minimum must itself be accepted.
  [10, { currency: thb({}, { minimum: 10.004, maximum: 0 }) }, 'less than the required limit (10.01 THB)'],
  [10, { currency: thb(), rate: 1, unit: account('USD', 10.004) }, 'must be greater than 10.01 USD'],
  [100, { rate: 0 }, 'less than the required limit (0.01 USD)'],
  [203.98, { unit: account('USD', 100) }, 'must be greater than 100.00 USD'],
  [204, { unit: account('USD', 100) }, undefined],
  [45, { unit: account('USD', 10), currency: thb(), rate: 1 / 4.5 }, undefined],
  [1e6, { currency: thb() }, undefined],
  [1, { currency: thb(), isFromWallet: true }, 'exceeds the required limit (0.00 THB)'],
  [99, costly, 'minimal investment is 100.00 USD'],
  [100, costly, 'Entry Fee'],
  [115, costly, 'Subscription Fee'],
  [117, costly, undefined],
  // A strategy gets 99.99 and 116.50 dollars of these.
  [203.98, { unit: costly.unit }, 'minimal investment is 100.00 USD'],
  [237, { unit: costly.unit }, 'Subscription Fee'],
])('checks a deposit of %s against its limits (%#)', (amount, terms, refusal) => {
  expect(depositRefusal(amount, { unit: account(), currency: limited, rate: 0.5, ...terms })).toEqual(
    refusal && expect.stringContaining(refusal),
  );
});

test.each([
  [252, 300, undefined],
  [252.01, 300, 'exceeds the required limit (500.00 THB)'],
  [7, 300, undefined],
  [6.99, 300, 'less than the required limit (10.00 THB)'],
  [2, 300, 'less than the required limit (0.01 THB)'],
  [100, 100, undefined],
  [100.01, 100, 'exceeds the available'],
])('checks a withdrawal of %s with %s available against its limits', (amount, available, refusal) => {
  expect(withdrawalRefusal(amount, { unit: account(), currency: limited, rate: 2, available })).toEqual(
    refusal && expect.stringContaining(refusal),
  );
});

test('a wallet can lack its available amount, and an account has none left after a margin call', () => {
  expect(getAvailableForWithdrawal({ type: 'primary', availableInUsd: 5 } as Wallet)).toBe(5);
  expect(getAvailableForWithdrawal({ ...account(), availableForWithdrawal: -5 })).toBe(0);
});

test('a deposit and a withdrawal have their own fees and limits', () => {
  const fee = (fixed: number) => ({ percentage: 0, percentageMinimum: 0, fixed });
  const currency = {
    pspCurrency: 'USD',
    depositLimits: { minimum: 0, maximum: 100 },
    withdrawalLimits: { minimum: 0, maximum: 200 },
    commissions: { USD: { userCurrency: 'USD', depositCommission: fee(1), withdrawalCommission: fee(2) } },
  };
  const terms = { unit: account(), currency, rate: 1, available: 500 };
  expect([depositFigures(50, terms).fees, withdrawalFigures(50, terms).fees]).toEqual([1, 2]);
  expect([depositRefusal(150, terms), withdrawalRefusal(150, terms)]).toEqual([
    expect.any(String),
    undefined,
  ]);
});

test.each([
  ['inProgress', 'transaction', true],
  ['archived', 'transaction', false],
  ['inProgress', 'voucher', false],
])(
  'an account with an earlier bonus, and one that is %s and of the type %s, holds a bonus: %s',
  (status, type, holds) => {
    const bonuses = [
      { bonusProgramToUserStatus: 'archived', type: 'transaction' },
      { bonusProgramToUserStatus: status, type },
    ] as MetaAccountBonus[];
    expect(holdsBonus({ ...account(), bonuses })).toBe(holds);
  },
);

const matrix = { rates: { THB: { USD: 0.03 } } };
const own = (rate: number) => [{ from: 'THB', to: 'USD', rate }];

test.each([
  ['the first list takes precedence', findRate('THB', 'USD', matrix, own(0.01), own(0.02)), 0.01],
  ['a rate of 0 is ignored', findRate('THB', 'USD', matrix, own(0), own(0)), 0.03],
  ['a rate is not used in the opposite direction', findRate('USD', 'THB', matrix, own(0.01)), undefined],
  ['a currency has the rate 1 to itself', findRate('USD', 'USD', matrix), 1],
])('rates: %s', (_, found, rate) => expect(found).toBe(rate));

test.each([
  ['the method’s rates override the backend’s', own(0.02), [], { USD: 0.02 }],
  ['the unit’s rates override the method’s, for cents too', own(0.02), own(0.07), { USD: 0.07, USC: 7 }],
  [
    'a currency that the backend lacks is not added',
    [{ from: 'EUR', to: 'USD', rate: 1.1 }],
    [],
    { USD: 0.03 },
  ],
])('all rates: %s', (_, ofMethod, ofUnit, row) =>
  expect(overlayRates(matrix.rates, ofMethod, ofUnit)).toEqual({ THB: row }),
);
