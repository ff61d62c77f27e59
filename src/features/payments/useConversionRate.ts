import Decimal from 'decimal.js';
import { api, type ConversionRate, type ConversionRates } from '@/api';
import { type FinancialUnit, isPsp } from '@/core/utils';

type OwnRates = readonly ConversionRate[] | null | undefined;

/**
 * `own` are lists that go before the backend's matrix, the first before the second. A rate that nobody has is 0;
 * it is undefined while the matrix may still bring it.
 */
export function findRate(from: string, to: string, matrix: ConversionRates | undefined, ...own: OwnRates[]) {
  const given = [
    ...own.map((rates) => rates?.find((pair) => pair.from === from && pair.to === to)?.rate),
    matrix?.rates?.[from]?.[to],
    from === to ? 1 : undefined,
  ];
  return given.find(Boolean) ?? (matrix ? 0 : undefined);
}

/** The rate as a read, so that a screen can offer to ask again. */
export function useConversionRate(from: string, to: string, ...own: OwnRates[]) {
  const { data: matrix, isError, refetch } = api.user.psp.useGetConversionRatesQuery();
  return { data: findRate(from, to, matrix, ...own), isError, refetch };
}

/** The backend's rows with the unit's rates before the method's. A currency that it lacks gets no row. */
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

/** All rates at once; empty until the backend has answered. */
export function useConversionRates(
  key: keyof ConversionRates,
  paymentMethod?: FinancialUnit,
  unit?: { rates?: OwnRates },
) {
  const { data: matrix } = api.user.psp.useGetConversionRatesQuery();
  const ofMethod = paymentMethod && isPsp(paymentMethod) ? paymentMethod.rates : undefined;
  return overlayRates(matrix?.[key] ?? {}, ofMethod, unit?.rates);
}
