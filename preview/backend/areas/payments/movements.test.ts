/*
 * Checks that a deposit keeps the precision of the account's currency from request to booked
 * balance.
 */
import { createBackend } from '../../backend';
import { accountOf } from '../../people';
import { VERA } from '../../startingPeople';
import { AREAS } from '..';
import { deposit, endPayment } from './movements';

// Rounded to two decimals, 0.0016 would become 0. The payment is ended by hand, so the test need
// not wait for the scheduled end.
test('a deposit into a bitcoin account is booked with eight decimals', async () => {
  const { world } = createBackend(AREAS);
  const account = Object.assign(accountOf(world.person(VERA), 101), { currency: 'BTC', balance: 0 });
  const body = { amountFrom: 100, pspCurrency: 'USD', extra: {} };
  const { id } = await deposit(world.person(VERA), 'TopPay', account, body);
  endPayment(world, id);
  expect(account.balance).toBe(0.0016);
});
