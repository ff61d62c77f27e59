// Only the compiler reads this file. The app is checked against ES2022, because the Hermes of React Native 0.86 has
// only parts of the later editions.

declare global {
  /** The methods of ES2023 that Hermes has. */
  interface ReadonlyArray<T> {
    findLast(predicate: (value: T, index: number) => unknown): T | undefined;
    findLastIndex(predicate: (value: T, index: number) => unknown): number;
  }
  interface Array<T> extends Pick<ReadonlyArray<T>, 'findLast' | 'findLastIndex'> {}
}

/**
 * What Hermes lacks. The types of a single package can bring in a newer `lib`, and the compiler would then accept all
 * of this in the app. In that case it reports the `@ts-expect-error` lines below.
 */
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
