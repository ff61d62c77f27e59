import type { UtcTime } from '@/api';
import { transformApiDate } from '@/core/dates/formatDate';
import type { HistoryListEntry } from './placeInDay';

/** Records in their order, with a header wherever the day is another than that of the record before. */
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
