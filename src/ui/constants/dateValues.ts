import type { Dayjs } from 'dayjs';
import { dateKit } from '@/core/dates/dateKit';

type Span = 'day' | 'isoWeek' | 'month';

/**
 * The bounds are calculated whenever they are read, because the app can run past midnight. Days begin and end in UTC.
 */
const period = <Name extends string>(name: Name, from: () => Dayjs, to: () => Dayjs) => ({
  label: `date_periods.${name}` as const,
  get from() {
    return from();
  },
  get to() {
    return to();
  },
});

const current = <Name extends string>(name: Name, span: Span) =>
  period(
    name,
    () => dateKit.utc().startOf(span),
    () => dateKit.utc().endOf(span),
  );

const previous = <Name extends string>(name: Name, span: Span, unit: 'day' | 'week' | 'month') =>
  period(
    name,
    () => dateKit.utc().subtract(1, unit).startOf(span),
    () => dateKit.utc().subtract(1, unit).endOf(span),
  );

export const DATE_VALUES = {
  all_period: period(
    'all_period',
    () => dateKit.unix(0).utc(),
    () => dateKit.utc().endOf('day'),
  ),
  today: current('today', 'day'),
  yesterday: previous('yesterday', 'day', 'day'),
  this_week: current('this_week', 'isoWeek'),
  last_week: previous('last_week', 'isoWeek', 'week'),
  this_month: current('this_month', 'month'),
  last_month: previous('last_month', 'month', 'month'),
};
