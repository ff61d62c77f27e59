import Decimal from 'decimal.js';
import type { FundsTransaction, MetaAccount } from '@/api';
import { perWorld } from '../../area';
import { arrivingBy, type Movement, move, strategy as takerOfFees } from '../../ledger';
import { convert, setFigures, sum } from '../../money';
import { addAccount, type Person } from '../../people';
import { Refusal } from '../../refusal';
import type { World } from '../../world';
import { positionsOf } from '../trading';
import { admitting, isOpen, type Strategy, strategyOf } from './strategies';

export interface Fee {
  kind: 'performanceFee' | 'subscriptionFee' | 'entryFee';
  paidAt: string;
  amount: number;
  /** The part of the amount that went to the agent. */
  toAgent: number;
}

/** An account that follows, or has followed, a strategy. Its money is the account's. */
export interface Connection {
  id: number;
  strategy: Strategy;
  account: MetaAccount;
  person: Person;
  /** The partner code with which the investor came. */
  agent?: string;
  coefficient: number;
  attachedAt: string;
  detachedAt?: string;
  /** The deposit that it still waits for. */
  awaits?: FundsTransaction;
  deposited: number;
  /** Of the closed deals, before fees. */
  earned: number;
  fees: Fee[];
}

export const connectionsOf = perWorld((): Connection[] => []);

export const PARTNER_CODE = 'PARTNER7';

/** How many accounts of one person may follow the same strategy. */
const CONNECTION_LIMIT = 2;

export const followersOf = (world: World, strategy: Strategy) =>
  connectionsOf(world).filter((one) => one.strategy === strategy && !one.detachedAt);

export const canConnect = (person: Person, strategy: Strategy) =>
  followersOf(person.world, strategy).filter((one) => one.person === person).length < CONNECTION_LIMIT;

/** Takes a fee from the investor's account. */
export function charge(
  { person, account, strategy, agent, fees }: Connection,
  kind: Fee['kind'],
  due: Decimal.Value,
  paidAt: string,
) {
  const amount = convert(due, 'USD', 'USD');
  if (amount <= 0) return;
  move(person, {
    from: account,
    to: takerOfFees(strategy.id, strategy.name),
    amount,
    createdAt: paidAt,
    ctInvestorReportType: kind,
  });
  const share = new Decimal(agent ? strategy.calc[kind].partnerShareInPercentage : 0).div(100);
  fees.push({ kind, paidAt, amount, toAgent: convert(share.times(amount), 'USD', 'USD') });
}

const firstFeesOf = ({ calc }: Strategy, amount: number) => ({
  entryFee:
    calc.entryFee.type === 'percentage'
      ? Decimal.mul(amount, calc.entryFee.amount).div(100).toNumber()
      : calc.entryFee.amount,
  subscriptionFee: calc.subscriptionFee.amountInUsd,
});

export function chargeFirstFees(connection: Connection) {
  const { entryFee, subscriptionFee } = firstFeesOf(connection.strategy, connection.deposited);
  charge(connection, 'entryFee', entryFee, connection.attachedAt);
  charge(connection, 'subscriptionFee', subscriptionFee, connection.attachedAt);
}

/** Opens a new account for the strategy, still empty. */
export function attach(
  person: Person,
  strategy: Strategy,
  given: Partial<Pick<Connection, 'coefficient' | 'agent' | 'attachedAt'>>,
): Connection {
  const { coefficient = 1, agent, attachedAt = new Date().toISOString() } = given;
  const id = person.world.nextId();
  const account = addAccount(person, {
    name: strategy.name,
    type: 'Investor',
    typeId: 7,
    platform: 'meta4',
    isInvestor: true,
    investor: {
      id,
      ctManager: strategy.name,
      attachedAt,
      showOpenTrades: strategy.showOpenTradesForInvestors,
      managerMetaServerEnabled: strategy.metaServerEnabled,
    },
  });
  return { id, strategy, account, person, agent, coefficient, attachedAt, deposited: 0, earned: 0, fees: [] };
}

function closeAccount(person: Person, account: MetaAccount) {
  person.accounts = person.accounts.filter((one) => one !== account);
}

/**
 * A deposit into a strategy, which makes the connection. `extra` is the deposit's own. What is refused changes
 * nothing. A pending deposit needs `strategyDepositEnded` once it is settled.
 */
export function investInStrategy(
  person: Person,
  strategyId: string | number,
  extra: Record<string, unknown> | undefined,
  deposit: Omit<Movement, 'to'>,
): FundsTransaction {
  const strategy = strategyOf(person.world, strategyId);
  const coefficient = Number(extra?.coefficient ?? 1);
  const agent = extra?.partnerCode ? String(extra.partnerCode) : undefined;
  const password = admitting(strategy, extra?.password);
  const arriving = convert(
    Decimal.sub(deposit.amount, deposit.commission ?? 0),
    deposit.from.currency,
    'USD',
  );
  const invested = sum([arriving, ...Object.values(firstFeesOf(strategy, arriving)).map((fee) => -fee)]);

  const refuse = (message: string) => new Refusal('CtCannotConnect', message);
  if (!isOpen(strategy) || !strategy.metaServerEnabled) throw refuse('The strategy takes no investors now');
  if (!canConnect(person, strategy)) throw refuse('The connection limit is reached');
  if (strategy.access === 'protected' && !password) throw refuse('Invalid password');
  if (!strategy.coefficients.includes(coefficient)) throw refuse('The strategy does not offer this risk');
  if (agent && agent !== PARTNER_CODE) throw refuse('Partner code is invalid');
  if (arriving < strategy.calc.minInvestment || invested <= 0)
    throw refuse('This is less than the minimum investment');

  const connection = attach(person, strategy, { coefficient, agent });
  try {
    connection.awaits = move(person, { ...deposit, to: connection.account });
  } catch (refusal) {
    closeAccount(person, connection.account);
    throw refusal;
  }
  const transaction = connection.awaits;
  if (password) password.usages += 1;
  connectionsOf(person.world).unshift(connection);
  strategyDepositEnded(person, transaction);
  return transaction;
}

/** The copying begins, or the connection is forgotten. Any other transaction is left alone. */
export function strategyDepositEnded(person: Person, transaction: FundsTransaction) {
  const connections = connectionsOf(person.world);
  const connection = connections.find(({ awaits }) => awaits === transaction);
  if (!connection || transaction.state.result === 'none') return;
  connection.awaits = undefined;
  if (transaction.state.result === 'success') {
    connection.deposited = arrivingBy(transaction);
    chargeFirstFees(connection);
  } else {
    connections.splice(connections.indexOf(connection), 1);
    closeAccount(person, connection.account);
  }
}

/** The open trades are closed; the money stays on the account. */
export function detach(connection: Connection, detachedAt = new Date().toISOString()) {
  const { id, account, person, strategy } = connection;
  if (connection.detachedAt) throw new Refusal('CtInvestorDetached', 'The account is disconnected already');
  if (!account.metaServerEnabled || !strategy.metaServerEnabled) {
    throw new Refusal('MetaServerDisabled', 'The trade server is in maintenance');
  }
  connection.detachedAt = detachedAt;
  connection.earned = sum([connection.earned, account.profit]);
  setFigures(account, { balance: sum([account.balance, account.profit]), profit: 0, margin: 0 });
  if (account.investor) account.investor.detachedAt = detachedAt;
  delete positionsOf(person)[id];
}
