/*
 * Runs deposits and withdrawals from request to settlement. Both find the method, work out its
 * terms, book a pending movement in the ledger and register it in `openPayments`; `endPayment`
 * later settles it and removes it. The list of methods and the open payments belong to a world,
 * while withdrawal totals, earlier payees and the mailed code belong to a person. A confirmed
 * withdrawal needs `mailCode` first, whereas `startWithdrawal` can also be called without a code.
 */
import { randomBytes, randomInt } from 'node:crypto';
import Decimal from 'decimal.js';
import type {
  DepositRequest,
  FundsTransaction,
  MetaAccount,
  Psp,
  Wallet,
  WithdrawalForm,
  WithdrawalRequest,
} from '@/api';
import { perPerson, perWorld } from '../../area';
import { arrivingBy, type Movement, move, provider, settle } from '../../ledger';
import { convert, exchange, rate, round } from '../../money';
import type { Person } from '../../people';
import { Refusal } from '../../refusal';
import type { World } from '../../world';
import { investInStrategy, strategyDepositEnded } from '../copy-trading';
import { grantDepositBonus } from '../rewards/bonuses';
import { moneyHasArrived, moneyHasLeft } from './consequences';
import { depositorDetails, depositorOf, keepProof } from './depositors';
import { checkoutAt, pspOf } from './method';
import { METHODS } from './methods';

/**
 * An id minus this start is the index of the row in `METHODS`. This link survives `listFirst`,
 * which reorders the methods but leaves their ids alone.
 */
const FIRST_ID = 501;

/** The methods as the app receives them. A journey may change them. */
export const pspsOf = perWorld((world) =>
  METHODS.map((row, index) => pspOf(row, FIRST_ID + index, world.address)),
);

/** Finds a method by its id, or the first method of a type. */
export function methodOf(world: World, which: string | number): Psp {
  // A numeric string such as '501' matches by id, while a type name becomes NaN and matches no id.
  // For a type with several rows, such as `Heropayments`, only the first in the current order is
  // found; the others need their id.
  const psp = pspsOf(world).find(({ id, type }) => type === which || id === Number(which));
  if (!psp) throw new Refusal('PspNotFound', 'There is no such payment method');
  return psp;
}

/** Moves methods to the top of their categories. The app shows only a few methods of a category at first. */
export function listFirst(world: World, ...types: string[]) {
  // Sorts the world's own list in place. The sort is stable, so methods keep their order within
  // the moved and the unmoved group, and the order of `types` itself has no effect.
  pspsOf(world).sort((one, other) => Number(types.includes(other.type)) - Number(types.includes(one.type)));
}

/**
 * `code` holds at most one mailed code; it is undefined until one is requested and again after it
 * is used.
 */
export const paymentsOf = perPerson(() => ({
  /** The withdrawn amounts in US dollars, by category. */
  withdrawn: new Map<string, number>(),
  /** The fields of earlier withdrawals as JSON, by the method's id. */
  payees: new Map<number, Set<string>>(),
  code: undefined as { id: number; secret: string; pin: string } | undefined,
}));

type Result = 'success' | 'cancelled' | 'rejected';

/** The payments in progress, by id. `end` completes or cancels a payment. */
export const openPayments = perWorld(
  () => new Map<number, { transaction: FundsTransaction; end(result: Result): void }>(),
);

export function endPayment(world: World, id: string | number, result: Result = 'success') {
  // An unknown or already ended id does nothing. Removing the entry is what keeps a scheduled end
  // from settling a payment that a page or a test has ended before.
  openPayments(world).get(Number(id))?.end(result);
  openPayments(world).delete(Number(id));
}

/**
 * Registers how the payment will end. The transaction is settled before `onPaid` runs, so
 * follow-up work such as a bonus sees the finished state; a cancelled or rejected payment skips
 * that work.
 */
function keepOpen(person: Person, transaction: FundsTransaction, onPaid?: () => void) {
  const end = (result: Result) => {
    settle(transaction, result);
    transaction.canConfirmDepositorPayment = false;
    strategyDepositEnded(person, transaction);
    if (result === 'success') onPaid?.();
  };
  openPayments(person.world).set(transaction.id, { transaction, end });
}

