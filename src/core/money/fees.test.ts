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
  ['a share', 100, charging(2.5), 'USD', 2.5],
  ['the minimum when the share is less', 100, charging(2.5, 5), 'USD', 5],
  ['the fixed part on top', 100, charging(2.5, 5, 0.3), 'USD', 5.3],
  ['up to the next cent', 33.33, charging(1.5), 'USD', 0.5],
  ['whole cents as they are', 100, charging(0, 0, 1.1), 'USD', 1.1],
  ['bitcoins to their own last digit', 0.0159, { ...charging(1), pspCurrency: 'BTC' }, 'USD', 0.000159],
  ['the minimum of nothing', 0, charging(2.5, 1, 0.5), 'USD', 1.5],
  ['an account in cents as one in dollars', 100, charging(2.5), 'USC', 2.5],
  ['nothing without a row for the currency', 100, charging(2.5), 'EUR', 0],
])('charges %s', (_, amount, method, currency, fee) => {
  expect(calculatePaymentMethodFees(amount, method, currency, 'deposit')).toBe(fee);
});

it('takes the fee of a deposit before it is converted and that of a withdrawal after', () => {
  const method = charging(10, 50);
  // 200 at a rate of 0.5: the minimum of 50 is half of it before the conversion.
  expect(calculatePaymentAmount(200, 0.5, method, 'USD', 'deposit')).toBe(75);
  expect(calculatePaymentAmount(200, 0.5, method, 'USD', 'withdrawal')).toBe(50);
});

it('leaves no cent to binary fractions', () => {
  expect(calculatePaymentAmount(8.15, 1, charging(0, 0, 1.1), 'USD', 'deposit')).toBe(7.05);
});

it('takes the entry fee of a strategy as a share or as a sum', () => {
  const strategy = (type: 'percentage' | 'amountInUsd', amount: number) =>
    ({ params: { entryFee: { type, amount }, subscriptionFee: { amountInUsd: 3 } } }) as CtStrategy;
  expect(calculateStrategyEntryFee(250, strategy('percentage', 2))).toBe(5);
  expect(calculateStrategyEntryFee(250, strategy('amountInUsd', 10))).toBe(10);
  expect(calculateStrategyTotalFees(250, strategy('percentage', 2))).toBe(258);
});
