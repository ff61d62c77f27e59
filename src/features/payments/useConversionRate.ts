import { api, type ConversionRate, type ConversionRates } from '@/api';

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
