import type { UtcTime } from '@/api';
import { dateKit } from '@/core/dates/dateKit';

/** A moment of the backend, in UTC: histories are told by its days and hours, wherever the phone is. */
export const transformApiDate = (value: UtcTime) => dateKit(value).utc();
