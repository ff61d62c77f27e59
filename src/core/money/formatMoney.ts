import Decimal from 'decimal.js';
import { currencyCodeToSymbol } from './currencyCodeToSymbol';

export const getCurrencySign = (code: string) => currencyCodeToSymbol[code] ?? code;

/** Currencies in which a hundredth is a large sum. */
const COINS = ['BTC', 'XBT', 'ETH', 'LTC', 'BCH', 'BNB', 'SOL', 'XMR'];

export const decimalsOf = (currency = '') => (COINS.includes(currency) ? 8 : 2);

/** Currencies in which nobody pays a hundredth. */
const WITHOUT_CENTS =
  'BIF CLP COP DJF GNF HUF IDR IQD IRR ISK JPY KHR KMF KRW LAK LBP MMK PYG RWF SYP TWD TZS UGX UZS VND VUV XAF XOF XPF';

export const hasCents = (currency?: string) => !currency || !WITHOUT_CENTS.includes(currency);

/**
 * Rounds a minimum up to the cent. `formatMoney` cuts the decimals, and the text would name an amount that is refused.
 * An unknown minimum stays unknown.
 */
export const leastAccepted = (minimum: number, currency?: string) =>
  Number.isFinite(minimum)
    ? new Decimal(minimum).toDecimalPlaces(decimalsOf(currency), Decimal.ROUND_CEIL).toNumber()
    : minimum;

interface MoneyFormat {
  currency?: string;
  currencyFormat?: 'sign' | 'code';
  currencyPosition?: 'left' | 'right';
  minFractionDigits?: number;
  maxFractionDigits?: number;
  /** Placed between the currency and the number. */
  separator?: string;
  /** Replaces the amount's own sign. */
  forcedSign?: string;
}

/** Shown for an amount that the backend has left out, because a zero would be a wrong promise. */
const UNKNOWN = '–';

/** Decimals are cut and never rounded, so that no text promises a cent that does not exist. */
function formatNumber(amount: number, minDigits: number, maxDigits: number): string {
  const [whole = '', fraction = ''] = new Decimal(amount).abs().toFixed().split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  const shown = fraction.padEnd(minDigits, '0').slice(0, maxDigits);
  return shown ? `${grouped}.${shown}` : grouped;
}

export function formatMoney(
  amount: number,
  {
    currency,
    currencyFormat = 'sign',
    currencyPosition = 'left',
    minFractionDigits,
    maxFractionDigits = decimalsOf(currency),
    separator = ' ',
    forcedSign,
  }: MoneyFormat = {},
): string {
  if (!Number.isFinite(amount)) return UNKNOWN;
  const number = formatNumber(amount, minFractionDigits || 2, maxFractionDigits);
  const sign = forcedSign || (amount < 0 ? '-' : '');
  if (!currency) return sign + number;

  const unit = currencyFormat === 'code' ? currency : getCurrencySign(currency);
  if (currencyPosition === 'right') return sign + number + separator + unit;
  if (!sign || unit === currency) return unit + separator + sign + number;
  return sign + separator + unit + number;
}

export const formatUsd = (amount: number) => formatMoney(amount, { currency: 'USD' });

/** Formats as "1,234.50 USD", or as a dash if the amount is unknown. */
export const formatWithCode = (amount: number | undefined, currency: string) =>
  formatMoney(amount ?? Number.NaN, { currency, currencyFormat: 'code', currencyPosition: 'right' });