/** Returns a method's rate, fee and limits for one payment, all in the method's currency. */
function termsOf(
  psp: Psp,
  type: 'deposit' | 'withdrawal',
  body: DepositRequest | WithdrawalForm,
  unitCurrency: string,
) {
  // The method's settings are kept by currency, so an unsupported currency shows up as a missing
  // entry.
  const currency = psp.currencies[body.pspCurrency];
  if (!currency) throw new Refusal('WrongCurrency', 'The method does not work in this currency');
  if (psp.maintenanceInfo?.[`${type}s`].isMaintenanceMode)
    throw new Refusal('Maintenance', 'The method rests');

  // Cent accounts in USC use the commission set for USD. If there is none for the account's
  // currency, the fee parts below default to zero.
  const commission =
    currency.commissions[unitCurrency === 'USC' ? 'USD' : unitCurrency]?.[`${type}Commission`];
  const { percentage = 0, percentageMinimum = 0, fixed = 0 } = commission ?? {};
  const { minimum, maximum } = currency[`${type}Limits`];
  const depositor = depositorOf(body.extra?.depository);
  const [from, to] = type === 'deposit' ? [body.pspCurrency, unitCurrency] : [unitCurrency, body.pspCurrency];
  // The depositor's rates come first in the list, so they win over the method's own rates for the
  // same pair. The pair must match in direction, which is why `from` and `to` swap for
  // withdrawals. Without a match, the general rate applies.
  const own = [...(depositor?.rates ?? []), ...(psp.rates ?? [])].find(
    (pair) => pair.from === from && pair.to === to,
  );

  return {
    side: provider(psp.id, psp.displayName, body.pspCurrency),
    rate: own?.rate ?? rate(from, to).toNumber(),
    details: depositor && depositorDetails(depositor),
    // The minimum replaces only the percentage part, and the fixed part is added afterwards. With
    // 1 percent and a minimum of 20, an amount of 1000 costs 20 rather than 10, and 5000 costs 50.
    // The result is rounded up to the currency's precision.
    feeOf: (amount: Decimal.Value) =>
      round(
        Decimal.max(Decimal.mul(amount, percentage).div(100), percentageMinimum).plus(fixed),
        body.pspCurrency,
        Decimal.ROUND_CEIL,
      ),
    // Both limits are inclusive, and a missing or zero maximum means no upper limit.
    checkLimits(amount: Decimal) {
      if (amount.lt(minimum) || (maximum && amount.gt(maximum))) {
        throw new Refusal('WrongAmount', 'The amount is outside the limits of this method');
      }
    },
  };
}

/** Credits exactly the amount that the app has announced, even if the ledger's general rate differs. */
function deliver({ to }: FundsTransaction, converted: Decimal, fee: Decimal.Value) {
  // Overwrites the receiving side in place, so it has to run after the ledger has created the
  // transaction. The amount is rounded down and the fee up.
  Object.assign(to, {
    amount: round(converted, to.currency, Decimal.ROUND_DOWN),
    commission: round(fee, to.currency, Decimal.ROUND_CEIL),
  });
}

/** `to` is an account, a wallet or the id of a strategy. */
export async function deposit(
  person: Person,
  pspId: string,
  to: MetaAccount | Wallet | string,
  body: DepositRequest,
) {
  const { world } = person;
  const psp = methodOf(world, pspId);
  // Looks up the row by id because the deposit answer is taken from the row, not from the method
  // that the app receives. A row without one refuses deposits.
  const way = METHODS[psp.id - FIRST_ID]?.deposit;
  if (!way || !psp.isDepositAllowed) throw new Refusal('NotAllowed', 'This method takes no deposits');
  // A strategy is given only by its id, so its terms are worked out in USD.
  const terms = termsOf(psp, 'deposit', body, typeof to === 'string' ? 'USD' : to.currency);
  const amount = new Decimal(body.amountFrom);
  terms.checkLimits(amount);

  const commission = terms.feeOf(amount);
  // The confirmation flag is set only when a depositor was chosen; ending the payment clears it,
  // whatever the result.
  const movement: Omit<Movement, 'to'> = {
    from: terms.side,
    amount,
    commission,
    pending: true,
    ...(terms.details && { ...terms.details, canConfirmDepositorPayment: true }),
  };
  const transaction =
    typeof to === 'string'
      ? investInStrategy(person, to, body.extra, movement)
      : move(person, { ...movement, to });
  deliver(transaction, exchange(amount, terms.rate), exchange(commission, terms.rate));
  if (body.confirmation) keepProof(Object.assign(transaction, { isQd: true }), body.confirmation);

  // Runs only when the payment succeeds. A deposit into a strategy stops after the first line, and
  // a bonus needs both a programme and a trading account, recognised by its `login`.
  keepOpen(person, transaction, () => {
    person.user.isFirstDepositMade = true;
    if (typeof to === 'string') return;
    moneyHasArrived(person, to);
    if (!body.bonusProgramId || !('login' in to)) return;
    grantDepositBonus(person, body.bonusProgramId, to, arrivingBy(transaction));
  });
  const { id } = transaction;
  // A method that waits stays open until something else ends it, such as a code or a prompt. The
  // others end by themselves later.
  if (!way.waits) world.later(() => endPayment(world, id));

  // For id 42 the code is BRIMORA-42, and the same id in the page address lets the page find the
  // payment.
  const code = `BRIMORA-${id}`;
  const page = `${checkoutAt(world.address)}?id=${id}`;
  return {
    id,
    ...(await way.respond({ transaction, code, page, picture: `${world.address}/outside/qr/${code}` })),
  };
}

