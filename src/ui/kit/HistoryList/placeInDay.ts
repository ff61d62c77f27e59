/** The header of a day, or a record. */
export type HistoryListEntry<Value> =
  { type: 'date'; value: string } | { type: 'item'; value: Value; onPress?: (value: Value) => void };

/**
 * The position of a record within the card of its day. A list that does not begin with a header begins in the middle
 * of a card.
 */
export function placeInDay(entries: readonly { type: string }[], index: number) {
  const next = entries[index + 1]?.type;
  return {
    isFirst: entries[index - 1]?.type === 'date',
    isLast: !next || next === 'date',
    isDivided: next === 'item' && index > 0,
  };
}
