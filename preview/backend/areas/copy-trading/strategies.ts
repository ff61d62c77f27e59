import type {
  CtManagerStrategy,
  CtStrategyFees,
  CtStrategyPassword,
  DbApplicationStatusEnumOptions,
  MetaAccount,
  MFileRef,
} from '@/api';
import { perWorld } from '../../area';
import type { Person } from '../../people';
import { Refusal } from '../../refusal';
import { daysAgo } from '../../seeding';
import type { World } from '../../world';
import type { Track } from './history';

export interface Strategy
  extends Track,
    Pick<
      CtManagerStrategy,
      | 'name'
      | 'status'
      | 'access'
      | 'passwordDescription'
      | 'createdAt'
      | 'deletedAt'
      | 'withdrawalPolicy'
      | 'coefficients'
      | 'showOpenTradesForInvestors'
      | 'metaServerEnabled'
      | 'calc'
    > {
  /** `undefined` if the manager is not a person of the preview. */
  manager?: { person: Person; account: MetaAccount };
  passwords: (CtStrategyPassword & { usages: number })[];
  logo?: MFileRef;
  logoReview?: DbApplicationStatusEnumOptions;
  /** The number of investors who are not people of the preview. */
  strangers: number;
}

/** The password of each protected strategy that exists from the start. */
export const STRATEGY_PASSWORD = 'Follow123';

function feesOf(index: number, minInvestment: number): CtStrategyFees {
  const share = (fee: number) => ({ partnerShareInPercentage: fee && 10 + (index % 3) * 5 });
  const percentage = 10 + (index % 5) * 5;
  const amountInUsd = index % 4 === 1 ? 10 : 0;
  const [type, amount] = (
    [
      ['none', 0],
      ['percentage', 2],
      ['amountInUsd', 5],
    ] as const
  )[index % 3] ?? ['none', 0];
  return {
    minInvestment,
    performanceFee: { percentage, ...share(percentage) },
    subscriptionFee: { amountInUsd, period: amountInUsd ? 'month' : 'none', ...share(amountInUsd) },
    entryFee: { type, amount, ...share(amount) },
  };
}

const PROTECTED = {
  access: 'protected',
  passwordDescription: `In the preview it is ${STRATEGY_PASSWORD}`,
} as const;

type Row = [
  name: string,
  days: number,
  growth: number,
  investors: number,
  min: number,
  rest?: Partial<Strategy>,
];

const RATING: Row[] = [
  ['Steady Harbour', 920, 86.42, 1284, 100],
  ['Gold Vault', 610, 214.7, 947, 200, PROTECTED],
  ['Night Scalper', 430, 57.18, 811, 50],
  ['Pip Orchard', 1150, 1340.55, 702, 500],
  ['Carry Trade', 780, -12.6, 655, 100],
  ['London Open', 265, 31.09, 590, 250],
  ['Quiet Grid', 540, 44.3, 512, 1000, PROTECTED],
  ['Breakout Lab', 190, -3.5, 468, 20],
  ['Long Wave Macro', 1400, 12_480.12, 431, 5000],
  ['Yen Drift', 350, 18.75, 377, 100],
  ['Cable Runner', 720, 102.4, 340, 150],
  ['Swing Atlas', 480, 66.01, 298, 300],
  ['Oil and Ore', 300, -28.94, 251, 100],
  ['Trend Keeper', 1010, 389.2, 233, 200],
  ['Index Pilot', 150, 9.87, 204, 50],
  ['Silver Lining', 560, 23.66, 187, 100, PROTECTED],
  ['Mean Reverter', 840, 71.5, 160, 400],
  ['Asia Session', 225, 14.02, 142, 30],
  ['News Fader', 95, -7.21, 118, 100],
  ['Slow Compound', 1260, 158.93, 104, 2500],
  ['Range Walker', 400, 36.4, 91, 100],
  ['Momentum Five', 130, 48.27, 77, 60],
  ['Euro Basket', 670, 5.13, 63, 100],
  ['Desert Falcon', 310, 93.8, 52, 500, PROTECTED],
  ['Two Moons', 205, -41.35, 44, 10],
  ['Patient Bear', 590, 27.56, 35, 100],
  ['Scalp Pro', 75, 11.9, 29, 200],
  ['Tide Table', 460, 52.72, 21, 100, { metaServerEnabled: false }],
  ['Copper Kettle', 45, 3.31, 14, 50],
  ['Northern Light', 120, 16.48, 9, 100],
  ['Still Water', 200, 0, 4, 100, { swing: 0 }],
  ['First Steps', 1, 0.42, 1, 10],
  ['Blank Page', 0, 0, 0, 25],
];

export const strategiesOf = perWorld(() =>
  RATING.map(
    ([name, days, growth, strangers, minInvestment, rest], index): Strategy => ({
      id: 701 + index,
      name,
      days,
      growth,
      swing: 0.008 + (index % 4) * 0.005,
      strangers,
      status: 'approved',
      access: 'public',
      passwords: rest?.access
        ? [{ id: 801 + index, password: STRATEGY_PASSWORD, maxNumberOfUsages: 50, usages: 0 }]
        : [],
      createdAt: daysAgo(days),
      withdrawalPolicy: index % 3 === 2 ? 'onlyProfit' : 'noLimit',
      coefficients: index % 2 ? [0.25, 0.5, 1, 2, 3] : [0.5, 1, 2],
      showOpenTradesForInvestors: index % 3 !== 2,
      metaServerEnabled: true,
      calc: feesOf(index, minInvestment),
      ...rest,
    }),
  ),
);

/** Returns the strategy with this id or name. */
export function strategyOf(world: World, which: string | number): Strategy {
  const strategy = strategiesOf(world).find(({ id, name }) => id === Number(which) || name === which);
  if (!strategy) throw new Refusal('CtManagerNotFound', 'There is no such strategy');
  return strategy;
}

export const isOpen = ({ status, deletedAt }: Strategy) => status === 'approved' && !deletedAt;

/**
 * Returns the password's record if the typed password is correct and still has usages left. A `maxNumberOfUsages` of
 * 0 means no limit.
 */
export const admitting = ({ passwords }: Strategy, typed: unknown) =>
  passwords.find(
    ({ password, usages, maxNumberOfUsages }) =>
      password === typed && (!maxNumberOfUsages || usages < maxNumberOfUsages),
  );

/** Returns an SVG with the strategy's initials, for a strategy without a logo. */
export function drawnLogo({ id, name }: Strategy) {
  const initials = (name.match(/\b[a-z]/gi) ?? []).slice(0, 2).join('').toUpperCase();
  return `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" font-family="sans-serif">
<rect width="96" height="96" fill="hsl(${(id * 47) % 360}, 45%, 38%)"/>
<text x="48" y="61" font-size="36" font-weight="700" fill="#fff" text-anchor="middle">${initials}</text>
</svg>`;
}