/** The money leaves the account immediately and reaches the provider when the payment is ended. */
export function startWithdrawal(
  person: Person,
  from: MetaAccount | Wallet,
  pspId: string,
  body: WithdrawalForm,
) {
  const psp = methodOf(person.world, pspId);
  const terms = termsOf(psp, 'withdrawal', body, from.currency);
  // The fee is worked out on the converted amount in the method's currency. The limits apply to
  // what is left: 100 with a fee of 1.6 is checked as 98.4. All refusals here come before `move`,
  // so a refused request books nothing.
  const converted = exchange(body.amountFrom, terms.rate);
  const fee = terms.feeOf(converted);
  terms.checkLimits(converted.minus(fee));

  // The ledger takes the fee in the account's currency, hence the division by the rate: a fee of
  // 20 at a rate of 40 is 0.5.
  const transaction = move(person, {
    from,
    to: terms.side,
    amount: body.amountFrom,
    commission: Decimal.div(fee, terms.rate),
    pending: true,
    ...terms.details,
  });
  deliver(transaction, converted, fee);
  moneyHasLeft(person, from, body.amountFrom);
  keepOpen(person, transaction);

  const { withdrawn, payees } = paymentsOf(person);
  const category = psp.category?.displayName ?? '';
  // Counted when the withdrawal starts, not when it ends, and added up in US dollars so that
  // accounts in different currencies compare.
  withdrawn.set(
    category,
    Decimal.add(withdrawn.get(category) ?? 0, convert(body.amountFrom, from.currency, 'USD')).toNumber(),
  );
  // Equal fields give equal JSON, so the set keeps a repeated payee once. The order of the keys
  // counts, though.
  payees.set(psp.id, (payees.get(psp.id) ?? new Set<string>()).add(JSON.stringify(body.extra ?? {})));
  return transaction;
}

/**
 * The caller gets only the id and the secret; the PIN travels by mail alone. Padding keeps it at
 * six digits, so 42 becomes 000042. A new request replaces the earlier code.
 */
export function mailCode(person: Person) {
  const { world, user } = person;
  const pin = String(randomInt(1_000_000)).padStart(6, '0');
  const ticket = { id: world.nextId(), secret: randomBytes(8).toString('hex') };
  paymentsOf(person).code = { ...ticket, pin };
  world.mail(user.email, `Your withdrawal code is ${pin}`);
  return ticket;
}

/** Each code is valid for one withdrawal. */
export function withdraw(person: Person, from: MetaAccount | Wallet, pspId: string, body: WithdrawalRequest) {
  const state = paymentsOf(person);
  const { id, secret, pin } = state.code ?? {};
  // The check for a missing PIN also covers the case that no code was requested. A wrong attempt
  // leaves the code in place.
  if (!pin || id !== body.otpId || secret !== body.otpSecret || pin !== body.otpPin) {
    throw new Refusal('Localizable', 'The code is wrong');
  }
  const transaction = startWithdrawal(person, from, pspId, body);
  // Cleared only after the withdrawal has started, so a refusal, for example because of the
  // limits, leaves the code usable for another try.
  state.code = undefined;
  person.world.later(() => endPayment(person.world, transaction.id));
  return { id: transaction.id };
}
