/*
 * Checks the contest rules and the wording helpers with tables of cases. The rule tests describe a
 * contest in a few words, which a builder turns into the data that joinRules and offerFor read.
 * The expected flags are written as words too, so a row reads as a situation and its outcome. The
 * prize pool tests vary one shared pool, and the last tests cover spacing, results and currencies
 * in texts.
 */
import type { ContestAccount, ContestPrizePoolSettings, ContestSingleResult } from '@/api';
import { NON_BREAKABLE_SPACE } from '@/ui/constants';
import { filledShare, getNextIncrement, joinRules, offerFor } from './rules';
import { contestMoney, replaceContentInBracketsWithUnbreakableSpaces, resultText } from './wording';

/**
 * Builds a contest and the user's participation from words like "running late left". The word "limit" sets the
 * connections limit to 2.
 */
function situation(told: string) {
  // The first word is the contest status and must be present. The others may come in any order,
  // and a word that is not looked up here has no effect on the data.
  const [status, ...words] = told.split(' ');
  const has = (word: string) => words.includes(word);
  // Without one of these words the result is undefined, and the participant below is then
  // undefined as well, which stands for a user who never took part.
  const part = ['joined', 'left', 'disqualified'].find(has);
  // Contains only the fields that the rules read.
  return {
    contest: {
      status,
      extendedJoinAvailableTo: has('late') ? '2030-01-01T00:00:00' : null,
      conditions: {
        isKycRequired: has('kyc'),
        allowMultipleJoin: has('again'),
        connectionsLimit: has('limit') ? 2 : 0,
      },
    },
    participant: part && {
      status: part,
      metaAccount: { id: 1 },
      disqualifiedAt: has('caught') ? '2030-01-01T00:00:00' : null,
    },
    participantCountExceeded: has('full'),
    userConnectionsCount: has('twice') ? 2 : 1,
  } as ContestSingleResult;
}

// The expected words must follow the order in which joinRules returns its flags. In
// "registrationOpen left again limit twice", 2 connections meet the limit of 2, so the limit
// message holds, joining is not allowed, and a user who has left is blocked. After "disqualified"
// with the same words joining stays allowed, because the limit message requires the status "left".
test.each([
  ['registrationOpen', 'JoinButtonVisible JoinAllowed'],
  ['registrationOpen kyc verified', 'JoinButtonVisible JoinAllowed'],
  ['registrationOpen kyc', 'KycCompletionNeeded JoinButtonVisible JoinButtonDisabled'],
  ['registrationOpen full', 'JoinButtonVisible JoinButtonDisabled FullMessage'],
  ['registrationOpen full joined', 'JoinButtonDisabled LeaveButtonVisible'],
  ['registrationOpen full left', 'OutForGood JoinButtonVisible JoinButtonDisabled Blocked'],
  ['registrationOpen joined', 'LeaveButtonVisible'],
  ['registrationOpen left', 'OutForGood JoinButtonVisible JoinButtonDisabled Blocked'],
  ['registrationOpen left again twice', 'JoinButtonVisible JoinAllowed'],
  ['registrationOpen left again limit', 'JoinButtonVisible ConnectionsLimit JoinAllowed'],
  [
    'registrationOpen left again limit twice',
    'JoinButtonVisible ConnectionsLimit ConnectionsLimitMessage Blocked',
  ],
  ['registrationOpen disqualified', 'Blocked'],
  ['registrationOpen disqualified again limit twice', 'JoinButtonVisible ConnectionsLimit JoinAllowed'],
  ['running', ''],
  ['running joined', 'LeaveButtonVisible'],
  ['running joined caught', ''],
  ['running left', 'Blocked'],
  ['running late left', 'JoinButtonVisible JoinAllowed'],
  ['comingSoon late', 'JoinButtonVisible JoinAllowed'],
  ['upcoming late', ''],
  ['finished late joined', ''],
])('the join rules for the situation "%s"', (told, expected) => {
  // The word "verified" is read here and not in the builder, because the KYC state is a separate
  // argument of joinRules and not part of the contest data.
  const flags = Object.entries(joinRules(situation(told), told.includes('verified')));
  // Flags that are false become empty arrays, which flatMap removes. The prefix is cut from the
  // others, so isJoinAllowed is compared as "JoinAllowed" and showFullMessage as "FullMessage".
  expect(flags.flatMap(([name, holds]) => (holds ? name.replace(/^(is|show)/, '') : [])).join(' ')).toBe(
    expected,
  );
});

