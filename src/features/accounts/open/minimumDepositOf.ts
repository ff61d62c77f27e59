import { formatMoney } from '@/core/utils';

interface AccountCurrency {
  currency: string;
  minFirstDeposit?: number | null;
}

/** The least that must be paid in first, in the currency itself; some ask for nothing. */
export const minimumDepositOf = ({ currency, minFirstDeposit }: AccountCurrency) =>
  typeof minFirstDeposit === 'number' ? formatMoney(minFirstDeposit, { currency }) : '-';
