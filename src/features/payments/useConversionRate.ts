import Decimal from 'decimal.js';
import { api, type ConversionRate, type ConversionRates } from '@/api';
import { type TermsQuery, useTerms } from '@/core/hooks';
import { type FinancialUnit, isPsp } from '@/core/utils';

export type OwnRates = readonly ConversionRate[] | null | undefined;

/** The lists in `own` take precedence over the backend's matrix, and the first list over the second. */
export function findRate(from: string, to: string, matrix: ConversionRates | undefined, ...own: OwnRates[]) {
  const given = [
    ...own.map((rates) => rates?.find((pair) => pair.from === from && pair.to === to)?.rate),
    matrix?.rates?.[from]?.[to],
    from === to ? 1 : undefined,
  ];
  return given.find(Boolean);
}

/**
 * Returns the rate in the form of a query, so that a button can wait for it. The rates are refetched when the screen
 * opens and while it stays open. A payment that does not need the backend's matrix does not wait for it.
 */
export function useConversionRate(from: string, to: string, ...own: OwnRates[]) {
  const matrix = api.user.psp.useGetConversionRatesQuery({ query: useTerms() });
  const isNeeded = !findRate(from, to, undefined, ...own);
  const data = findRate(from, to, matrix.data, ...own);
  return {
    data,
    isStale: isNeeded && matrix.isStale,
    // A new matrix without the rate counts as a failed request, so that the user can try again.
    isError: isNeeded && (matrix.isError || (matrix.isSuccess && !matrix.isStale && !data)),
    error: matrix.error,
    refetch: matrix.refetch,
  };
}

/** For a payment that does not need the rate, or not yet: a rate that the matrix lacks is then no failure. */
export const withoutMissingRate = (queries: TermsQuery[]) =>
  queries.filter(({ isError, error }) => !isError || error);

/**
 * Overrides the backend's rates with those of the method, and these with those of the unit. A currency without a row
 * in the backend's rates gets none.
 */
export function overlayRates(rows: ConversionRates['rates'], ofMethod: OwnRates, ofUnit: OwnRates) {
  const withCents = (ofUnit ?? []).flatMap((pair) =>
    pair.to === 'USD' ? [pair, { ...pair, to: 'USC', rate: Decimal.mul(pair.rate, 100).toNumber() }] : [pair],
  );
  const overlaid = { ...rows };
  for (const { from, to } of [...(ofMethod ?? []), ...withCents]) {
    const rate = findRate(from, to, { rates: rows }, withCents, ofMethod);
    if (overlaid[from] && rate) overlaid[from] = { ...overlaid[from], [to]: rate };
  }
  return overlaid;
}

/** All rates. Empty until the backend has responded. */
export function useConversionRates(
  key: keyof ConversionRates,
  paymentMethod?: FinancialUnit,
  unit?: { rates?: OwnRates },
) {
  const { data: matrix } = api.user.psp.useGetConversionRatesQuery();
  const ofMethod = paymentMethod && isPsp(paymentMethod) ? paymentMethod.rates : undefined;
  return overlayRates(matrix?.[key] ?? {}, ofMethod, unit?.rates);
}
