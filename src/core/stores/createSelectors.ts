import type { StoreApi, UseBoundStore } from 'zustand';

type WithSelectors<Store> = Store extends { getState: () => infer State }
  ? Store & { use: { [Member in keyof State]: () => State[Member] } }
  : never;

/** Adds a hook for each member of a store: `useAuth.use.fxToken()` re-renders only when the token changes. */
export function createSelectors<Store extends UseBoundStore<StoreApi<object>>>(store: Store) {
  const hooks = Object.keys(store.getState()).map((member) => [
    member,
    () => store((state) => state[member as keyof typeof state]),
  ]);
  return Object.assign(store, { use: Object.fromEntries(hooks) }) as WithSelectors<Store>;
}
