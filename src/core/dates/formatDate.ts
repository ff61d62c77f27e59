import type { Dayjs } from 'dayjs';
import { dateKit } from './dateKit';

/** Not undefined, which the date library takes for the present moment. */
type Moment = string | number | Date | Dayjs;

/** In the zone of the device. */
export const formatDate = (date: Moment, pattern: string) => dateKit(date).format(pattern);

/**
 * A calendar day, which the backend writes as its midnight in UTC, is the same one everywhere. Any other time is a
 * moment, in the zone of the device.
 */
export function formatDay(date: string, pattern: string) {
  const inUtc = dateKit.utc(date);
  return inUtc.isSame(inUtc.startOf('day')) ? inUtc.format(pattern) : formatDate(date, pattern);
}

export const formatDateUtc = (date: Moment, pattern: string) => dateKit.utc(date).format(pattern);

/** A moment of the backend, in UTC: histories are told by its days and hours, wherever the phone is. */
export const transformApiDate = (value: string | number) => dateKit(value).utc();
