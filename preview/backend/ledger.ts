import Decimal from 'decimal.js';
import type { FundsTransaction, MetaAccount, TransactionFilter, TransactionSide, Wallet } from '@/api';
import { convert, figuresOf, setFigures, walletFiguresOf } from './money';
import type { Person } from './people';
import { Refusal } from './refusal';

/** Somebody whose money is not counted here, named as a transaction names them. */
export type Outsider = Omit<TransactionSide, 'amount' | 'commission'>;

/** What is invested in a strategy lies on the account that follows it. */
export type Party = Wallet | MetaAccount | Outsider;

export const provider = (pspId: number, pspName: string, currency = 'USD'): Outsider => ({
  pspId,
  pspName,
  currency,
});

/** Takes the fees of its investors. */
export const strategy = (ctManagerId: number, ctManagerName: string): Outsider => ({
  ctManagerId,
  ctManagerName,
  currency: 'USD',
});

/** The broker's own wallet: it pays bonuses, rewards and commissions, and takes entry fees. */
export const broker = (currency = 'USD'): Outsider => ({ walletId: 1, currency });

export interface Movement extends Partial<Omit<FundsTransaction, 'id' | 'from' | 'to' | 'state'>> {
  from: Party;
  to: Party;
  /** What leaves `from`, in its currency. */
  amount: Decimal.Value;
  /** The part of the amount that is kept on the way. */
  commission?: Decimal.Value;
  /** The money leaves now, and arrives or comes back with `settle`. */
  pending?: boolean;
}

const isAccount = (party: Party): party is MetaAccount => 'login' in party;
const isWallet = (party: Party): party is Wallet => 'available' in party;

/** The most that can leave. */
export function availableOn(party: Party): number {
  if (isAccount(party)) return figuresOf(party).availableForWithdrawal;
  return isWallet(party) ? party.available : Number.POSITIVE_INFINITY;
}

function add(party: Party, amount: number) {
  const plus = (figure: number) => Decimal.add(figure, amount).toNumber();
  if (isAccount(party)) setFigures(party, { balance: plus(party.balance) });
  else if (isWallet(party)) {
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

/** Moves money and writes it into the person's history. What is refused changes nothing. */
export function move(
  person: Person,
  { from, to, amount, commission = 0, pending, ...details }: Movement,
): FundsTransaction {
  const rounded = (sum: Decimal.Value) => convert(sum, from.currency, from.currency);
  const exchanged = (sum: Decimal.Value) => convert(sum, from.currency, to.currency);
  // An amount comes from a request, which may lack it.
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
  person.transactions.unshift(transaction);
  person.transactions.sort((one, other) => Date.parse(other.createdAt) - Date.parse(one.createdAt));
  if (!pending) settle(transaction);
  return transaction;
}

/** A side's amount has its commission in it, as the history reads it. */
export const arrivingBy = ({ to }: FundsTransaction) => Decimal.sub(to.amount, to.commission).toNumber();

/** Ends a pending movement: the money arrives, or all of it goes back. One that has ended stays as it is. */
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

/** As the filters name it: "walletToPsp". */
function typeOf({ from, to }: FundsTransaction) {
  const giver = from.pspId ? 'psp' : from.metaAccountId || from.ctInvestorId ? 'meta' : 'wallet';
  if (to.pspId) return `${giver}ToPsp`;
  if (to.ctInvestorId && giver !== 'meta') return `${giver}ToInvestor`;
  return `${giver}To${to.metaAccountId || to.ctInvestorId || to.ctManagerId ? 'Meta' : 'Wallet'}`;
}

/** The person's movements that pass a filter of the history, the newest first. */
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
