import type { MetaAccount, TransactionFilter } from '@/api';
import { broker, historyOf, type Movement, move, provider, settle, strategy } from './ledger';
import { accountOf, DEMO, walletOf } from './people';
import { World } from './world';

function client() {
  const person = new World().addPerson({
    situation: '',
    user: { email: 'a@brimora.example' },
    wallets: [{ balance: 100.1 }],
    accounts: [
      { id: 1, currency: 'EUR', balance: 100, credit: 50, profit: -10, margin: 30 },
      { id: 2, currency: 'USC' },
      { id: 3, balance: 20, investor: { id: 9 } as MetaAccount['investor'] },
      { id: 4, balance: 500, ...DEMO },
    ],
  });
  const account = (id: number) => accountOf(person, id);
  const wallet = walletOf(person);
  return { person, wallet, euros: account(1), cents: account(2), invested: account(3), demo: account(4) };
}

type Case = (parties: ReturnType<typeof client>) => Movement;
const card = provider(7, 'Card');

test('converts the amount and the commission of a movement, and updates all balances to the cent', () => {
  const { person, wallet, euros, cents } = client();
  const { from, to } = move(person, { from: euros, to: cents, amount: 60, commission: 0.9 });
  expect([from, to]).toMatchObject([
    { metaAccountId: 1, amount: 60, commission: 0.9, currency: 'EUR' },
    { metaAccountId: 2, amount: 6600, commission: 99, currency: 'USC' },
  ]);
  expect(euros).toMatchObject({ balance: 40, balanceInUsd: 44, equityInUsd: 88, availableForWithdrawal: 0 });
  move(person, { from: cents, to: wallet, amount: 10 });
  expect(cents).toMatchObject({ balance: 6491, equityInUsd: 64.91 });
  expect(wallet).toMatchObject({ balance: 100.2, balanceInUsd: 100.2, available: 100.2 });
});

test.each([
  ['success', 60.1, 3900],
  ['rejected', 100.1, 0],
] as const)('pending money is in neither balance, and is settled only once: %s', (result, left, arrived) => {
  const { person, wallet, cents } = client();
  const transaction = move(person, { from: wallet, to: cents, amount: 40, commission: 1, pending: true });
  expect([wallet.available, cents.balance, transaction.state.status]).toEqual([60.1, 0, 'inProgress']);
  settle(transaction, result);
  settle(transaction);
  expect([wallet.available, cents.balance]).toEqual([left, arrived]);
  expect(transaction.state).toEqual({ status: 'completed', result });
});

test.each<[string, Case]>([
  ['NotEnoughMoney', ({ wallet }) => ({ from: wallet, to: card, amount: 100.11 })],
  ['NotEnoughMoney', ({ euros }) => ({ from: euros, to: card, amount: 60.01 })],
  ['WrongAmount', ({ wallet }) => ({ from: wallet, to: card, amount: -5 })],
  ['WrongAmount', ({ wallet }) => ({ from: card, to: wallet, amount: Number.NaN })],
  ['WrongAmount', ({ wallet }) => ({ from: card, to: wallet, amount: 5, commission: 6 })],
  ['WrongCurrency', ({ wallet }) => ({ from: wallet, to: provider(8, 'Shells', 'XXX'), amount: 5 })],
  ['DemoAccount', ({ wallet, demo }) => ({ from: demo, to: wallet, amount: 5 })],
])('a refused movement changes nothing: %s (%#)', (type, movement) => {
  const parties = client();
  const { wallets, accounts, transactions } = parties.person;
  const before = JSON.stringify([wallets, accounts, transactions]);
  expect(() => move(parties.person, movement(parties))).toThrow(expect.objectContaining({ type }));
  expect(JSON.stringify([wallets, accounts, transactions])).toBe(before);
});

test.each<[TransactionFilter['types'][number], Case]>([
  ['pspToMeta', ({ cents }) => ({ from: card, to: cents, amount: 1 })],
  [
    'walletToInvestor',
    ({ wallet, invested: to }) => ({ from: wallet, to, amount: 1, startsInvestment: true }),
  ],
  ['walletToMeta', ({ wallet, invested }) => ({ from: wallet, to: invested, amount: 1 })],
  ['metaToPsp', ({ invested }) => ({ from: invested, to: card, amount: 1 })],
  ['metaToMeta', ({ invested }) => ({ from: invested, to: strategy(5, 'Calm'), amount: 1 })],
  ['walletToWallet', ({ wallet }) => ({ from: broker(), to: wallet, amount: 1 })],
])('finds a movement in the history by the type %s', (type, movement) => {
  const parties = client();
  move(parties.person, { from: card, to: parties.wallet, amount: 1 });
  const transaction = move(parties.person, movement(parties));
  expect(historyOf(parties.person, { types: [type] })).toEqual([transaction]);
});
