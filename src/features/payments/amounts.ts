import Decimal from 'decimal.js';
import type { PspCurrency } from '@/api';
import { isRequired } from '@/core/forms/messages';
import { roundUp } from '@/core/money/fees';
import { decimalsOf } from '@/core/money/formatMoney';
import {
  calculatePaymentAmount,
  calculatePaymentMethodFees,
  calculateStrategyEntryFee,
  convertAmount,
  type FinancialUnit,
  formatMoney,
  formatWithCode,
  getUnitCurrency,
  isAccount,
  isStrategy,
  isWallet,
  leastAccepted,
} from '@/core/utils';
import { translate } from '@/i18n';
import { getDefaultPspCurrency } from '@/ui/constants';
import type { PaymentData, PaymentMethod } from './payment';

const smallest = (currency: string) => 10 ** -decimalsOf(currency);

/**
 * The maximum number of decimals for an amount that the user entered. It is sent with all its digits, and users often
 * copy the displayed amount into a bank transfer.
 */
export const ALL_DIGITS = Number.POSITIVE_INFINITY;

export const formatEntered = (amount: number, currency: string) =>
  formatMoney(amount, {
    currency,
    currencyFormat: 'code',
    currencyPosition: 'right',
    maxFractionDigits: ALL_DIGITS,
  });

/** Returns the method's currency with this code, or else its first currency. */
export function currencyOf(method: PaymentMethod, code?: string): PspCurrency {
  if (isWallet(method)) return getDefaultPspCurrency(method.availableInUsd);
  const all = Object.values(method.currencies ?? {});
  return all.find(({ pspCurrency }) => pspCurrency === code) ?? all[0] ?? getDefaultPspCurrency(0);
}

interface Terms {
  unit: FinancialUnit;
  /** The method's currency, with its limits and commissions. */
  currency: PspCurrency;
  /** The exchange rate in the direction of the payment. */
  rate: number;
}

const figures = (convertedAmount: number, fees: number): PaymentData => ({
  convertedAmount,
  fees,
  netAmount: Decimal.max(0, new Decimal(convertedAmount).minus(fees)).toNumber(),
});

/**
 * The method's fee is calculated from the entered amount, before the conversion. A strategy's entry fee is calculated
 * from what remains.
 */
export function depositFigures(amount: number, { unit, currency, rate }: Terms): PaymentData {
  const converted = convertAmount(amount, rate);
  const unitCurrency = getUnitCurrency(unit);
  const methodFees = calculatePaymentMethodFees(amount, currency, unitCurrency, 'deposit');
  let fees = new Decimal(convertAmount(methodFees, rate));
  if (isStrategy(unit) && unit.params) {
    const { netAmount } = figures(converted, fees.toNumber());
    fees = fees
      .plus(calculateStrategyEntryFee(netAmount, unit))
      .plus(unit.params.subscriptionFee.amountInUsd);
  }
  return figures(converted, roundUp(fees, unitCurrency));
}

/** The method's fee is calculated from the converted amount. */
export function withdrawalFigures(amount: number, { unit, currency, rate }: Terms): PaymentData {
  const converted = convertAmount(amount, rate);
  return figures(
    converted,
    calculatePaymentMethodFees(converted, currency, getUnitCurrency(unit), 'withdrawal'),
  );
}

const tooMuch = (limit: number, currency: string) =>
  translate('payments:field_errors.amount_exceeds_required_limit', {
    limit: formatWithCode(limit, currency),
  });

const tooLittle = (limit: number, currency: string) =>
  translate('payments:field_errors.amount_less_than_required_limit', {
    limit: formatWithCode(leastAccepted(limit, currency), currency),
  });

/**
 * Returns why an amount cannot be deposited, or `undefined`. The method's limits apply to the entered amount, all
 * other limits to the amount that arrives.
 */
export function depositRefusal(amount: number | null, terms: Terms & { isFromWallet?: boolean }) {
  if (!amount) return isRequired('payments:amount_to_deposit');
  const { unit, currency, rate, isFromWallet } = terms;
  const { minimum, maximum } = currency.depositLimits ?? {};
  const unitCurrency = getUnitCurrency(unit);
  const net = calculatePaymentAmount(amount, rate, currency, unitCurrency, 'deposit');

  // A maximum of 0 means that a method has no maximum, but that a wallet is empty.
  if ((maximum || isFromWallet) && amount > (maximum ?? 0))
    return tooMuch(maximum ?? 0, currency.pspCurrency);
  if (net < smallest(unitCurrency)) return tooLittle(smallest(unitCurrency), unitCurrency);
  if (amount < minimum) return tooLittle(minimum, currency.pspCurrency);
  if (isAccount(unit) && net < unit.minDeposit) {
    return translate('payments:field_errors.first_deposit_must_be_greater', {
      amount: formatWithCode(leastAccepted(unit.minDeposit, unitCurrency), unitCurrency),
    });
  }
  if (!isStrategy(unit)) return undefined;

  const { minInvestment, subscriptionFee } = unit.params;
  if (net < minInvestment) {
    return translate('payments:field_errors.minimal_investment', {
      amount: formatWithCode(leastAccepted(minInvestment), 'USD'),
    });
  }
  const withEntryFee = new Decimal(minInvestment).plus(calculateStrategyEntryFee(net, unit));
  if (withEntryFee.gt(net)) return translate('payments:field_errors.entry_fee_should_be_included');
  if (withEntryFee.plus(subscriptionFee.amountInUsd).gt(net)) {
    return translate('payments:field_errors.subscription_fee_should_be_included');
  }
  return undefined;
}

/**
 * Returns why an amount cannot be withdrawn, or `undefined`. The method's limits apply to the amount that arrives,
 * `available` to the entered amount.
 */
export function withdrawalRefusal(amount: number | null, terms: Terms & { available: number }) {
  if (!amount) return isRequired('payments:amount_to_withdraw');
  const { withdrawalLimits, pspCurrency } = terms.currency;
  const { minimum, maximum } = withdrawalLimits ?? {};
  const { netAmount } = withdrawalFigures(amount, terms);

  if (maximum && netAmount > maximum) return tooMuch(maximum, pspCurrency);
  if (netAmount < smallest(pspCurrency)) return tooLittle(smallest(pspCurrency), pspCurrency);
  if (netAmount < minimum) return tooLittle(minimum, pspCurrency);
  if (amount > terms.available)
    return translate('payments:field_errors.exceeds_available_for_withdrawal_sum');
  return undefined;
}
