import type { WalletOperationsRow } from '@/api';
import { formatDateUtc } from '@/core/dates/formatDate';
import { plain } from '../figures';

type Column = [header: string, field: (row: WalletOperationsRow) => string];

const amount = (figure: number) => plain(Number(figure) || 0);

export const reportDay = ({ reportFor }: WalletOperationsRow) =>
  reportFor ? formatDateUtc(reportFor, 'YYYY-MM-DD') : '';

/** The headers are English in every language, because partners build spreadsheets on them. */
const COLUMNS: Column[] = [
  ['ID', ({ id }) => String(id)],
  ['Date', reportDay],
  ['Rebate', ({ rebate }) => amount(rebate)],
  ['Cashback', ({ cashback }) => amount(cashback)],
  ['Additional Commission', ({ additionalCommission }) => amount(additionalCommission)],
  ['Withdrawal to Wallet', ({ withdrawal }) => amount(withdrawal)],
];

/** Returns the rows as CSV without quotes, a byte-order mark or a trailing line feed. */
export function toCsv(rows: readonly WalletOperationsRow[], withCashback: boolean): string {
  const columns = COLUMNS.filter(([header]) => withCashback || header !== 'Cashback');
  const lines = [
    columns.map(([header]) => header),
    ...rows.map((row) => columns.map(([, field]) => field(row))),
  ];
  return lines.map((fields) => fields.join(',')).join('\n');
}
