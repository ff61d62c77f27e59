import Decimal from 'decimal.js';
import { isRequired } from '@/core/forms/messages';
import {
  convertAmount,
  formatMoney,
  getUnitCurrency,
  isAccount,
  isInternalWallet,
  isSameUnit,
  leastAccepted,
} from '@/core/utils';
import { translate } from '@/i18n';
import { getAvailableForWithdrawal, isServerDown, type OwnUnit } from '../units';

const CENT = 0.01;

export interface Sides {
  from?: OwnUnit;
  to?: OwnUnit;
}

const isEmpty = (unit?: OwnUnit) => !!unit && unit.balanceInUsd < CENT;

/**
 * If the user picks the unit of the other side, the two sides are swapped. But an empty unit cannot become the
 * source, and the internal wallet cannot become the target.
 */
export function pick({ from, to }: Sides, side: keyof Sides, unit?: OwnUnit): Sides {
  const other = side === 'from' ? to : from;
  const isTaken = unit ? isSameUnit(unit, other) : !other;
  if (side === 'to') return { from: isTaken ? (isEmpty(to) ? undefined : to) : from, to: unit };
  return { from: unit, to: isTaken ? (isInternalWallet(from) ? undefined : from) : to };
}

export const swap = (sides: Sides) =>
  isEmpty(sides.to) ? pick(sides, 'to', sides.from) : pick(sides, 'from', sides.to);

const money = (amount: number, unit?: OwnUnit) =>
  formatMoney(amount, { currency: unit ? getUnitCurrency(unit) : 'USD' });

function amountRefusal({ from, to }: Sides, amount: number, rate?: number) {
  if (from && amount > from.balance) {
    return translate('internalTransfer:errors.should_not_exceed_balance', {
      amount: money(from.balance, from),
    });
  }
  if (from && isAccount(from) && amount > getAvailableForWithdrawal(from)) {
    return translate('internalTransfer:errors.exceeds_withdrawal_limit', {
      amount: money(getAvailableForWithdrawal(from), from),
    });
  }
  if (from && to && isAccount(to) && rate !== undefined && convertAmount(amount, rate) < to.minDeposit) {
    return translate('payments:field_errors.first_deposit_must_be_greater', {
      amount: money(leastAccepted(to.minDeposit, to.currency), to),
    });
  }
  return undefined;
}

/** Returns the error messages by field. `from` and `to` are only required once the user has entered an amount. */
export function transferErrors(sides: Sides, amount: number | null, rate?: number) {
  if (amount === null) return { amount: isRequired('internalTransfer:amount') };
  if (amount < CENT) {
    return {
      amount: translate('common:forms.errors.amount_should_be_greater', { amount: money(0, sides.from) }),
    };
  }
  if (new Decimal(amount).decimalPlaces() > 2) {
    return { amount: translate('internalTransfer:errors.should_be_rounded_to_hundredths') };
  }
  return {
    from: sides.from ? undefined : isRequired('internalTransfer:from'),
    to: sides.to ? undefined : isRequired('internalTransfer:to'),
    amount: amountRefusal(sides, amount, rate),
  };
}

export interface Order extends Required<Sides> {
  amount: number;
}

/** The backend converts the amount. The app only needs the rate to check the target's minimum deposit. */
export const needsRate = (to?: OwnUnit) => !!to && isAccount(to) && to.minDeposit > 0;

/** Returns the transfer if nothing prevents it. */
export function orderOf({ from, to }: Sides, amount: number | null, rate?: number): Order | undefined {
  if (!from || !to || !amount || isServerDown(from) || isServerDown(to)) return undefined;
  if (rate === undefined && needsRate(to)) return undefined;
  return transferErrors({ from, to }, amount, rate).amount ? undefined : { from, to, amount };
}

/** The whole balance, rounded down to the cent, and round amounts near 10 %, 20 % and 50 % of it. */
export function quickAmounts(balance: number) {
  const roundPercent = (share: number) => {
    const part = new Decimal(balance).times(share);
    return part.toNearest(part.gte(10) ? 10 : 1, Decimal.ROUND_HALF_UP).toNumber();
  };
  return {
    all: new Decimal(balance).toDecimalPlaces(2, Decimal.ROUND_DOWN).toNumber(),
    parts: [0.1, 0.2, 0.5].map((share) => ({ share, amount: roundPercent(share) })),
  };
}
