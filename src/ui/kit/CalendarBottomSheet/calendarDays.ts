import { dateKit } from '@/core/dates/dateKit';

/** In local time: `startDate` is the start of the first picked day and `endDate` the end of the last one. */
export interface DateRange {
  startDate?: Date;
  endDate?: Date;
}

/**
 * The end of today, by the phone's date or by the UTC date if that is later. The histories use UTC, so in the evening
 * they are a day ahead of a phone in the Americas.
 */
export function lastDay(): Date {
  const now = new Date();
  const inUtc = new Date(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate());
  return dateKit(inUtc > now ? inUtc : now)
    .endOf('day')
    .toDate();
}

/** The days of a month in weeks from Monday to Sunday, completed with days of the neighbouring months. */
export function daysOfMonth(month: Date): Date[] {
  const first = dateKit(month).startOf('month').startOf('isoWeek');
  const weeks = Math.ceil((dateKit(month).endOf('month').diff(first, 'day') + 1) / 7);
  return Array.from({ length: weeks * 7 }, (_, day) => first.add(day, 'day').toDate());
}

/**
 * Returns the range after a press on `day`. The press ends a range that has only a start, unless `day` is earlier.
 * Otherwise it starts a new range.
 */
export function pickDay({ startDate, endDate }: DateRange, day: Date): DateRange {
  const start = dateKit(day).startOf('day').toDate();
  if (!startDate || endDate || start < startDate) return { startDate: start };
  return { startDate, endDate: dateKit(day).endOf('day').toDate() };
}

/** Formats days and months in a language, with the same calendar and digits as the date fields. */
export function dateTexts(language: string) {
  // Recent versions of Android do not recognise "zh-tw" and would use the phone's own language.
  const locale = language === 'zh-tw' ? 'zh-Hant' : language;
  const by = (parts: Intl.DateTimeFormatOptions) => {
    const names = new Intl.DateTimeFormat(`${locale}-u-ca-gregory-nu-latn`, parts);
    return (date: Date) => names.format(date);
  };
  // Some phones ignore the requested calendar and count Thai years in the Buddhist era. Then the year is appended.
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
