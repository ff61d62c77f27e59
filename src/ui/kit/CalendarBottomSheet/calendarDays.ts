import { dateKit } from '@/core/dates/dateKit';

/** The first and the last picked day, each from its first to its last moment, in local time. */
export interface DateRange {
  startDate?: Date;
  endDate?: Date;
}

/** The end of today. In the evening of the west the histories, which go by UTC, are a day ahead of the phone. */
export function lastDay(): Date {
  const now = new Date();
  const inUtc = new Date(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate());
  return dateKit(inUtc > now ? inUtc : now)
    .endOf('day')
    .toDate();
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

/** Names of days and months in a language, with the years and digits that the fields show. */
export function dateTexts(language: string) {
  const by = (parts: Intl.DateTimeFormatOptions) => {
    const names = new Intl.DateTimeFormat(`${language}-u-ca-gregory-nu-latn`, parts);
    return (date: Date) => names.format(date);
  };
  // A phone may pass over the wish for a calendar, and count Thai years from the Buddha.
  const withYear = (parts: Intl.DateTimeFormatOptions) => {
    const [whole, yearless] = [by({ ...parts, year: 'numeric' }), by(parts)];
    return (date: Date) => {
      const [text, year] = [whole(date), String(date.getFullYear())];
      return text.includes(year) ? text : `${yearless(date)} ${year}`;
    };
  };
  return {
    weekday: by({ weekday: 'short' }),
    day: withYear({ day: 'numeric', month: 'long' }),
    month: withYear({ month: 'long' }),
    shortMonth: by({ month: 'short' }),
    year: (date: Date) => String(date.getFullYear()),
  };
}
