import type { PspCurrency } from '@/api';

const free = { fixed: 0, percentage: 0, percentageMinimum: 0 };

/**
 * The only currency that is offered when a wallet is the payment method. It has no fees, and its limit is what the
 * wallet holds.
 */
export const getDefaultPspCurrency = (maximum: number): PspCurrency => ({
  pspCurrency: 'USD',
  depositLimits: { minimum: 0, maximum },
  commissions: {
    USD: { depositCommission: { ...free }, userCurrency: 'USD', withdrawalCommission: { ...free } },
  },
  withdrawalLimits: { minimum: 0, maximum },
  order: 0,
});
