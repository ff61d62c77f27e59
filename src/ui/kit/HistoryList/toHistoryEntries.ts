import type { UtcTime } from '@/api';
import { transformApiDate } from '@/core/dates/formatDate';
import type { HistoryListEntry } from './placeInDay';

/** Returns the records in their order, with a header before each record whose day differs from the previous one. */
export function toHistoryEntries<Item>(
  records: readonly Item[],
  timeOf: (record: Item) => UtcTime,
  onPress?: (record: Item) => void,
): HistoryListEntry<Item>[] {
  let lastDay: string | undefined;
  return records.flatMap((value): HistoryListEntry<Item>[] => {
    const day = transformApiDate(timeOf(value)).format('DD.MM.YYYY');
    const isNewDay = day !== lastDay;
    lastDay = day;
    return [...(isNewDay ? [{ type: 'date' as const, value: day }] : []), { type: 'item', value, onPress }];
  });
}
