import Decimal from 'decimal.js';
import type { FundsTransaction, MetaAccount, TransactionFilter, TransactionSide, Wallet } from '@/api';
import { convert, figuresOf, setFigures, walletFiguresOf } from './money';
import type { Person } from './people';
import { Refusal } from './refusal';

/** A party whose money the ledger does not count, with the fields that name it in a transaction. */
type Outsider = Omit<TransactionSide, 'amount' | 'commission'>;

/** The payer or the receiver of money. Money invested in a strategy is on the account that copies the strategy. */
type Party = Wallet | MetaAccount | Outsider;

export const provider = (pspId: number, pspName: string, currency = 'USD'): Outsider => ({
  pspId,
  pspName,
  currency,
});

/** A strategy, which receives the fees of its investors. */
export const strategy = (ctManagerId: number, ctManagerName: string): Outsider => ({
  ctManagerId,
  ctManagerName,
  currency: 'USD',
});

/** The broker's own wallet, which pays bonuses and receives entry fees. */
export const broker = (currency = 'USD'): Outsider => ({ walletId: 1, currency });

export interface Movement extends Partial<Omit<FundsTransaction, 'id' | 'from' | 'to' | 'state'>> {
  from: Party;
  to: Party;
  /** The amount that leaves `from`, in the currency of `from`. */
  amount: Decimal.Value;
  /** The part of `amount` that is deducted on the way. */
  commission?: Decimal.Value;
  /** The money leaves `from` now. It arrives, or is returned, when `settle` is called. */
  pending?: boolean;
  /** Connects `to` to its strategy. Money that is added later counts as a payment into the account. */
  startsInvestment?: boolean;
}

const isAccount = (party: Party): party is MetaAccount => 'login' in party;
const isWallet = (party: Party): party is Required<Wallet> => 'available' in party;

/** Returns the largest amount that the party can pay. */
export function availableOn(party: Party): number {
  if (isAccount(party)) return figuresOf(party).availableForWithdrawal;
  return isWallet(party) ? party.available : Number.POSITIVE_INFINITY;
}

function add(party: Party, amount: number) {
  const plus = (figure: number) => Decimal.add(figure, amount).toNumber();
  if (isAccount(party)) {
    setFigures(party, { balance: plus(party.balance) });
    // Only the first deposit has a minimum.
    party.minDeposit = 0;
  } else if (isWallet(party)) {
    const { balance, available, currency } = party;
    Object.assign(party, walletFiguresOf({ balance: plus(balance), available: plus(available), currency }));
  }
}

function namesOf(party: Party): Outsider {
  if (isWallet(party)) return { currency: party.currency, walletId: party.id };
  if (!isAccount(party)) return party;
  const { currency, id, login, name, investor } = party;
  return {
    currency,
    metaAccountId: id,
    metaAccountLogin: login,
    metaAccountName: name,
    ...(investor && !investor.detachedAt && { ctInvestorId: investor.id }),
  };
}

const underWay = new WeakMap<FundsTransaction, { from: Party; to: Party }>();
const newInvestments = new WeakSet<FundsTransaction>();

/** Moves money and adds the transaction to the person's history. A refused movement changes nothing. */
export function move(
  person: Person,
  { from, to, amount, commission = 0, pending, startsInvestment, ...details }: Movement,
): FundsTransaction {
  const rounded = (sum: Decimal.Value) => convert(sum, from.currency, from.currency);
  const exchanged = (sum: Decimal.Value) => convert(sum, from.currency, to.currency);
  // The amount comes from a request, which may lack it.
  const given = rounded(amount ?? 0);
  const kept = rounded(commission);
  if (!(kept >= 0 && given > kept)) throw new Refusal('WrongAmount', 'This amount cannot be moved');
  if (from === to) throw new Refusal('SameAccount', 'The money is there already');
  if ([from, to].some((party) => isAccount(party) && party.isDemo)) {
    throw new Refusal('DemoAccount', 'The money of a demo account stays where it is');
  }
  if (given > availableOn(from)) throw new Refusal('NotEnoughMoney', 'There is not enough money');

  const transaction: FundsTransaction = {
    id: person.world.nextId(),
    createdAt: new Date().toISOString(),
    ...details,
    from: { ...namesOf(from), amount: given, commission: kept },
    to: { ...namesOf(to), amount: exchanged(given), commission: exchanged(kept) },
    state: { status: 'inProgress', result: 'none' },
  };
  add(from, -given);
  underWay.set(transaction, { from, to });
  if (startsInvestment) newInvestments.add(transaction);
  person.transactions.unshift(transaction);
  person.transactions.sort((one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt));
  if (!pending) settle(transaction);
  return transaction;
}

/** Returns the amount that arrives. In a transaction, each side's `amount` includes the commission. */
export const arrivingBy = ({ to }: FundsTransaction) => Decimal.sub(to.amount, to.commission).toNumber();

/**
 * Ends a pending transaction: the money arrives, or the full amount is returned. Does nothing if the transaction has
 * already ended.
 */
export function settle(
  transaction: FundsTransaction,
  result: Exclude<FundsTransaction['state']['result'], 'none'> = 'success',
) {
  const parties = underWay.get(transaction);
  if (!parties) return;
  underWay.delete(transaction);
  if (result === 'success') add(parties.to, arrivingBy(transaction));
  else add(parties.from, transaction.from.amount);
  transaction.state = { status: 'completed', result };
}

/** Returns the type that the history's filters use, such as "walletToPsp". */
function typeOf(transaction: FundsTransaction) {
  const { from, to } = transaction;
  const giver = from.pspId ? 'psp' : from.metaAccountId || from.ctInvestorId ? 'meta' : 'wallet';
  if (to.pspId) return `${giver}ToPsp`;
  if (newInvestments.has(transaction)) return `${giver}ToInvestor`;
  return `${giver}To${to.metaAccountId || to.ctInvestorId || to.ctManagerId ? 'Meta' : 'Wallet'}`;
}

/** Returns the person's transactions that match a filter of the history, the newest first. */
export const historyOf = (
  { transactions }: Person,
  { types, metaAccountId, walletId, from = '', to = '9999' }: TransactionFilter,
) =>
  transactions.filter(
    (transaction) =>
      types.some((type) => type === typeOf(transaction)) &&
      transaction.createdAt >= from &&
      transaction.createdAt <= to &&
      [transaction.from, transaction.to].some(
        (side) =>
          (!metaAccountId || side.metaAccountId === metaAccountId) &&
          (!walletId || side.walletId === walletId),
      ),
  );
