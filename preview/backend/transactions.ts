import type { FundsTransaction, TransactionSide } from '@/api';
import { HOUR_MS } from './seeding';

const side = (amount: number, currency: string, at: Partial<TransactionSide>): TransactionSide => ({
  amount,
  commission: 0,
  currency,
  ...at,
});

const wallet = { walletId: 11 };
const main = { metaAccountId: 101, metaAccountLogin: 5100101, metaAccountName: 'Main' };
const cents = { metaAccountId: 102, metaAccountLogin: 4100102, metaAccountName: 'Cents' };
const card = { pspId: 7, pspName: 'Bank card' };

const done = { status: 'completed', result: 'success' } as const;
const underWay = { status: 'inProgress', result: 'none' } as const;
const refused = { status: 'completed', result: 'rejected' } as const;

/** The movements that `recentTransactions` repeats, the newest first. */
const course: Pick<FundsTransaction, 'from' | 'to' | 'state'>[] = [
  {
    from: side(500, 'USD', { ...wallet, commission: 7.5 }),
    to: side(500, 'USD', { ...card, commission: 7.5 }),
    state: underWay,
  },
  { from: side(250, 'USD', wallet), to: side(25_000, 'USC', cents), state: done },
  {
    from: side(1_200, 'USD', { ...card, commission: 18 }),
    to: side(1_200, 'USD', { ...main, commission: 18 }),
    state: done,
  },
  { from: side(80, 'USD', card), to: side(80, 'USD', wallet), state: refused },
  { from: side(340.2, 'USD', main), to: side(340.2, 'USD', wallet), state: done },
];

/** Returns Vera's money movements. They fill five pages of the history, and some are from the same day. */
export const recentTransactions = (): FundsTransaction[] =>
  Array.from({ length: 46 }, (_, age) => ({
    id: 900_460 - age,
    createdAt: new Date(Date.now() - (age * 17 + 1) * HOUR_MS).toISOString(),
    ...(course[age % course.length] as (typeof course)[number]),
  }));
