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
// The account has the same id as the wallet. The rules read only these fields.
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
])('the swap button keeps only units that are allowed on their new side (%#)', (from, to, newFrom, newTo) => {
  expect(swap({ from, to })).toEqual({ from: newFrom, to: newTo });
});

test('compares units by kind and id, not by their balances', () => {
  expect(pick({ from: main }, 'to', account)).toEqual({ from: main, to: account });
  expect(pick({ from: main, to: account }, 'to', wallet(99))).toEqual({ from: account, to: wallet(99) });
});

test.each([
  [main, account, 0.005, 'Amount should be greater than $ 0.00'],
  [main, account, 10.123, 'Amount should be rounded to hundredths'],
  [main, account, 100.01, 'Amount should not exceed balance ($ 100.00)'],
  [main, account, 9.99, 'The first deposit must be greater than USC 1,000.00'],
  [main, { ...account, minDeposit: 1000.004 }, 10, 'The first deposit must be greater than USC 1,000.01'],
  [main, account, 10, undefined],
  [account, main, 500.01, 'Amount exceeds withdrawal limit (USC 500.00)'],
  [{ ...account, availableForWithdrawal: -5 }, main, 1, 'Amount exceeds withdrawal limit (USC 0.00)'],
])('checks the amount (%#)', (from, to, amount, message) => {
  expect(transferErrors({ from, to }, amount, 100).amount).toBe(message);
  expect(!!orderOf({ from, to }, amount, 100)).toBe(!message);
});

test('blocks transfers from and to a server in maintenance, and to an account with a minimum deposit while the rate is unknown', () => {
  const resting = { ...account, metaServerEnabled: false };
  expect(orderOf({ from: main, to: resting }, 10, 100)).toBeUndefined();
  expect(orderOf({ from: resting, to: main }, 10, 100)).toBeUndefined();
  expect(orderOf({ from: main, to: account }, 10, undefined)).toBeUndefined();
});

test.each([
  [512.05, [512.05, 50, 100, 260]],
  [1234.569, [1234.56, 120, 250, 620]],
  [4, [4, 0, 1, 2]],
])('suggests amounts for a balance of %s', (balance, amounts) => {
  const { all, parts } = quickAmounts(balance);
  expect([all, ...parts.map(({ amount }) => amount)]).toEqual(amounts);
});
