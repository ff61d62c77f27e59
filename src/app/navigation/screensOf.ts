import type { ComponentType } from 'react';

/**
 * A table of screens as the navigators take it, in the table's order. A screen's code runs when it is opened for
 * the first time, so a table may be long.
 */
export const screensOf = <Routes extends Record<string, string>, Key extends keyof Routes>(
  routes: Routes,
  screens: Record<Key, () => ComponentType>,
) =>
  (Object.keys(screens) as Key[]).map((key) => ({
    name: routes[key] as Routes[Key],
    getComponent: screens[key],
  }));
