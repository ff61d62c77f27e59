import { render, screen } from '@testing-library/react';
import type { FundsTransaction } from '@/api';
import { inApp } from '@/ui/inApp';
import { TransactionSource } from './TransactionParty';

it('shows a default name for an account without a name', () => {
  const from = { metaAccountId: 7, metaAccountLogin: 812, metaAccountName: null };
  render(inApp(<TransactionSource transaction={{ from, to: {} } as unknown as FundsTransaction} />));
  screen.getByText('Account (812)');
});
