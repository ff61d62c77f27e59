/** The sections of a list, by the names of their days. The order stays: a day stands where its first item does. */
export function groupByDay<Item>(items: readonly Item[], dayOf: (item: Item) => string) {
  const days = new Map<string, Item[]>();
  for (const item of items) {
    const day = dayOf(item);
    days.set(day, [...(days.get(day) ?? []), item]);
  }
  return Array.from(days, ([key, data]) => ({ key, data }));
}
