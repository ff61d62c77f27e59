import type { CtStrategy, FundsTransaction, MetaAccount, Psp, Wallet } from '@/api';
import { isDemoAccountDisabledBeforeContest, platformTabOf } from './accountRules';
import { openMetatraderAccount } from './openMetatraderAccount';
import {
  getTransactionDirection,
  getTransactionStatus,
  getTransactionType,
  getTransactionTypeString,
} from './transactions';
import { type FinancialUnit, getUnitCurrency, getUnitName, getUnitType } from './units';

const account = {
  id: 1,
  isDemo: null,
  leverage: 100,
  name: 'Standard',
  login: 812,
  balance: 5,
  currency: 'EUR',
} as unknown as MetaAccount;
const wallet = (type: string) =>
  ({ id: 1, type, available: 0, availableInUsd: 0, balance: 5, currency: 'EUR' }) as Wallet;
const psp = { displayName: 'Card', currencies: {}, params: {} } as Psp;
const strategy = { name: 'Steady', numberOfActiveInvestors: 0, params: {} } as CtStrategy;

it.each([
  [account, 'account', 'Standard (812)', 'EUR'],
  [{ ...account, name: '' }, 'account', 'Account (812)', 'EUR'],
  [wallet('primary'), 'wallet', 'Wallet', 'USD'],
  [wallet('brimoraInternal'), 'wallet', 'Internal Brimora Wallet', 'USD'],
  [wallet('localDepository'), 'ldWallet', 'Local Depositor', 'USD'],
  [{ id: 1, type: 'primary', availableInUsd: 0, balance: 5 } as Wallet, 'wallet', 'Wallet', 'USD'],
  [psp, 'psp', 'Card', 'USD'],
  [strategy, 'strategy', 'Steady', 'USD'],
  [{ ...strategy, displayName: 'New', isDemo: false, availableInUsd: 1 }, 'strategy', 'Steady', 'USD'],
  [{ id: 1 } as FinancialUnit, 'unknown', '', 'USD'],
])('reads type, name and currency from %j', (unit, type, name, currency) => {
  expect([getUnitType(unit), getUnitName(unit), getUnitCurrency(unit)]).toEqual([type, name, currency]);
});

it('a record stays what it is if the backend adds members that other records have', () => {
  const records = { account, wallet: wallet('primary'), psp, strategy };
  for (const [type, record] of Object.entries(records)) {
    for (const member of new Set(Object.values(records).flatMap(Object.keys))) {
      // By `isDemo` the backend itself tells accounts from wallets.
      const expected = type === 'wallet' && member === 'isDemo' ? 'account' : type;
      expect([member, getUnitType({ [member]: 0, ...record })]).toEqual([member, expected]);
    }
  }
});

it('adds the login and the balance to the name of a unit on request', () => {
  expect(getUnitName(account, { showAccountLogin: false, showBalance: true })).toBe('Standard € 5.00');
  expect(getUnitName(wallet('primary'), { showBalance: true })).toBe('Wallet € 5.00');
});

const movement = (from: object, to: object, more: object = {}) => ({ from, to, ...more }) as FundsTransaction;

it.each([
  [movement({ pspId: 1 }, { walletId: 1 }), 'deposit', 'Deposit'],
  [movement({ pspId: 1 }, { pspId: 2 }), 'deposit', 'Deposit'],
  [movement({ walletId: 1, pspId: 0 }, { pspId: 2 }), 'withdrawal', 'Withdrawal'],
  [movement({ walletId: 1 }, { ctInvestorId: 2 }), 'transfer', 'Transfer'],
  [movement({ ctInvestorId: 1, pspId: 1 }, { ctManagerId: 2 }), 'ct_commission', 'Agent Fee'],
  [
    movement({ ctInvestorId: 1 }, { ctManagerId: 2 }, { ctInvestorReportType: 'entryFee' }),
    'ct_commission',
    'Entry Fee',
  ],
])('recognises %j as a %s', (transaction, type, text) => {
  expect([getTransactionType(transaction), getTransactionTypeString(transaction)]).toEqual([type, text]);
});

it('a transaction is incoming only for the unit that has received the money', () => {
  const toAccount = movement({ walletId: 1 }, { metaAccountId: 1 });
  expect(getTransactionDirection(toAccount, account)).toBe('to');
  expect(getTransactionDirection(toAccount, wallet('primary'))).toBe('from');
  expect(getTransactionDirection(toAccount)).toBe('from');
});

it('the status of a transaction is its result once it is completed', () => {
  const state = (status: string, result: string) =>
    getTransactionStatus(movement({}, {}, { state: { status, result } }));
  expect(state('completed', 'rejected')).toBe('rejected');
  expect(state('inProgress', 'error')).toBe('inProgress');
});

it('opens an account in MetaTrader, or the store if the app is not installed', async () => {
  const server = 'Live 2&login=1';
  await openMetatraderAccount({ platform: 'meta4', server, login: 812 });
  expect(globalThis.device.opened.at(-1)).toBe('metatrader4://trade?server=Live%202%26login%3D1&login=812');
  globalThis.device.missingApps = ['metatrader5:'];
  jest.spyOn(window, 'open').mockImplementation();
  await openMetatraderAccount({ platform: 'none', server, login: 812 });
  expect(globalThis.device.opened.at(-1)).toContain('metatrader5');
  expect(globalThis.device.opened.at(-1)).toMatch(/^https:/);
});

it('a contest can disable its demo accounts until its start, which is a time in UTC', () => {
  const start = (ms: number) => new Date(Date.now() + ms).toISOString().replace('Z', '');
  const isDisabled = (startDate: string, disabledBeforeRunningContest = true) =>
    isDemoAccountDisabledBeforeContest({ startDate, disabledBeforeRunningContest });
  expect([isDisabled(start(60_000)), isDisabled(start(-60_000)), isDisabled(start(60_000), false)]).toEqual([
    true,
    false,
    false,
  ]);
});

it.each([
  [' Investor ', 'meta5', 'investor'],
  ['Standard', 'meta5', 'meta5'],
  [undefined, 'meta4', 'meta4'],
  ['Standard', 'none', undefined],
])('lists an account of the type %p on %s under the tab %s', (type, platform, tab) => {
  expect(platformTabOf({ type, platform } as MetaAccount)).toBe(tab);
});
