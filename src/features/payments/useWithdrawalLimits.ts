import { api } from '@/api';
import { useTerms } from '@/core/hooks';
import { convertAmount, type FinancialUnit, getUnitCurrency } from '@/core/utils';
import { combineQueries } from '@/ui/kit';
import { getAvailableForWithdrawal } from './units';
import { useConversionRate } from './useConversionRate';

/** How much can still be withdrawn through each category of methods, in the unit's currency. */
export function useWithdrawalLimits(unit: FinancialUnit) {
  const breakdown = api.user.funds.useGetWithdrawalBreakdownQuery({ query: useTerms() });
  const rate = useConversionRate('USD', getUnitCurrency(unit));
  const read = combineQueries(breakdown, rate);

  /** Returns `undefined` for a category that the response does not contain. */
  const limitOf = (category = '') => {
    const inUsd = read.data?.[0]?.[category];
    return read.data && typeof inUsd === 'number' ? convertAmount(inUsd, read.data[1]) : undefined;
  };
  /** Returns at most what the unit has available, and `undefined` until the limits are loaded. */
  const availableThrough = (category?: string) =>
    read.data && Math.min(limitOf(category) ?? 0, getAvailableForWithdrawal(unit));

  return { read, termsQueries: [breakdown, rate], limitOf, availableThrough };
}
