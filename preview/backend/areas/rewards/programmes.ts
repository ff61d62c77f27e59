import type { BonusProgram } from '@/api';
import { english, inDays } from '../../seeding';

type Terms = Omit<Partial<BonusProgram>, 'displayName' | 'shortDescription'>;

const programme = (id: number, name: string, line: string, terms: Terms): BonusProgram => ({
  id,
  type: 'transaction',
  transactionValueType: 'percent',
  displayName: english(name),
  shortDescription: english(line),
  description: english(
    'The bonus is credit to trade with. It ends when its time runs out or when you give it up, and cannot be combined with another bonus on the same account.',
  ),
  currency: 'USD',
  metaAccountTypeIds: [1, 5],
  start: inDays(-20),
  finish: inDays(70),
  durationDays: 30,
  ...terms,
});

const fixed = (value: number) =>
  ({ transactionValueType: 'fixedAmount', value, amountInUsd: value }) as const;

const WELCOME = programme(101, 'Deposit bonus 30 %', 'More margin with each deposit', {
  value: 30,
  maxCreditValue: 1500,
  currentNumberOfActivations: 0,
  maxNumberOfActivations: 3,
  documentRegulatingUrl: 'https://brimora.example/terms/deposit-bonus',
});

export const LADDER = programme(102, 'Bonus ladder', 'The more you deposit, the more you get', {
  type: 'transactionWithCreditTransfer',
  value: 5,
  tiersBased: true,
  tiers: [
    { minLimit: 100, maxLimit: 499, value: 5 },
    { minLimit: 500, maxLimit: 1999, value: 10 },
    { minLimit: 2000, value: 20 },
  ],
  minDepositRequired: 100,
  maxCreditValue: 2000,
  workOffAmountPerLot: 4,
  leverage: 200,
});

export const EURO = programme(103, 'Euro starter', 'For your first account in euros', {
  ...fixed(50),
  currency: 'EUR',
  valueUsd: 55,
  amountInUsd: 55,
  minDepositRequired: 200,
  autoCreateMetaAccountEnabled: true,
});

export const NEXT_SEASON = programme(104, 'Next season', 'Starts soon', {
  value: 40,
  maxCreditValue: 800,
  availableSoon: true,
  start: inDays(12),
});

export const SUMMER = programme(105, 'Summer bonus 50 %', 'Only with a promo code', {
  value: 50,
  maxCreditValue: 500,
  minDepositRequired: 50,
});

export const VOUCHER = programme(106, 'Trading voucher', 'Trade the lots and keep the money', {
  ...fixed(50),
  type: 'voucher',
});

export const LAST_YEAR = programme(107, 'Anniversary bonus', 'Ten years of Brimora', {
  value: 10,
  maxCreditValue: 300,
  start: inDays(-400),
  finish: inDays(-340),
});

export const NO_DEPOSIT = programme(108, 'No-deposit bonus', 'An account with credit to try us out', {
  ...fixed(30),
  type: 'metaAccount',
  purchasedInMarket: true,
  autoCreateMetaAccountEnabled: true,
  workOffAmountPerLot: 12,
  minProfitForReturn: 25,
  maxProfitForReturn: 100,
});

export const BOOST = programme(109, 'Deposit boost', 'A larger share for larger deposits', {
  value: 25,
  purchasedInMarket: true,
  tiersBased: true,
  tiers: [
    { minLimit: 50, maxLimit: 999, value: 25 },
    { minLimit: 1000, value: 60 },
  ],
  minDepositRequired: 50,
  maxCreditValue: 3000,
});

/** The programmes that are offered to everybody. The others need a promo code or are bought with coins. */
export const ON_OFFER = [WELCOME, LADDER, EURO, NEXT_SEASON];
