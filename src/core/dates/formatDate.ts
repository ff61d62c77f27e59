import type { Dayjs } from 'dayjs';
import { dateKit } from './dateKit';

/** Not undefined, which the date library takes for the present moment. */
type Moment = string | number | Date | Dayjs;

/** In the zone of the device. */
export const formatDate = (date: Moment, pattern: string) => dateKit(date).format(pattern);

export const formatDateUtc = (date: Moment, pattern: string) => dateKit.utc(date).format(pattern);

/** A moment of the backend, in UTC: histories are told by its days and hours, wherever the phone is. */
export const transformApiDate = (value: string | number) => dateKit(value).utc();
