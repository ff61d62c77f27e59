import Decimal from 'decimal.js';
import type { MetaAccount, Wallet } from '@/api';
import { decimalsOf } from '@/core/money/formatMoney';
import { Refusal } from './refusal';

/** The value of one unit of each currency, in US dollars. */
const IN_USD = {
  USD: 1,
  USC: 0.01,
  EUR: 1.1,
  GBP: 1.25,
  JOD: 1.41,
  USDT: 1,
  USDC: 1,
  BTC: 62_500,
  ETH: 2500,
};

/** How many units of each currency one US dollar buys. */
// biome-ignore format: a table
const PER_USD = {
  AED: 3.67, ARS: 1000, BDT: 120, BRL: 5, CLP: 950, COP: 4000, EGP: 50, GHS: 15, IDR: 16_000, INR: 80,
  KES: 130, MXN: 20, MYR: 4.5, NGN: 1600, PEN: 3.75, PHP: 58, PKR: 280, SAR: 3.75, SGD: 1.35, THB: 35,
  TWD: 32, VND: 25_000, ZAR: 18, DOP: 60, GTQ: 7.7, HNL: 25, LAK: 22_000, TZS: 2500, UGX: 3700, UYU: 40,
  XAF: 600, XOF: 600, ZMW: 27,
};

const WORTH = new Map<string, Decimal>([
  ...Object.entries(IN_USD).map(([currency, dollars]) => [currency, new Decimal(dollars)] as const),
  ...Object.entries(PER_USD).map(([currency, units]) => [currency, Decimal.div(1, units)] as const),
]);

function worthOf(currency: string) {
  const worth = WORTH.get(currency);
  if (!worth) throw new Refusal('WrongCurrency', `There is no rate for ${currency}`);
  return worth;
}

/** Returns how many units of `to` one unit of `from` buys. */
export const rate = (from: string, to: string) => worthOf(from).div(worthOf(to));

/** Multiplies an amount by a rate. Many rates are inexact, so the result is rounded to 15 digits, as in the app. */
export const exchange = (amount: Decimal.Value, rate: Decimal.Value) =>
  Decimal.mul(amount, rate).toSignificantDigits(15);

/**
 * Rounds an amount to the smallest unit of its currency. Only 13 digits count, as in the app, because the last digits
 * of an exchanged amount are inexact.
 */
export const round = (
  amount: Decimal.Value,
  currency: string,
  mode: Decimal.Rounding = Decimal.ROUND_HALF_UP,
) => new Decimal(amount).toSignificantDigits(13).toDecimalPlaces(decimalsOf(currency), mode).toNumber();

/** Converts an amount and rounds it to the smallest unit of the new currency. */
export const convert = (amount: Decimal.Value, from: string, to: string) =>
  round(exchange(amount, rate(from, to)), to);

export const sum = (figures: number[]) => Decimal.sum(0, ...figures).toNumber();

const inUsd = (amount: Decimal.Value, currency: string) => exchange(amount, worthOf(currency)).toNumber();

type Figures = Partial<Pick<MetaAccount, 'balance' | 'credit' | 'profit' | 'margin' | 'currency'>>;

/** Calculates all figures of an account from its money. */
export function figuresOf({ balance = 0, credit = 0, profit = 0, margin = 0, currency = 'USD' }: Figures) {
  const equity = Decimal.sum(balance, credit, profit).toNumber();
  const available = Decimal.max(0, Decimal.sum(balance, profit, -margin)).toNumber();
  return {
    balance,
    balanceInUsd: inUsd(balance, currency),
    credit,
    creditInUsd: inUsd(credit, currency),
    profit,
    profitInUsd: inUsd(profit, currency),
    margin,
    marginInUsd: inUsd(margin, currency),
    equity,
    equityInUsd: inUsd(equity, currency),
    availableForWithdrawal: available,
    availableForWithdrawalInUsd: inUsd(available, currency),
  };
}

/** Changes an account's figures without a payment, for trades and for credit. Payments go through `move`. */
export const setFigures = (account: MetaAccount, figures: Figures) =>
  Object.assign(account, figuresOf({ ...account, ...figures }));

export const walletFiguresOf = ({
  balance = 0,
  available = balance,
  currency = 'USD',
}: Partial<Pick<Wallet, 'balance' | 'available' | 'currency'>>) => ({
  currency,
  balance,
  balanceInUsd: inUsd(balance, currency),
  available,
  availableInUsd: inUsd(available, currency),
});
