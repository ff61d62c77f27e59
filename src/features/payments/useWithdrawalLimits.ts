import { api } from '@/api';
import { convertAmount, type FinancialUnit, getUnitCurrency } from '@/core/utils';
import { together } from '@/ui/kit';
import { getAvailableForWithdrawal } from './units';
import { useConversionRate } from './useConversionRate';

/** What may still leave through each category of methods, in the unit's currency. */
export function useWithdrawalLimits(unit: FinancialUnit) {
  const read = together(
    api.user.funds.useGetWithdrawalBreakdownQuery(),
    useConversionRate('USD', getUnitCurrency(unit)),
  );

  /** Nothing for a category of which the backend says nothing. */
  const limitOf = (category = '') => {
    const inUsd = read.data?.[0]?.[category];
    return read.data && typeof inUsd === 'number' ? convertAmount(inUsd, read.data[1]) : undefined;
  };
  /** No more than the unit can give; nothing while the limits are not known. */
  const availableThrough = (category?: string) =>
    read.data && Math.min(limitOf(category) ?? 0, getAvailableForWithdrawal(unit));

  return { read, limitOf, availableThrough };
}
