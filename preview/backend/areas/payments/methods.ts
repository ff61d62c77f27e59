/*
 * Builds the table of payment methods and answers requests for a few provider-specific lists. A
 * row joins plain facts, such as type, category, currency and fee, with a deposit answer made by
 * `waiting` or `paidSoon`, whose callback shapes the fields that the app expects from that
 * provider. The imported bank and regional rows are appended last, so they follow the rows written
 * here. Two rows have the type `Heropayments`, so a type alone does not identify a row.
 */
import type { Handlers } from '../../area';
import { BANK_METHODS } from './bankMethods';
import { checkoutAt, type MethodRow, paidSoon, qrBase64, waiting } from './method';
import { REGIONAL_METHODS } from './regionalMethods';

/**
 * Several rows share this answer because their providers hand over the payment page under the same
 * key, `checkoutUrl`. A provider that names the key differently, such as `uri` or `redirectUrl`,
 * needs its own callback in its row.
 */
const atCheckout = waiting(({ page }) => ({ checkoutUrl: page }));
/**
 * One object serves both directions of a method, so deposits and withdrawals rest together. The
 * end lies far in the future, so the maintenance does not run out while the backend is in use.
 */
const resting = { isMaintenanceMode: true, expectedMaintenanceFinishedAt: '2100-01-01T14:05:00Z' };

/** One row a method, in the order of the app's list. */
// biome-ignore format: a table
export const METHODS: MethodRow[] = [
  { type: 'TopPay', displayName: 'Bank card', category: 'Bank cards', fee: { percentage: 1.5, fixed: 0.1 }, deposit: atCheckout },
  { type: 'EzyWay', displayName: 'EzyWay', category: 'Local banks', currency: 'MYR', needWithdrawalBankApproval: true, params: (address) => ({ address: checkoutAt(address) }), deposit: waiting(({ transaction }) => ({ reference: `EZ-${transaction.id}` })) },
  { type: 'HappyPay', displayName: 'HappyPay', category: 'Local banks', currency: 'THB', fee: { percentage: 1, percentageMinimum: 20 }, deposit: paidSoon(async ({ code }) => ({ qrBase64: await qrBase64(code) })) },
  { type: 'NinePay', displayName: 'NinePay', category: 'Local banks', currency: 'VND', deposit: paidSoon(({ picture }) => ({ banks: ['VIETCOMBANK', 'BIDV'].map((name, id) => ({ id, name, qr_code_url: `${picture}-${name}` })) })) },
  { type: 'TopPaymentIndonesia', displayName: 'TopPayment Indonesia', category: 'Local banks', currency: 'IDR', deposit: atCheckout },
  { type: 'TopPaymentPhilippines', displayName: 'TopPayment Philippines', category: 'Local banks', currency: 'PHP', deposit: atCheckout },
  { type: 'SkrillPaysafe', displayName: 'Skrill', category: 'E-wallets', currency: 'EUR', fee: { fixed: 1 }, deposit: paidSoon() },
  { type: 'PerfectMoney', displayName: 'Perfect Money', category: 'E-wallets', deposit: waiting() },
  { type: 'TouchNGo', displayName: 'Touch ’n Go', category: 'E-wallets', currency: 'MYR', deposit: waiting(({ page }) => ({ uri: page })) },
  { type: 'TopPayWallet', displayName: 'TopPay Wallet', category: 'E-wallets', currency: 'IDR', deposit: atCheckout },
  { type: 'Match2Pay', displayName: 'Tether (TRC20)', category: 'Crypto', currency: 'USDT', deposit: atCheckout },
  { type: 'Heropayments', displayName: 'USD Coin', category: 'Crypto', currency: 'USDC', deposit: waiting(({ page }) => ({ redirectUrl: page })) },
  { type: 'Heropayments', displayName: 'Tether (ERC20)', category: 'Crypto', currency: 'USDT', maintenanceInfo: { deposits: resting, withdrawals: resting }, deposit: waiting(({ page }) => ({ redirectUrl: page })) },
  { type: 'LocalPsp', displayName: 'Local depositor', category: 'Local depositors', currency: 'NGN', deposit: waiting() },
  { type: 'BrimoraInternal', displayName: 'Internal deposit', category: 'E-wallets', deposit: paidSoon() },
  ...BANK_METHODS,
  ...REGIONAL_METHODS,
];

/**
 * Derives each code from its name by dropping everything but ASCII letters, digits and
 * underscores: 'QR code' becomes 'QRCODE' and 'E-wallet' becomes 'EWALLET'. Names that differ only
 * in spaces or punctuation would therefore get the same code.
 */
export const options = (...names: string[]) =>
  names.map((name) => ({ code: name.replace(/\W/g, '').toUpperCase(), name }));

/** The lists and further steps that single providers have. */
export const providerHandlers: Handlers = {
  'user.psp.paymenthot.getBankList': () => [
    { bankId: 11, binCode: '970401', name: { en: 'River Bank', vi: 'Ngân hàng Sông' } },
    { bankId: 12, binCode: '970402', name: { en: 'Lotus Bank', vi: 'Ngân hàng Hoa Sen' } },
  ],
  'user.psp.toppayment.getDepositMethods': () => options('Virtual account', 'QR code', 'E-wallet'),
  'user.psp.toppayment.getWithdrawalBanks': () => options('Bank Central', 'Bank Rakyat', 'Island Savings'),
};
