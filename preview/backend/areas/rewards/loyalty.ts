import type { LpOperation, LpRule } from '@/api';
import { type Area, pageOf, perPerson } from '../../area';
import { type Person, VERIFIED } from '../../people';
import { Refusal } from '../../refusal';
import { english, inDays } from '../../seeding';
import { medal } from './pictures';

export const LENA = 'lena.coins@brimora.example';

const rule = (ruleId: number, name: string, rewardInPoints: number, given: Partial<LpRule>): LpRule => ({
  ruleId,
  displayName: english(name),
  description: english('Complete this achievement and claim its coins.'),
  rewardInPoints,
  periodicity: 'once',
  amountToAchieve: 0,
  remainingAmount: 0,
  remainingAmountType: 'none',
  achieved: false,
  canBeClaimed: false,
  ruleHasFinished: false,
  ruleHasPassed: false,
  conditions: [],
  consider: 'own',
  ...given,
});

const rulesOf = perPerson(({ user }): LpRule[] => [
  rule(1, 'Trade ten lots', 250, {
    conditions: ['tradedLots'],
    periodicity: 'month',
    remainingAmountType: 'lots',
    remainingAmount: 3,
    amountToAchieve: 10,
    expirationPeriodInDays: 180,
    toAchieve: english('10 lots in a month'),
    helpText: english('Only closed trades that were open for longer than a minute count.'),
  }),
  rule(2, 'First deposit', 500, {
    conditions: ['firstDeposit'],
    canBeClaimed: user.isFirstDepositMade,
    expirationPeriodInDays: 365,
  }),
  rule(3, 'Invite five friends', 1000, {
    conditions: ['registration'],
    consider: 'directClients',
    remainingAmountType: 'clients',
    remainingAmount: 1,
    amountToAchieve: 5,
  }),
  rule(4, 'Happy birthday', 100, {
    conditions: ['birthday'],
    periodicity: 'year',
    achieved: true,
    canBeClaimed: true,
    lastTimeClaimed: inDays(-365),
  }),
  rule(5, 'Join Brimora', 50, { conditions: ['registration'], achieved: true, lastTimeClaimed: inDays(-90) }),
]);

/** The person's coins received and spent, the newest first. */
const operationsOf = perPerson((): LpOperation[] => [
  { id: 1, type: 'received', amount: 50, ruleName: english('Join Brimora'), accruedAt: inDays(-90) },
]);

const SIGNS: Partial<Record<LpOperation['type'], number>> = { received: 1, spent: -1, expired: -1 };

export const coinsOf = (person: Person) =>
  operationsOf(person).reduce((sum, { type, amount }) => sum + amount * (SIGNS[type] ?? 0), 0);

export const book = (person: Person, operation: Omit<LpOperation, 'id' | 'accruedAt'>, daysAgo = 0) =>
  operationsOf(person).unshift({ id: person.world.nextId(), accruedAt: inDays(-daysAgo), ...operation });

/** The loyalty programme: how people earn coins, and the history of their coins. */
export const loyalty: Area = {
  people: [
    {
      situation: 'collects coins and waits for a parcel; try the codes SUMMER50 and VOUCHER50',
      user: {
        ...VERIFIED,
        email: LENA,
        firstName: 'Lena',
        lastName: 'Okafor',
        phone: '+447400123987',
        isLoyaltyProgramAssigned: true,
      },
      wallets: [{ balance: 900 }],
      accounts: [{ name: 'Main', balance: 2400 }],
    },
  ],

  seed(world) {
    const ruleName = english('Trade ten lots');
    for (let week = 12; week > 0; week -= 1) {
      const expirationDate = inDays(180 - week * 7);
      book(world.person(LENA), { type: 'received', amount: 250, ruleName, expirationDate }, week * 7);
    }
  },

  handlers: {
    'user.lp.getPoints': ({ person }) => coinsOf(person),
    'user.lp.getTermsAndConditionsUrl': () => ({
      termsAndConditionsUrl: english('https://brimora.example/terms/loyalty'),
    }),
    'user.lp.rule.getAll': ({ person }) => rulesOf(person),
    'user.lp.rule.claim': ({ person, params }) => {
      const claimed = rulesOf(person).find(({ ruleId }) => ruleId === Number(params.ruleId));
      if (!claimed?.canBeClaimed) throw new Refusal('NotAllowed', 'There are no coins to claim');
      Object.assign(claimed, { canBeClaimed: false, achieved: true, lastTimeClaimed: inDays(0) });
      const days = claimed.expirationPeriodInDays;
      book(person, {
        type: 'received',
        amount: claimed.rewardInPoints,
        ruleName: claimed.displayName,
        expirationDate: days ? inDays(days) : undefined,
      });
    },
    'user.lp.operation.getRange': ({ person, params, body: { from = '', to = '9999' } }) =>
      pageOf(
        operationsOf(person).filter(({ accruedAt }) => accruedAt >= from && accruedAt <= to),
        params,
      ),
  },

  resources: { 'user.lp.rule.getLogo': ({ params }) => medal('star', params.image === 'ActiveLogo') },
};