// The builder always gives the participation account 1, so id 1 is the account that took part and
// id 2 is another one. This is why "left again" offers joining to account 2 but nothing to account
// 1.
test.each<[string, number, ContestAccount['validationResult'], string]>([
  ['', 2, [], 'join'],
  ['full', 2, [], 'nothing'],
  ['', 2, ['creditNotAllowed'], 'reasons'],
  ['', 2, ['creditNotAllowed', 'balanceBelowRequiredMinimumWithEntryFee'], 'reasons and deposit'],
  ['joined', 2, ['balanceBelowRequiredMinimum'], 'reasons'],
  ['joined', 2, [], 'nothing'],
  ['joined full', 1, ['participatingInThisContest'], 'leave'],
  ['joined', 1, ['participatingInThisContest', 'creditNotAllowed'], 'reasons'],
  ['left again', 2, [], 'join'],
  ['left again', 1, [], 'nothing'],
])('an open contest (%s) offers for account %i with %j: %s', (told, id, validationResult, offer) => {
  const data = situation(`registrationOpen ${told}`);
  // Each code also becomes a localizable reason, because offerFor looks at both lists: the
  // localizable one tells whether there are reasons, the codes tell which.
  const localizableValidationResult = validationResult.map((en) => ({ translations: { en } }));
  const account = {
    id,
    login: '1',
    type: { name: '' },
    balance: 0,
    currency: 'USD',
    validationResult,
    localizableValidationResult,
  };
  expect(offerFor(account, data, joinRules(data, true).isJoinAllowed)).toBe(offer);
});

/**
 * The milestones are out of order on purpose of the search, which must not rely on sorting. Two of
 * them share 50 lots to test a tie, and the amounts null and 0 test that only a missing amount
 * falls back to prizePoolIncrementAmount.
 */
const pool: ContestPrizePoolSettings = {
  startPrizePoolAmount: 1000,
  maxPrizePoolAmount: 5000,
  currentPrizePoolAmount: 2000,
  lotsAmontToIncrementPrizePool: 5,
  prizePoolIncrementAmount: 40,
  milestones: [
    [100, 75],
    [300, null],
    [50, 55],
    [200, 0],
    [50, 60],
  ].map(([lots, nextIncrementAmount], id) => ({
    id,
    milestoneLots: Number(lots),
    milestoneBonus: 1,
    nextIncrementAmount,
  })),
};

// At 120 lots the milestones at 50 and 100 are reached, and the higher one gives 75. At 50 the
// later of the two equal milestones gives 60. At 200 the increment 0 is kept, while the null at
// 300 falls back to 40.
test.each([
  [null, 40],
  [49.9, 40],
  [50, 60],
  [120, 75],
  [200, 0],
  [300, 40],
])('at %p lots, the next increment of the prize pool is %i', (currentTotalLots, increment) => {
  expect(getNextIncrement({ ...pool, currentTotalLots })).toBe(increment);
});

// The unchanged pool gives (2000 - 1000) / (5000 - 1000) = 0.25. Amounts of 900 and 9000 give
// -0.025 and 2, which are clamped to 0 and 1. A maximum equal to the start leaves a range of zero,
// which must return 0 and not divide.
test.each([
  [{}, 0.25],
  [{ currentPrizePoolAmount: 900 }, 0],
  [{ currentPrizePoolAmount: 9000 }, 1],
  [{ maxPrizePoolAmount: 1000 }, 0],
])('the prize pool with %j is filled to %p', (change, share) => {
  expect(filledShare({ ...pool, ...change })).toBe(share);
});

// A tilde marks a space that must become non-breaking. The input has ordinary spaces in those
// places, and the unmarked spaces must come back unchanged, as all of them do in the last case.
test.each([
  'First place $~1,000.50 or $ 1,000.50',
  'From $ 5: 10% (now~about~€~250) in cash',
  'Place: 3 (a phone)',
])('puts non-breaking spaces at the tildes in "%s"', (marked) => {
  expect(replaceContentInBracketsWithUnbreakableSpaces(marked.replaceAll('~', ' '))).toBe(
    marked.replaceAll('~', NON_BREAKABLE_SPACE),
  );
});

test('shows a result of zero as a result, not as missing', () => {
  expect([resultText('running', 0), resultText('running', null), resultText('registrationOpen', 5)]).toEqual([
    '0',
    '-',
    '-',
  ]);
});

test('names a fee in the currency of the contest', () => {
  // The second contest has an empty list of currencies, and its fee is expected in dollars.
  const fees = [[{ currencyName: 'EUR' }], []].map((currencies) => contestMoney(5, { currencies }));
  expect(fees).toEqual(['€ 5.00', '$ 5.00']);
});
