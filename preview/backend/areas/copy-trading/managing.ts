import type { CtManagerInvestor, CtManagerStrategy, CtPasswordSettings, MetaAccount } from '@/api';
import { type Handlers, isWithin, pageOf } from '../../area';
import { sum } from '../../money';
import type { Person } from '../../people';
import { byId, Refusal } from '../../refusal';
import { type Connection, connectionsOf, detach, type Fee, followersOf } from './connections';
import { daysSince } from './investing';
import { type Strategy, strategiesOf } from './strategies';

const ownStrategies = (person: Person) =>
  strategiesOf(person.world).filter(({ manager }) => manager?.person === person);

const ownStrategy = (person: Person, id: string | number) => byId(ownStrategies(person), id);

const everConnected = (person: Person, strategy: Strategy) =>
  connectionsOf(person.world).filter((one) => one.strategy === strategy);

function incomeOf(fees: Fee[], kind?: Fee['kind']) {
  const counted = fees.filter((fee) => !kind || fee.kind === kind);
  return {
    commissionInUsd: sum(counted.map(({ amount }) => amount)),
    agentCommissionInUsd: sum(counted.map(({ toAgent }) => toAgent)),
  };
}

const incomeByKind = (fees: Fee[]) => ({
  performanceFee: incomeOf(fees, 'performanceFee'),
  subscriptionFee: incomeOf(fees, 'subscriptionFee'),
  entryFee: incomeOf(fees, 'entryFee'),
});

function managed(person: Person, strategy: Strategy): CtManagerStrategy {
  const { manager, passwords, logo, logoReview, strangers, days, growth, swing, ...record } = strategy;
  const accounts = followersOf(person.world, strategy).map(({ account }) => account);
  const income = incomeOf(everConnected(person, strategy).flatMap(({ fees }) => fees));
  return {
    ...record,
    login: manager?.account.login ?? 0,
    investorMetaServersEnabled: accounts.every(({ metaServerEnabled }) => metaServerEnabled),
    numberOfActiveInvestors: accounts.length,
    balanceOfActiveInvestors: sum(accounts.map(({ balanceInUsd }) => balanceInUsd)),
    totalReceivedCommission: income.commissionInUsd,
    totalAgentCommissionInUsd: income.agentCommissionInUsd,
  };
}

function investorOf({ id, person, account, attachedAt, earned, fees }: Connection): CtManagerInvestor {
  const income = incomeOf(fees);
  return {
    id,
    email: person.user.email,
    login: account.login,
    attachedAt,
    metaServerEnabled: account.metaServerEnabled,
    profitWithoutCommissionInUsd: earned,
    paidFeeInUsd: income.commissionInUsd,
    agentFeeInUsd: income.agentCommissionInUsd,
    ...incomeByKind(fees),
  };
}

const canBeStrategy = ({ isDemo, isBonus, isInvestor, manager }: MetaAccount) =>
  !(isDemo || isBonus || isInvestor || manager);

function checked({ password, maxNumberOfUsages }: CtPasswordSettings): CtPasswordSettings {
  if (password.length < 8) throw new Refusal('WeakPassword', 'A password needs at least 8 characters');
  return { password, maxNumberOfUsages };
}

