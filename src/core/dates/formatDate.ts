import type { ConfigType } from 'dayjs';
import { dateKit } from './dateKit';

/** In the zone of the device. */
export const formatDate = (date: ConfigType, pattern: string) => dateKit(date).format(pattern);

export const formatDateUtc = (date: ConfigType, pattern: string) => dateKit.utc(date).format(pattern);
