/*
 * Lists the crypto methods as tuples, two of which share the type `Heropayments` and differ in
 * name, currency and maintenance.
 */
import { invoicePage, type MethodRow, pageIn } from '../method';

/**
 * Used for both directions, so the method refuses deposits and withdrawals alike.
 */
const resting = { isMaintenanceMode: true, expectedMaintenanceFinishedAt: '2100-01-01T14:05:00Z' };

export const crypto: MethodRow[] = [
  ['Match2Pay', 'Tether (TRC20)', 'USDT', pageIn('checkoutUrl')],
  ['Heropayments', 'USD Coin', 'USDC', pageIn('redirectUrl')],
  [
    'Heropayments',
    'Tether (ERC20)',
    'USDT',
    pageIn('redirectUrl'),
    { maintenanceInfo: { deposits: resting, withdrawals: resting } },
  ],
  ['XCoins', 'XCoins Wallet', 'USDT', invoicePage],
  ['Bvnk', 'Bvnk', 'USDT', pageIn('redirectUrl')],
];