/** The strategies that the person manages. The broker approves a new strategy or a new logo after a short while. */
export const managing: Handlers = {
  'user.ct.manager.getAllMetaAccountsThatAreReadyToBeManagers': ({ person }) =>
    person.accounts.filter(canBeStrategy),
  'user.ct.manager.convertExistingAccount': ({ person, world, body }) => {
    const account = person.accounts.filter(canBeStrategy).find(({ id }) => id === body.id);
    if (!account) throw new Refusal('MetaAccountNotFound', 'This account cannot become a strategy');
    if (strategiesOf(world).some(({ name, deletedAt }) => name === body.name && !deletedAt)) {
      throw new Refusal('CtManagerNameTaken', 'A strategy of this name exists already');
    }
    const { startedAt, ...calc } = body.calc;
    const strategy: Strategy = {
      id: world.nextId(),
      name: body.name,
      logo: body.logo,
      access: body.access,
      passwordDescription: body.passwordDescription,
      withdrawalPolicy: body.withdrawalPolicy,
      coefficients: body.coefficients,
      showOpenTradesForInvestors: body.showOpenTradesForInvestors,
      calc,
      passwords: body.password ? [{ id: world.nextId(), usages: 0, ...checked(body.password) }] : [],
      manager: { person, account },
      status: 'inReview',
      createdAt: new Date().toISOString(),
      metaServerEnabled: account.metaServerEnabled,
      days: Math.min(daysSince(startedAt), 45),
      growth: 1.8,
      swing: 0.006,
      strangers: 0,
    };
    account.manager = { investorMetaServersEnabled: true };
    strategiesOf(world).push(strategy);
    world.later(() => {
      strategy.status = 'approved';
    });
  },

  'user.ct.manager.getAll': ({ person }) =>
    ownStrategies(person)
      .map((strategy) => managed(person, strategy))
      .reverse(),
  'user.ct.manager.getSingle': ({ person, world, params }) => {
    const strategy = ownStrategy(person, params.id);
    return {
      ...managed(person, strategy),
      ctInvestors: followersOf(world, strategy).map(({ account, attachedAt, earned, fees, agent }) => ({
        login: account.login,
        balanceInUsd: account.balanceInUsd,
        days: daysSince(attachedAt),
        realizedProfitInUsd: earned,
        ...incomeOf(fees),
        agent,
      })),
    };
  },
  'user.ct.manager.update': ({ person, params, body: { access, passwordDescription } }) => {
    Object.assign(ownStrategy(person, params.id), { access, passwordDescription });
  },
  'user.ct.manager.archive': ({ person, world, params }) => {
    const strategy = ownStrategy(person, params.id);
    if (strategy.deletedAt) throw new Refusal('CtManagerDeleted', 'The strategy is deleted already');
    for (const follower of followersOf(world, strategy)) detach(follower);
    strategy.deletedAt = new Date().toISOString();
    delete strategy.manager?.account.manager;
  },

  'user.ct.manager.investor.getRange': ({ person, params, body }) => {
    const found = everConnected(person, ownStrategy(person, body.managerId))
      .map((one) => ({
        ...one,
        fees: one.fees.filter(({ paidAt }) => isWithin(paidAt, body.feeFromAt, body.feeToAt)),
      }))
      .filter(
        ({ detachedAt, attachedAt, account, fees }) =>
          body.type !== (detachedAt ? 'attached' : 'detached') &&
          String(account.login).startsWith(String(body.login ?? '')) &&
          isWithin(attachedAt, body.attachedFromAt, body.attachedToAt) &&
          (fees.length > 0 || !body.hideEmptyFee),
      );
    return {
      ...pageOf(found.map(investorOf), params),
      summary: incomeByKind(found.flatMap(({ fees }) => fees)),
    };
  },
  'user.ct.manager.investor.detach': ({ person, world, params }) => {
    const investors = connectionsOf(world).filter(({ strategy }) => strategy.manager?.person === person);
    detach(byId(investors, params.id));
  },

  'user.ct.manager.password.getRange': ({ person, params, body }) =>
    pageOf(ownStrategy(person, body.ctManagerId).passwords, params),
  'user.ct.manager.password.create': ({ person, world, params, body }) => {
    ownStrategy(person, params.ctManagerId).passwords.push({
      id: world.nextId(),
      usages: 0,
      ...checked(body),
    });
  },
  'user.ct.manager.password.update': ({ person, params, body }) => {
    const passwords = ownStrategies(person).flatMap((strategy) => strategy.passwords);
    Object.assign(byId(passwords, params.id), checked(body));
  },

  'user.application.tryGetLast': ({ person, body }) => {
    const status = ownStrategy(person, body.ctManagerId).logoReview;
    return status ? { status } : null;
  },
  'user.application.submitCtManagerNewLogo': ({ person, world, params, body }) => {
    const strategy = ownStrategy(person, params.ctManagerId);
    strategy.logoReview = 'new';
    world.later(() => Object.assign(strategy, { logo: body, logoReview: 'approved' }));
  },
};
