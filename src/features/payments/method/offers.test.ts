import type { Psp, Wallet } from '@/api';
import { categoriesOf, getFee } from './offers';

// The list reads only these fields of a method and a wallet.
const method = (type: string, displayName: string, order: number, more?: Partial<Psp>) =>
  ({
    type,
    displayName: type,
    category: { displayName, order },
    isDepositAllowed: true,
    isWithdrawalAllowed: true,
    ...more,
  }) as Psp;

const METHODS = [
  method('TopPay', 'Cards', 2),
  method('toppay', 'Cards', 2),
  method('EzyWay', 'Banks', 2, { isWithdrawalAllowed: false, params: { address: 'https://ezy.example' } }),
  // Not offered, because the address of its checkout is unknown.
  method('EzyWay', 'Banks', 2),
  method('PerfectMoney', 'Crypto', 1),
  method('VirtualPay', 'Cards', 0),
  method('Match2Pay', 'Crypto', 1),
  method('NinePay', 'Cards', 0),
  method('HappyPay', '', 0),
  method('BrimoraInternal', 'Own', 0),
];

test.each([
  ['deposit', 'primary', 'Match2Pay | TopPay,NinePay | EzyWay'],
  ['deposit', 'brimoraInternal', 'BrimoraInternal'],
  ['withdrawal', 'brimoraInternal', 'PerfectMoney,Match2Pay | TopPay,NinePay | EzyWay'],
] as const)('lists the methods for a %s with a %s wallet by category', (direction, type, offered) => {
  const groups = categoriesOf(METHODS, direction, { type, availableInUsd: 0 } as Wallet);
  expect(groups.map(({ pspList }) => pspList.map((psp) => psp.type)).join(' | ')).toBe(offered);
});

test.each([
  [{ percentage: 2.5, percentageMinimum: 5, fixed: 1 }, '2.5% (min 5 BTC)'],
  [{ fixed: 1e-7 }, '0.0000001 BTC'],
  [{ percentage: 2 }, '2%'],
  [{ percentage: -1 }, '0%'],
  [undefined, '0%'],
])('formats the fee %j', (commission, text) => expect(getFee(commission, 'BTC')).toBe(text));
