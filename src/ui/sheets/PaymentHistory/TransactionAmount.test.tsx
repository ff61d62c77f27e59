import { ThemeProvider } from '@shopify/restyle';
import { render } from '@testing-library/react';
import type { FundsTransaction, MetaAccount, TransactionSide } from '@/api';
import { lightTheme } from '@/ui/theme';
import { TransactionAmount } from './TransactionAmount';

const account = { id: 7, isDemo: false } as MetaAccount;
const inAccount = { metaAccountId: 7, amount: 10_000, commission: 150, currency: 'USC' };
const inWallet = { walletId: 1, amount: 100, commission: 0, currency: 'USD' };
const withProvider = { pspId: 3, amount: 100, commission: 2, currency: 'USD' };
const ofManager = { ctManagerId: 5, amount: 100, commission: 0, currency: 'USD' };

it.each<[string, TransactionSide, TransactionSide, MetaAccount | undefined, string]>([
  ['a deposit', withProvider, inAccount, undefined, 'USC +9,850.00'],
  ['a withdrawal', inWallet, withProvider, undefined, '- $98.00'],
  ['a transfer', inAccount, inWallet, undefined, '$ 100.00'],
  ['a copy-trading fee', { ...inWallet, ctInvestorId: 4 }, ofManager, undefined, '- $100.00'],
  ['a withdrawal at a rate to come', inWallet, { ...withProvider, amount: null as never }, undefined, '–'],
  ['a transfer as seen by its sender', inAccount, inWallet, account, 'USC -9,850.00'],
  ['a transfer as seen by its receiver', inWallet, inAccount, account, 'USC +9,850.00'],
])('shows the amount of %s', (_, from, to, unit, text) => {
  const { container } = render(
    <ThemeProvider theme={lightTheme}>
      <TransactionAmount transaction={{ from, to } as FundsTransaction} unit={unit} />
    </ThemeProvider>,
  );
  expect(container.textContent).toBe(text);
});
