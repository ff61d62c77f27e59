import { render, screen } from '@testing-library/react';
import type { FundsTransaction } from '@/api';
import { inApp } from '@/ui/inApp';
import { TransactionStatusLabel } from './TransactionStatus';

it.each([
  ['inProgress', 'none', 'In progress'],
  ['completed', 'error', 'Error'],
  // Neither failed nor paid, as far as this version knows.
  ['onHold', 'none', 'Unknown'],
  ['completed', 'refunded', 'Unknown'],
])('a transaction with the status "%s" and the result "%s" is shown as "%s"', (status, result, text) => {
  render(inApp(<TransactionStatusLabel transaction={{ state: { status, result } } as FundsTransaction} />));
  screen.getByText(text);
});
