import { dateKit } from '@/core/dates/dateKit';

/** The first and the last picked day, each from its first to its last moment, in local time. */
export interface DateRange {
  startDate?: Date;
  endDate?: Date;
}

/** The days of a month in rows of seven, from Monday on, filled up with the neighbouring months' days. */
export function daysOfMonth(month: Date): Date[] {
  const first = dateKit(month).startOf('month').startOf('isoWeek');
  const weeks = Math.ceil((dateKit(month).endOf('month').diff(first, 'day') + 1) / 7);
  return Array.from({ length: weeks * 7 }, (_, day) => first.add(day, 'day').toDate());
}

/** A press begins a range or, on a later day, ends the one that was begun. */
export function pickDay({ startDate, endDate }: DateRange, day: Date): DateRange {
  const start = dateKit(day).startOf('day').toDate();
  if (!startDate || endDate || start < startDate) return { startDate: start };
  return { startDate, endDate: dateKit(day).endOf('day').toDate() };
}
