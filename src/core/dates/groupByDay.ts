/** Groups the items into one section for each day. The sections are in the order in which their days first occur. */
export function groupByDay<Item>(items: readonly Item[], dayOf: (item: Item) => string) {
  const days = new Map<string, Item[]>();
  for (const item of items) {
    const day = dayOf(item);
    days.set(day, [...(days.get(day) ?? []), item]);
  }
  return Array.from(days, ([key, data]) => ({ key, data }));
}
