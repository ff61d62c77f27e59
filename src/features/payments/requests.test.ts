import type { CtStrategy, MetaAccount, Psp, Wallet } from '@/api';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { deposit, toWithdrawal, transfer, withdraw } from './requests';

// The requests read only these fields.
const account = (id: number) => ({ id, isDemo: false, balance: 9 }) as MetaAccount;
const wallet = (id: number) => ({ id, availableInUsd: 9, available: 9 }) as Wallet;
const psp = { id: 5, displayName: '' } as Psp;
const strategy = { id: 6, params: {} } as CtStrategy;
const body = { amountFrom: 7, pspCurrency: 'USD' };
const withdrawal = { ...toWithdrawal(body), otpPin: '', otpId: 3, otpSecret: '' };

test.each([
  ['fromPspToMeta', 5, 1, () => deposit(account(1), psp, body)],
  ['fromPspToWallet', 5, 1, () => deposit(wallet(1), psp, body)],
  ['fromPspToInvestor', 5, 6, () => deposit(strategy, psp, body)],
  ['fromWalletToInvestor', 1, 6, () => deposit(strategy, wallet(1), body)],
  ['fromMetaToPsp', 1, 5, () => withdraw(account(1), psp, withdrawal)],
  ['fromWalletToPsp', 1, 5, () => withdraw(wallet(1), psp, withdrawal)],
  ['fromMetaToMeta', 1, 2, () => transfer(account(1), account(2), 7)],
  ['fromMetaToWallet', 1, 2, () => transfer(account(1), wallet(2), 7)],
  ['fromWalletToMeta', 1, 2, () => transfer(wallet(1), account(2), 7)],
  ['fromWalletToWallet', 1, 2, () => transfer(wallet(1), wallet(2), 7)],
])('%s takes the money from %s and gives it to %s', async (operation, fromId, toId, send) => {
  const requests = scriptBackend(() => ({ body: {} }));
  await send();
  expect(requests).toMatchObject([
    { path: `/api.user.funds.${operation}`, params: { fromId, toId }, body: { amountFrom: 7 } },
  ]);
});
