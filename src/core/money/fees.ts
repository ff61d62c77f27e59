import Decimal from 'decimal.js';
import { type CtStrategy, DbCtCommissionTypeEnumOptions, type PspCurrency } from '@/api';
import { decimalsOf } from './formatMoney';

type StrategyTerms = Pick<CtStrategy, 'params'>;
type MethodTerms = Pick<PspCurrency, 'commissions' | 'pspCurrency'>;

/** The currencies of accounts that are kept in cents. */
export const centCurrencies = { USC: 'USC' } as const;

/** Currencies of accounts that pay the fees of US dollar accounts. */
const FEES_AS_USD = [centCurrencies.USC, 'USF'];

/**
 * Rounds to 15 digits, because a rate such as 1 / 4.5 is inexact after 16. Otherwise 45 ringgits would be slightly less
 * than 10 dollars, and would be shown as 9.99.
 */
export const convertAmount = (amount: number, rate: number) =>
  new Decimal(amount).times(rate).toSignificantDigits(15).toNumber();

/**
 * Rounds a fee up to the cent. The last digits of a converted amount are inexact and must not add a cent, so only 13
 * digits count. They include the cents of every amount below 100 billion.
 */
export const roundUp = (fee: Decimal, currency: string) =>
  fee.toSignificantDigits(13).toDecimalPlaces(decimalsOf(currency), Decimal.ROUND_CEIL).toNumber();

export function commissionOf(
  { commissions }: Pick<PspCurrency, 'commissions'>,
  unitCurrency: string,
  paymentType: string,
) {
  const row = commissions?.[FEES_AS_USD.includes(unitCurrency) ? 'USD' : unitCurrency];
  return paymentType === 'deposit' ? row?.depositCommission : row?.withdrawalCommission;
}

/** Returns the fee for an amount. Both are in the payment method's currency. */
export function calculatePaymentMethodFees(
  amount: number,
  method: MethodTerms,
  unitCurrency: string,
  paymentType: string,
): number {
  const { percentage, percentageMinimum, fixed } = commissionOf(method, unitCurrency, paymentType) ?? {};
  const share = new Decimal(amount).times(percentage ?? 0).div(100);
  return roundUp(Decimal.max(share, percentageMinimum ?? 0).plus(fixed ?? 0), method.pspCurrency);
}

/**
 * Returns what is left of the amount after the fee. The fee is always taken in the payment method's currency: from a
 * deposit before the conversion, from a withdrawal after it.
 */
export function calculatePaymentAmount(
  amount: number,
  rate: number,
  method: MethodTerms,
  unitCurrency: string,
  paymentType: string,
): number {
  const converted = convertAmount(amount, rate);
  const fee =
    paymentType === 'deposit'
      ? convertAmount(calculatePaymentMethodFees(amount, method, unitCurrency, paymentType), rate)
      : calculatePaymentMethodFees(converted, method, unitCurrency, paymentType);
  return new Decimal(converted).minus(fee).toNumber();
}

export function calculateStrategyEntryFee(amount: number, { params: { entryFee } }: StrategyTerms): number {
  return entryFee.type === DbCtCommissionTypeEnumOptions.percentage
    ? new Decimal(entryFee.amount).div(100).times(amount).toNumber()
    : entryFee.amount;
}

/** The result includes the amount itself. */
export const calculateStrategyTotalFees = (amount: number, strategy: StrategyTerms) =>
  new Decimal(amount)
    .plus(calculateStrategyEntryFee(amount, strategy))
    .plus(strategy.params.subscriptionFee.amountInUsd)
    .toNumber();
