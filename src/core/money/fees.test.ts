import type { CtStrategy } from '@/api';
import {
  calculatePaymentAmount,
  calculatePaymentMethodFees,
  calculateStrategyEntryFee,
  calculateStrategyTotalFees,
} from './fees';

const charging = (percentage: number, percentageMinimum = 0, fixed = 0) => {
  const commission = { percentage, percentageMinimum, fixed };
  return {
    pspCurrency: 'USD',
    commissions: {
      USD: { userCurrency: 'USD', depositCommission: commission, withdrawalCommission: commission },
    },
  };
};

it.each([
  ['a percentage', 100, charging(2.5), 'USD', 2.5],
  ['the minimum if the percentage amounts to less', 100, charging(2.5, 5), 'USD', 5],
  ['the fixed fee in addition', 100, charging(2.5, 5, 0.3), 'USD', 5.3],
  ['a fee that is rounded up to the next cent', 33.33, charging(1.5), 'USD', 0.5],
  ['whole cents without rounding them', 100, charging(0, 0, 1.1), 'USD', 1.1],
  [
    'bitcoins without rounding them to cents',
    0.0159,
    { ...charging(1), pspCurrency: 'BTC' },
    'USD',
    0.000159,
  ],
  ['the minimum for an amount of zero', 0, charging(2.5, 1, 0.5), 'USD', 1.5],
  ['a cent account like a dollar account', 100, charging(2.5), 'USC', 2.5],
  ['nothing if the method has no fees for the currency', 100, charging(2.5), 'EUR', 0],
])('charges %s', (_, amount, method, currency, fee) => {
  expect(calculatePaymentMethodFees(amount, method, currency, 'deposit')).toBe(fee);
});

it('deducts the fee of a deposit before the conversion, and the fee of a withdrawal after it', () => {
  const method = charging(10, 50);
  // The minimum fee of 50 is taken before the conversion: (200 - 50) × 0.5.
  expect(calculatePaymentAmount(200, 0.5, method, 'USD', 'deposit')).toBe(75);
  expect(calculatePaymentAmount(200, 0.5, method, 'USD', 'withdrawal')).toBe(50);
});

it('calculates without the rounding errors of binary fractions', () => {
  expect(calculatePaymentAmount(8.15, 1, charging(0, 0, 1.1), 'USD', 'deposit')).toBe(7.05);
});

it('calculates the entry fee of a strategy from a percentage or as a fixed amount', () => {
  const strategy = (type: 'percentage' | 'amountInUsd', amount: number) =>
    ({ params: { entryFee: { type, amount }, subscriptionFee: { amountInUsd: 3 } } }) as CtStrategy;
  expect(calculateStrategyEntryFee(250, strategy('percentage', 2))).toBe(5);
  expect(calculateStrategyEntryFee(250, strategy('amountInUsd', 10))).toBe(10);
  expect(calculateStrategyTotalFees(250, strategy('percentage', 2))).toBe(258);
});
