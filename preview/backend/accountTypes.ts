import type { MetaAccountType } from '@/api';

type AccountType = Omit<MetaAccountType, 'accounts'>;

const usd = (minFirstDeposit: number) => ({ currency: 'USD', minFirstDeposit });
const eur = (minFirstDeposit: number) => ({ currency: 'EUR', minFirstDeposit });

const text = (en: string, ar = en) => ({ translations: { en, ar } });

const accountType = (
  type: Pick<AccountType, 'id' | 'type' | 'platform' | 'currencies' | 'attributes'> & Partial<AccountType>,
): AccountType => ({
  displayName: type.type,
  isDemo: false,
  isCtInvestor: false,
  isBonus: false,
  priority: type.id,
  leverages: [50, 100, 200, 500, 1000],
  canOpenAccount: true,
  metaServerEnabled: true,
  ...type,
});

const standard = {
  spreadFrom: 1.3,
  leverageTo: 1000,
  shortDescription: text('Most popular', 'الأكثر شيوعًا'),
  fullDescription: text(
    'A balanced account for everyday trading without a commission.',
    'حساب متوازن للتداول اليومي بدون عمولة.',
  ),
};
const practice = {
  ...standard,
  shortDescription: undefined,
  fullDescription: text('Virtual money, real prices.', 'أموال افتراضية وأسعار حقيقية.'),
};

/** The broker's account types. A trading account names its type by `typeId`. */
export const ACCOUNT_TYPES: AccountType[] = [
  accountType({
    id: 1,
    type: 'Standard',
    platform: 'meta5',
    currencies: [usd(10), eur(10)],
    attributes: standard,
  }),
  accountType({
    id: 2,
    type: 'ECN',
    platform: 'meta5',
    currencies: [usd(200)],
    attributes: {
      spreadFrom: 0.1,
      leverageTo: 500,
      shortDescription: text('Tight spreads', 'فروق أسعار ضيقة'),
      fullDescription: text('Raw prices with a small commission for each lot.'),
    },
  }),
  accountType({
    id: 3,
    type: 'Cent',
    platform: 'meta4',
    currencies: [{ currency: 'USC', minFirstDeposit: 100 }],
    attributes: {
      spreadFrom: 1.5,
      leverageTo: 1000,
      shortDescription: text('Start small', 'ابدأ بمبلغ صغير'),
      fullDescription: text('Counts in cents, to get to know the market with little money.'),
    },
  }),
  accountType({
    id: 4,
    type: 'Standard',
    platform: 'meta5',
    isDemo: true,
    currencies: [usd(0), eur(0)],
    attributes: practice,
  }),
  accountType({ id: 5, type: 'Standard', platform: 'meta4', currencies: [usd(10)], attributes: standard }),
  accountType({
    id: 6,
    type: 'Cent',
    platform: 'meta4',
    isDemo: true,
    currencies: [{ currency: 'USC', minFirstDeposit: 0 }],
    attributes: practice,
  }),
  accountType({
    id: 7,
    type: 'Investor',
    platform: 'meta4',
    isCtInvestor: true,
    currencies: [usd(100)],
    attributes: { spreadFrom: 1.3, leverageTo: 500 },
  }),
  accountType({
    id: 8,
    type: 'Bonus',
    platform: 'meta5',
    isBonus: true,
    currencies: [usd(0)],
    attributes: { spreadFrom: 1.3, leverageTo: 500 },
  }),
];
