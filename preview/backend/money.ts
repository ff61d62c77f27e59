import Decimal from 'decimal.js';
import type { MetaAccount, Wallet } from '@/api';
import { Refusal } from './refusal';

const perDollar = (units: number) => new Decimal(1).div(units);

/** What one unit of a currency is worth in US dollars. */
// biome-ignore format: a table
const IN_USD: Record<string, Decimal.Value> = {
  USD: 1, USC: 0.01, EUR: 1.1, GBP: 1.25, JOD: 1.41, USDT: 1, USDC: 1, BTC: 62_500, ETH: 2500,
  AED: perDollar(3.67), ARS: perDollar(1000), BDT: perDollar(120), BRL: perDollar(5), CLP: perDollar(950),
  COP: perDollar(4000), EGP: perDollar(50), GHS: perDollar(15), IDR: perDollar(16_000), INR: perDollar(80),
  KES: perDollar(130), MXN: perDollar(20), MYR: perDollar(4.5), NGN: perDollar(1600), PEN: perDollar(3.75),
  PHP: perDollar(58), PKR: perDollar(280), SAR: perDollar(3.75), SGD: perDollar(1.35), THB: perDollar(35),
  TWD: perDollar(32), VND: perDollar(25_000), ZAR: perDollar(18),
  DOP: perDollar(60), GTQ: perDollar(7.7), HNL: perDollar(25), LAK: perDollar(22_000), TZS: perDollar(2500),
  UGX: perDollar(3700), UYU: perDollar(40), XAF: perDollar(600), XOF: perDollar(600), ZMW: perDollar(27),
};

/** Two unless listed. */
const DECIMALS: Record<string, number> = { BTC: 8, ETH: 8 };

function worthOf(currency: string) {
  const worth = IN_USD[currency];
  if (!worth) throw new Refusal('WrongCurrency', `There is no rate for ${currency}`);
  return new Decimal(worth);
}

/** How many units of `to` one unit of `from` buys. */
export const rate = (from: string, to: string) => worthOf(from).div(worthOf(to));

/** An amount in another currency, rounded to its smallest coin. */
export const convert = (amount: Decimal.Value, from: string, to: string) =>
  rate(from, to)
    .times(amount)
    .toDecimalPlaces(DECIMALS[to] ?? 2)
    .toNumber();

export const sum = (figures: number[]) => Decimal.sum(0, ...figures).toNumber();

const inUsd = (amount: Decimal.Value, currency: string) => worthOf(currency).times(amount).toNumber();

export type Figures = Partial<Pick<MetaAccount, 'balance' | 'credit' | 'profit' | 'margin' | 'currency'>>;

/** All that follows from the money of an account. */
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

/** For what changes an account without a payment: trades, and credit that is given or taken back. */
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
