import { api } from '@/api';
import { useTerms } from '@/core/hooks';
import { getUnitCurrency, isPsp, isStrategy } from '@/core/utils';
import { currencyOf } from './amounts';
import type { AmountProps } from './providers/steps';
import { type OwnRates, useConversionRate } from './useConversionRate';

/**
 * The currency, fees, limits and rate that apply to a payment now. Keeps the method and the strategy up to date, whose
 * records the wizard passes on. The button waits for `termsQueries`.
 */
export function usePaymentTerms(
  { paymentType, paymentMethod, unit }: AmountProps,
  currencyCode?: string,
  rates?: OwnRates,
) {
  const options = useTerms();
  const methods = api.user.psp.useGetAllQuery({ query: options });
  const strategyId = isStrategy(unit) ? unit.id : undefined;
  const strategy = api.user.ct.rating.useGetSingleQuery(strategyId, {
    query: { ...options, queryKey: [strategyId], ...(strategyId === undefined && { enabled: false }) },
  });

  const currency = currencyOf(paymentMethod, currencyCode);
  const unitCurrency = getUnitCurrency(unit);
  const [from, to] =
    paymentType === 'deposit' ? [currency.pspCurrency, unitCurrency] : [unitCurrency, currency.pspCurrency];
  const rate = useConversionRate(from, to, rates, isPsp(paymentMethod) ? paymentMethod.rates : undefined);

  return {
    terms: { unit, currency, rate: rate.data ?? 0 },
    isRateKnown: rate.data !== undefined,
    // A payment from the wallet needs no payment methods.
    termsQueries: isPsp(paymentMethod) ? [rate, methods, strategy] : [rate, strategy],
  };
}
