import type { ComponentType } from 'react';

/** Screens render their own header. */
export const NO_HEADER = { headerShown: false } as const;

/**
 * Returns the props of a navigator's screens, in the order of the table. `getComponent` keeps each screen from
 * loading before it is opened.
 */
export const screensOf = <Routes extends Record<string, string>, Key extends keyof Routes>(
  routes: Routes,
  screens: Record<Key, () => ComponentType>,
) =>
  (Object.keys(screens) as Key[]).map((key) => ({
    name: routes[key] as Routes[Key],
    getComponent: screens[key],
  }));
