import type { MetaAccount, Wallet } from '@/api';
import { orderOf, pick, quickAmounts, swap, transferErrors } from './transferRules';

const wallet = (balance: number, type: Wallet['type'] = 'primary', id = 1): Wallet => ({
  id,
  type,
  currency: 'USD',
  balance,
  balanceInUsd: balance,
  available: balance,
  availableInUsd: balance,
});
const main = wallet(100);
const empty = wallet(0, 'localDepository', 2);
const internal = wallet(100, 'brimoraInternal', 3);
// It shares its id with the wallet, and the rules read no more of it.
const account = {
  id: 1,
  isDemo: false,
  currency: 'USC',
  balance: 900,
  balanceInUsd: 9,
  availableForWithdrawal: 500,
  minDeposit: 1000,
} as MetaAccount;

test.each([
  [main, account, account, main],
  [internal, account, account, undefined],
  [main, empty, undefined, main],
  [main, undefined, undefined, main],
  [internal, undefined, undefined, undefined],
  [undefined, account, account, undefined],
  [undefined, empty, undefined, undefined],
])('the swap button (%#)', (from, to, newFrom, newTo) => {
  expect(swap({ from, to })).toEqual({ from: newFrom, to: newTo });
});

test('the same unit is told by kind and id, not by its figures', () => {
  expect(pick({ from: main }, 'to', account)).toEqual({ from: main, to: account });
  expect(pick({ from: main, to: account }, 'to', wallet(99))).toEqual({ from: account, to: wallet(99) });
});

test.each([
  [main, account, 0.005, 'Amount should be greater than $ 0.00'],
  [main, account, 10.123, 'Amount should be rounded to hundredths'],
  [main, account, 100.01, 'Amount should not exceed balance ($ 100.00)'],
  [main, account, 9.99, 'The first deposit must be greater than USC 1,000.00'],
  [main, account, 10, undefined],
  [account, main, 500.01, 'Amount exceeds withdrawal limit (USC 500.00)'],
])('the amount (%#)', (from, to, amount, message) => {
  expect(transferErrors({ from, to }, amount, 100).amount).toBe(message);
  expect(!!orderOf({ from, to }, amount, 100)).toBe(!message);
});

test('nothing goes to a server in maintenance, or at an unknown rate to an account with a minimum', () => {
  expect(orderOf({ from: main, to: { ...account, metaServerEnabled: false } }, 10, 100)).toBeUndefined();
  expect(orderOf({ from: main, to: account }, 10, undefined)).toBeUndefined();
});

test.each([
  [512.05, [512.05, 50, 100, 260]],
  [1234.569, [1234.56, 120, 250, 620]],
  [4, [4, 0, 1, 2]],
])('quick amounts of %s', (balance, amounts) => {
  const { all, parts } = quickAmounts(balance);
  expect([all, ...parts.map(({ amount }) => amount)]).toEqual(amounts);
});
