import type { Dayjs } from 'dayjs';
import { dateKit } from './dateKit';

/** Excludes `undefined`, which dayjs takes for the current time. */
type Moment = string | number | Date | Dayjs;

/** Formats in the device's time zone. */
export const formatDate = (date: Moment, pattern: string) => dateKit(date).format(pattern);

/**
 * The backend sends a calendar day as midnight in UTC. Such a day is formatted in UTC, so that it is the same day
 * everywhere. Any other time is formatted in the device's time zone.
 */
export function formatDay(date: string, pattern: string) {
  const inUtc = dateKit.utc(date);
  return inUtc.isSame(inUtc.startOf('day')) ? inUtc.format(pattern) : formatDate(date, pattern);
}

export const formatDateUtc = (date: Moment, pattern: string) => dateKit.utc(date).format(pattern);

/** Returns a time of the backend in UTC. Histories show days and hours in UTC, whatever the phone's time zone. */
export const transformApiDate = (value: string | number) => dateKit(value).utc();
