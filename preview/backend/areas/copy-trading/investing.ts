import type { CtInvestor, CtRatingFilter, CtStrategy } from '@/api';
import { type Handlers, pageOf } from '../../area';
import { setFigures, sum } from '../../money';
import type { Person } from '../../people';
import { byId } from '../../refusal';
import { DAY_MS, daysAgo } from '../../seeding';
import type { World } from '../../world';
import { positionsOf } from '../trading';
import { type Connection, canConnect, connectionsOf, detach, followersOf, PARTNER_CODE } from './connections';
import { dealsOf, drawDownOf, yieldsOf } from './history';
import { admitting, isOpen, type Strategy, strategiesOf, strategyOf } from './strategies';

const investorsOf = (world: World, strategy: Strategy) =>
  strategy.strangers + followersOf(world, strategy).length;

function rated(world: World, strategy: Strategy): CtStrategy {
  const { id, name, access, passwordDescription, withdrawalPolicy, coefficients, calc, days } = strategy;
  const balances = followersOf(world, strategy).map(({ account }) => account.balanceInUsd);
  return {
    id,
    name,
    access,
    passwordDescription,
    withdrawalPolicy,
    coefficients,
    numberOfActiveInvestors: investorsOf(world, strategy),
    cumulativeGrowth: strategy.growth,
    drawDown: drawDownOf(strategy),
    moneyInTrust: sum([strategy.strangers * (2 * calc.minInvestment + 137.25), ...balances]),
    yieldChart: yieldsOf(strategy, {
      timeFrame: days > 150 ? 'week' : 'day',
      cumulative: true,
      from: daysAgo(days),
    }),
    params: { ...calc, days },
  };
}

const ORDERS: Record<CtRatingFilter['orderBy'], (world: World, strategy: Strategy) => number> = {
  'cache.numberOfActiveInvestors': investorsOf,
  'cache.rating': (_, { growth }) => growth,
  'calc.minInvestment': (_, { calc }) => calc.minInvestment,
};

function investmentOf(connection: Connection): CtInvestor {
  const { id, strategy, account, attachedAt, detachedAt, coefficient, earned } = connection;
  const paidFeeInUsd = sum(connection.fees.map(({ amount }) => amount));
  return {
    id,
    managerId: strategy.id,
    manager: strategy.name,
    login: account.login,
    attachedAt,
    detachedAt,
    pending: Boolean(connection.awaits),
    params: { coefficient },
    calc: strategy.calc,
    equityInUsd: account.equityInUsd,
    balanceInUsd: account.balanceInUsd,
    // Without profits and fees, the balance is what the investor has deposited, minus what they have withdrawn.
    netDepositInUsd: detachedAt ? connection.deposited : sum([account.balanceInUsd, -earned, paidFeeInUsd]),
    profitInUsd: sum([earned, account.profitInUsd, -paidFeeInUsd]),
    profitWithoutCommissionInUsd: sum([earned, account.profitInUsd]),
    paidFeeInUsd,
    withdrawalPolicy: strategy.withdrawalPolicy,
    metaServerEnabled: account.metaServerEnabled,
    showOpenTrades: strategy.showOpenTradesForInvestors,
  };
}

const ownConnections = (person: Person) => connectionsOf(person.world).filter((one) => one.person === person);

const ownConnection = (person: Person, id: string | number) => byId(ownConnections(person), id);

export const daysSince = (moment: string) => Math.floor((Date.now() - Date.parse(moment)) / DAY_MS);

/** The rating, and the person's own connections to its strategies. */
export const investing: Handlers = {
  'user.ct.rating.getRange': ({ person: { world }, params, body }) => {
    const rank = (strategy: Strategy) =>
      ORDERS[body.orderBy](world, strategy) * (body.direction === 'asc' ? 1 : -1);
    const found = strategiesOf(world)
      .filter((one) => isOpen(one) && one.name.toLowerCase().includes(body.conditions.name.toLowerCase()))
      .sort((one, other) => rank(one) - rank(other));
    const page = pageOf(found, params);
    return { ...page, items: page.items.map((strategy) => rated(world, strategy)) };
  },
  'user.ct.rating.getSingle': ({ person, world, params }) => {
    const strategy = strategyOf(world, params.id);
    return {
      ...rated(world, strategy),
      canOpenAccount: isOpen(strategy) && strategy.manager?.person !== person,
      canConnect: canConnect(person, strategy),
      metaServerEnabled: strategy.metaServerEnabled,
    };
  },
  'user.ct.rating.getYieldChart': ({ world, body }) => yieldsOf(strategyOf(world, body.id), body),
  'user.ct.manager.deal.getRange': ({ world, params, body }) => {
    const strategy = strategyOf(world, body.managerId);
    return pageOf(dealsOf(strategy, strategy.days), params);
  },

  'user.ct.manager.checkPassword': ({ world, params }) =>
    Boolean(admitting(strategyOf(world, params.id), params.password)),
  'user.partner.isReferralCodeValid': ({ params }) => params.refCode === PARTNER_CODE,

  'user.ct.investor.getAll': ({ person }) => ownConnections(person).map(investmentOf),
  'user.ct.investor.getSingle': ({ person, params }) => investmentOf(ownConnection(person, params.id)),
  'user.ct.investor.update': ({ person, params }) => {
    const { id, account } = ownConnection(person, params.id);
    const positions = positionsOf(person)[id] ?? [];
    // Simulates a market that has moved since the last update.
    for (const position of positions) position.profit = sum([position.profit, 0.25]);
    setFigures(account, { profit: sum(positions.map(({ profit }) => profit)) });
  },
  'user.ct.investor.detach': ({ person, params }) => detach(ownConnection(person, params.id)),
  'user.ct.investor.deal.getRange': ({ person, params, body }) => {
    const { strategy, attachedAt, coefficient } = ownConnection(person, body.investorId);
    return pageOf(dealsOf(strategy, daysSince(attachedAt), coefficient / 10), params);
  },
};
