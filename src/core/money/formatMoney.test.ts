import { formatMoney } from './formatMoney';

const USD = { currency: 'USD' };
const RIGHT = { ...USD, currencyFormat: 'code', currencyPosition: 'right' } as const;

it.each([
  [1234.5, USD, '$ 1,234.50'],
  [-1234.5, USD, '- $1,234.50'],
  [1234.5, RIGHT, '1,234.50 USD'],
  [-1234.5, RIGHT, '-1,234.50 USD'],
  [-1234.5, { ...USD, currencyFormat: 'code' }, 'USD -1,234.50'],
  [-5, { currency: 'USC' }, 'USC -5.00'],
  [-5, { currency: 'CHF' }, 'CHF -5.00'],
  [-5, { ...USD, separator: '' }, '-$5.00'],
  [-12.5, { ...USD, forcedSign: '+' }, '+ $12.50'],
  [-0.004, USD, '- $0.00'],
  [-0, USD, '$ 0.00'],
  [1500, { maxFractionDigits: 0 }, '1,500'],
  [0.0159, { ...RIGHT, currency: 'BTC' }, '0.0159 BTC'],
  [0.0159, { ...RIGHT, currency: 'SOL' }, '0.0159 SOL'],
  [1.239, { ...RIGHT, currency: 'XOF' }, '1.23 XOF'],
  [1.23456789, { ...USD, maxFractionDigits: 6 }, '$ 1.234567'],
  [12.5, { minFractionDigits: 4 }, '12.50'],
  [12, { minFractionDigits: 0 }, '12.00'],
  // Decimals are cut, not rounded. They are taken from the number as it is written, so that 0.57 does not become
  // 0.56.
  [12.999, {}, '12.99'],
  [0.57, {}, '0.57'],
  [1.005, {}, '1.00'],
  [0.1 + 0.2, {}, '0.30'],
  [5.6e-17, {}, '0.00'],
  [1e21, {}, '1,000,000,000,000,000,000,000.00'],
  [-1000000, {}, '-1,000,000.00'],
  [Number.NaN, USD, '–'],
  // The backend can leave an amount out although its type promises one.
  [null as unknown as number, USD, '–'],
] as const)('formats %s with %j as %s', (amount, format, text) => {
  expect(formatMoney(amount, format)).toBe(text);
});
