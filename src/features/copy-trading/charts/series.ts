import type { CtYieldChartRequest, CtYieldPoint } from '@/api';
import { dateKit, formatDate, formatDay } from '@/core/utils';

const FEWEST_POINTS = 20;
const MOST_POINTS = 200;

const repeatsOf = (count: number) => (count < 2 ? 1 : Math.ceil(FEWEST_POINTS / count));

/**
 * Repeats each value of a short series, because smoothing only a few points would show waves that the data does not
 * have.
 */
export const stretched = (values: number[]) =>
  values.flatMap((value) => Array<number>(repeatsOf(values.length)).fill(value));

/** The values for the small curve in a list row. */
export function resampled(values: number[]) {
  const step = Math.ceil(values.length / MOST_POINTS);
  return step > 1 ? values.filter((_, index) => index % step === 0) : stretched(values);
}

/** About four date labels. `index` is that of the label's point among the stretched values. */
export function dateLabels(points: CtYieldPoint[], format: string) {
  const step = Math.round(points.length / 4);
  // Hourly points are moments in the device's time zone. `formatDay` would take the one at midnight UTC for a
  // calendar day.
  const write = format === LINE_PERIODS.oneDay.format ? formatDate : formatDay;
  return points.flatMap(({ x }, point) =>
    step > 0 && point % step === 0
      ? [{ index: point * repeatsOf(points.length), text: write(x, format) }]
      : [],
  );
}

/** The grid lines of a chart: `sections` steps upwards from `lowest`. */
export interface Axis {
  lowest: number;
  step: number;
  sections: number;
}

/** An axis with round steps that contains all values. If all values are equal, the axis also contains zero. */
export function axisOf(values: number[]): Axis {
  let [low, high] = [Math.min(...values), Math.max(...values)];
  if (low === high) [low, high] = low === 0 ? [-10, 10] : [Math.min(low, 0), Math.max(high, 0)];

  // Labels have two decimals, so finer steps would repeat the same label.
  const rough = Math.max((high - low) / 5, 0.01);
  const magnitude = 10 ** Math.floor(Math.log10(rough));
  const step = magnitude * ([1, 2, 5].find((times) => times * magnitude >= rough) ?? 10);
  const first = Math.floor(low / step);
  return { lowest: first * step, step, sections: Math.ceil(high / step) - first };
}

export const LINE_PERIODS = {
  allPeriods: { title: 'all_periods', timeFrame: 'month', span: undefined, format: 'MMM-YYYY' },
  oneYear: { title: 'one_year', timeFrame: 'month', span: 'year', format: 'MMM-YYYY' },
  oneMonth: { title: 'one_month', timeFrame: 'week', span: 'month', format: 'DD-MMM-YYYY' },
  oneWeek: { title: 'one_week', timeFrame: 'day', span: 'week', format: 'DD-MMM-YYYY' },
  oneDay: { title: 'one_day', timeFrame: 'hour', span: 'day', format: 'HH:mm' },
} as const;

export type LinePeriod = keyof typeof LINE_PERIODS;

export function lineRequest(id: number, period: LinePeriod): CtYieldChartRequest {
  const { timeFrame, span } = LINE_PERIODS[period];
  const from = span ? dateKit().subtract(1, span) : dateKit(0);
  return { id, timeFrame, cumulative: true, from: from.toISOString() };
}

export function barsRequest(id: number, year: number, timeFrame: 'month' | 'week'): CtYieldChartRequest {
  const endOf = (year: number) => `${year}-12-31T23:59:59.000Z`;
  return { id, timeFrame, cumulative: false, from: endOf(year - 1), to: endOf(year) };
}
