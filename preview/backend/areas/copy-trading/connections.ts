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

/** An account that copies a strategy, or has copied one. The invested money is the balance of the `account`. */
export interface Connection {
  id: number;
  strategy: Strategy;
  account: MetaAccount;
  person: Person;
  /** The partner code that the investor entered. */
  agent?: string;
  coefficient: number;
  attachedAt: string;
  detachedAt?: string;
  /** The deposit that opened the connection, while it is pending. */
  awaits?: FundsTransaction;
  deposited: number;
  /** The profit of the closed deals, before fees. */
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

/** Opens an empty account that copies the strategy. */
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
 * Connects the person to a strategy with a deposit. `extra` comes from the deposit's request. A refused deposit
 * changes nothing. After a pending deposit has been settled, the caller must call `strategyDepositEnded`.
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
    connection.awaits = move(person, { ...deposit, to: connection.account, startsInvestment: true });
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

/**
 * Starts the connection if its deposit has succeeded, and removes the connection if the deposit has failed. Ignores
 * all other transactions.
 */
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

/** Disconnects an account from its strategy. The open trades are closed, and the money stays on the account. */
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
