import type { WalletOperationsRow } from '@/api';
import { toCsv } from './csv';

const ROWS = [
  { id: 7, reportFor: '2025-03-01T00:00:00Z', rebate: 12.5, additionalCommission: 0, withdrawal: -10 },
  { id: 8, reportFor: '2025-03-01T22:00:00-05:00', rebate: 1234.5678, cashback: 1e-7, withdrawal: null },
  { id: 9, rebate: Number.NaN },
  // The backend may omit fields that the type declares as required.
] as unknown as WalletOperationsRow[];

it.each([
  [
    ROWS,
    true,
    'ID,Date,Rebate,Cashback,Additional Commission,Withdrawal to Wallet\n7,2025-03-01,12.5,0,0,-10\n8,2025-03-02,1234.5678,0.0000001,0,0\n9,,0,0,0,0',
  ],
  [
    ROWS.slice(0, 1),
    false,
    'ID,Date,Rebate,Additional Commission,Withdrawal to Wallet\n7,2025-03-01,12.5,0,-10',
  ],
  [[], false, 'ID,Date,Rebate,Additional Commission,Withdrawal to Wallet'],
])('writes the rows as CSV (%#)', (rows, withCashback, file) => {
  expect(toCsv(rows, withCashback)).toBe(file);
});
