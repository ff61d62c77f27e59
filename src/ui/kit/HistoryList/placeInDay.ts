/** A day's header or one of its records. */
export type HistoryListEntry<Value> =
  { type: 'date'; value: string } | { type: 'item'; value: Value; onPress?: (value: Value) => void };

/** Where a record stands in the card of its day. Without a header before it the list begins in mid-card. */
export function placeInDay(entries: readonly { type: string }[], place: number) {
  const next = entries[place + 1]?.type;
  return {
    isFirst: entries[place - 1]?.type === 'date',
    isLast: !next || next === 'date',
    isDivided: next === 'item' && place > 0,
  };
}
