import type { ComponentType } from 'react';

/** Screens draw their own header. */
export const NO_HEADER = { headerShown: false } as const;

/** A table of screens as the navigators take it, in the table's order. None is asked for before it is opened. */
export const screensOf = <Routes extends Record<string, string>, Key extends keyof Routes>(
  routes: Routes,
  screens: Record<Key, () => ComponentType>,
) =>
  (Object.keys(screens) as Key[]).map((key) => ({
    name: routes[key] as Routes[Key],
    getComponent: screens[key],
  }));
