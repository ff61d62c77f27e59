import type { MetaAccount, Wallet } from '@/api';
import { hasEnoughFunds, selectableUnits } from './selectableUnits';

const wallets = [{ type: 'localDepository' }, { type: 'brimoraInternal' }, { type: 'primary' }] as Wallet[];

const account = (login: number, fields: Partial<MetaAccount> = {}) =>
  ({
    login,
    type: 'Standard',
    platform: 'meta4',
    isDemo: false,
    canTransferFrom: true,
    canTransferTo: true,
    isDepositAllowed: true,
    isWithdrawalAllowed: true,
    ...fields,
  }) as MetaAccount;

const accounts = [
  account(1),
  account(2, { platform: 'meta5' }),
  account(3, { type: 'Investor', platform: 'meta5' }),
  account(4, { isDemo: true }),
  account(5, { canTransferTo: false, isDepositAllowed: false }),
  account(6, { canTransferFrom: false, isWithdrawalAllowed: false }),
];

const WALLETS = ['primary', 'brimoraInternal', 'localDepository'];

it.each([
  ['a withdrawal', { operationType: 'withdrawal' }, [...WALLETS, 1, 5]],
  ['a deposit', { operationType: 'deposit' }, [...WALLETS, 1, 6]],
  ['the source of a transfer', { operationType: 'transaction', direction: 'from' }, [...WALLETS, 1, 5]],
  [
    'the target of a transfer',
    { operationType: 'transaction', direction: 'to' },
    ['primary', 'localDepository', 1, 6],
  ],
  ['the MT5 tab', { operationType: 'deposit', activeTab: 'meta5' }, [...WALLETS, 2]],
  ['the investor tab', { operationType: 'deposit', activeTab: 'investor' }, [...WALLETS, 3]],
  [
    'a custom filter, which replaces the tab',
    {
      operationType: 'withdrawal',
      options: { showPrimaryWallet: false, accountsFilter: ({ login }: MetaAccount) => login !== 1 },
    },
    ['brimoraInternal', 'localDepository', 2, 3, 5],
  ],
  ['a choice among wallets only', { operationType: 'deposit', options: { showAccounts: false } }, WALLETS],
] as const)('offers the allowed units for %s', (_, choice, offered) => {
  const units = selectableUnits({ wallets, accounts, activeTab: 'meta4', ...choice });
  expect(units.map((unit) => ('login' in unit ? unit.login : (unit as Wallet).type))).toEqual(offered);
});

it('a unit without money cannot be the source', () => {
  expect(hasEnoughFunds({ balanceInUsd: 0.009 }, 'from')).toBe(false);
  expect(hasEnoughFunds({ balanceInUsd: 0.01 }, 'from')).toBe(true);
  expect(hasEnoughFunds({ balanceInUsd: 0 }, 'to')).toBe(true);
});
