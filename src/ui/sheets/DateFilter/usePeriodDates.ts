import { useNow } from '@/core/hooks/useNow';
import { DATE_VALUES } from '@/ui/constants/dateValues';

export type PeriodName = keyof typeof DATE_VALUES;

/** A period such as "today", whose dates follow the clock, or a range of days that the user has picked. */
export type Period = PeriodName | { from: Date; to: Date };

/**
 * "All Period" ends at a fixed time in the future. If it ended with the present day, each midnight would begin another
 * list, and users would lose the place to which they have scrolled.
 */
const END_OF_ALL = new Date('2100-01-01T00:00:00.000Z');

/**
 * Returns the period's first and last moment in the backend's format. Screens store the period and not these dates, so
 * that "today" is still today after a night in the background.
 */
export function usePeriodDates(period: Period) {
  useNow(60_000); // A new day may have begun.
  const { from, to } = typeof period === 'string' ? DATE_VALUES[period] : period;
  return { from: from.toISOString(), to: (period === 'all_period' ? END_OF_ALL : to).toISOString() };
}
