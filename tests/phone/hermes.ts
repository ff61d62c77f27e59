// Only the compiler reads this file. The app is checked against ES2022, which Hermes has, and not against the
// later editions, of which it has only parts.

declare global {
  /** Of ES2023, and in Hermes. */
  interface ReadonlyArray<T> {
    findLast(predicate: (value: T, index: number) => unknown): T | undefined;
    findLastIndex(predicate: (value: T, index: number) => unknown): number;
  }
  interface Array<T> extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex'> {}
}

/** One package whose types ask for a newer `lib` would let all of these in again. */
export const lacking = [
  // @ts-expect-error
  [].toSorted,
  // @ts-expect-error
  [].values().map,
  // @ts-expect-error
  Object.groupBy,
  // @ts-expect-error
  Map.groupBy,
  // @ts-expect-error
  Array.fromAsync,
  // @ts-expect-error
  Promise.withResolvers,
  // @ts-expect-error
  new Set().union,
];
