import type { Contest, ContestConditions, ContestPrize, ContestStatusOptions } from '@/api';
import { english, inDays } from '../../seeding';

export const morningIn = (days: number) => `${inDays(days).slice(0, 10)}T09:00:00`;

/** The plan of a contest. The number of participants is calculated for each response. */
export interface Planned {
  id: number;
  name: string;
  status: ContestStatusOptions;
  /** The start in days from now, negative for a contest that has already started. */
  startsIn: number;
  /** The number of participants who are not people of the preview. */
  rivals: number;
  firstPrize: number;
  conditions?: Partial<ContestConditions>;
  isDemo?: boolean;
  allowsLateJoin?: boolean;
  /** The contest's place in the `SERIES`. */
  orderInGroup?: number;
  /** The contest is listed only for people who have entered this code. */
  promoCode?: string;
}

export const ACCOUNT_TYPES = ['Standard', 'Cent'];
export const SERIES = { id: 1, name: 'Grand Prix', length: 3, bonus: 250 };

const DAYS = 14;

const GROWING_POOL = {
  startPrizePoolAmount: 5000,
  maxPrizePoolAmount: 25_000,
  currentPrizePoolAmount: 12_999.99,
  lotsAmontToIncrementPrizePool: 5,
  prizePoolIncrementAmount: 10,
  currentTotalLots: 2840,
  milestones: [1000, 2500, 5000, 10_000].map((milestoneLots, index) => ({
    id: index + 1,
    milestoneLots,
    milestoneBonus: milestoneLots / 2,
    nextIncrementAmount: 15 + index * 5,
  })),
};

const STRICT = {
  isKycRequired: true,
  minBalance: 300,
  minTradingDays: 5,
  minValue: 10,
  maxAllowedDrawDown: 40,
};

export const programme = (): Planned[] => [
  {
    id: 1,
    name: 'Gold Rush',
    status: 'registrationOpen',
    startsIn: 5,
    rivals: 1000,
    firstPrize: 5000,
    conditions: {
      ...STRICT,
      entryFee: 25,
      winningSeats: 12,
      allowMultipleJoin: true,
      connectionsLimit: 2,
      instruments: 'XAUUSD, XAGUSD',
    },
  },
  {
    id: 2,
    name: 'Demo Derby',
    status: 'registrationOpen',
    startsIn: 2,
    rivals: 0,
    firstPrize: 500,
    isDemo: true,
  },
  {
    id: 3,
    name: 'Volume Marathon',
    status: 'running',
    startsIn: -6,
    rivals: 1000,
    firstPrize: 4000,
    allowsLateJoin: true,
    conditions: { winningConditions: 'tradedLots', minClosedTrades: 5, prizePoolSettings: GROWING_POOL },
  },
  {
    id: 4,
    name: 'Grand Prix: Qualifier',
    status: 'finished',
    startsIn: -20,
    rivals: 240,
    firstPrize: 1000,
    orderInGroup: 1,
  },
  {
    id: 5,
    name: 'Grand Prix: Semi-final',
    status: 'running',
    startsIn: -3,
    rivals: 60,
    firstPrize: 2000,
    orderInGroup: 2,
  },
  {
    id: 6,
    name: 'Grand Prix: Final',
    status: 'new',
    startsIn: 18,
    rivals: 0,
    firstPrize: 8000,
    orderInGroup: 3,
  },
  {
    id: 7,
    name: 'Index Open',
    status: 'upcoming',
    startsIn: 30,
    rivals: 0,
    firstPrize: 3000,
    conditions: { winningConditions: 'absoluteProfit', minValue: 500 },
  },
  { id: 8, name: 'Night Sprint', status: 'finished', startsIn: -45, rivals: 85, firstPrize: 750 },
  { id: 9, name: 'Oil Challenge', status: 'canceled', startsIn: -60, rivals: 0, firstPrize: 1500 },
  {
    id: 10,
    name: 'Invitational',
    status: 'registrationOpen',
    startsIn: 9,
    rivals: 7,
    firstPrize: 10_000,
    promoCode: 'INVITED',
  },
  {
    id: 12,
    name: 'Spring Cup',
    status: 'comingSoon',
    startsIn: 1,
    rivals: 312,
    firstPrize: 2500,
    conditions: { depositForbidden: true, withdrawalForbidden: true },
  },
];

export const conditionsOf = ({ conditions }: Planned): ContestConditions => ({
  winningConditions: 'growth',
  winningSeats: 5,
  isKycRequired: false,
  allowMultipleJoin: false,
  openTradesAllowed: true,
  creditAllowed: false,
  withdrawalForbidden: false,
  depositForbidden: false,
  ...conditions,
});

export function contestOf(planned: Planned, participants: number, address: string): Contest {
  const { id, name, status, startsIn, isDemo = false, orderInGroup } = planned;
  return {
    id,
    status,
    isDemo,
    displayName: english(name),
    description: english(
      `Two weeks, one account and the same markets for everybody. ${name} ranks all participants by the hour, and the best of them share the prizes when the last trade is closed.`,
    ),
    currencies: [{ currencyName: 'USD' }],
    startDate: morningIn(startsIn),
    endDate: morningIn(startsIn + DAYS),
    registrationStartDate: morningIn(startsIn - DAYS),
    registrationEndDate: morningIn(startsIn - 1),
    duration: DAYS,
    unit: 'days',
    extendedJoinAvailableTo: planned.allowsLateJoin ? morningIn(startsIn + 10) : null,
    participantsCount: participants,
    participantsCountJoined: participants,
    approveWinnersDate: status === 'finished' ? morningIn(startsIn + DAYS + 1) : null,
    termsAndConditionsUrl: english(`${address}/outside/contest-terms?contest=${id}`),
    conditions: conditionsOf(planned),
    ...(orderInGroup && {
      orderInGroup,
      contestInGroupCount: SERIES.length,
      groupDisplayName: english(SERIES.name),
    }),
  };
}

export const amountFor = ({ firstPrize }: Planned, place: number) => Math.floor(firstPrize / place / 10) * 10;

export const prizeFor = (planned: Planned, winningPlace: number): ContestPrize =>
  winningPlace === conditionsOf(planned).winningSeats
    ? { winningPlace, displayName: english('Smart watch') }
    : { winningPlace, prizeByType: `$ ${amountFor(planned, winningPlace).toLocaleString('en-US')}` };
