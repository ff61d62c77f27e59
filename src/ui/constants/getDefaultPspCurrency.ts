import type { PspCurrency } from '@/api';

const free = { fixed: 0, percentage: 0, percentageMinimum: 0 };

/** The one currency offered when a wallet is the payment method: no fee, up to what the wallet holds. */
export const getDefaultPspCurrency = (maximum: number): PspCurrency => ({
  pspCurrency: 'USD',
  depositLimits: { minimum: 0, maximum },
  commissions: {
    USD: { depositCommission: { ...free }, userCurrency: 'USD', withdrawalCommission: { ...free } },
  },
  withdrawalLimits: { minimum: 0, maximum },
  order: 0,
});
