import type { ComponentType } from 'react';

export interface AppRoot {
  /**
   * Gives the system what it draws as the app, under the name by which the native side asks for it. `open` runs
   * just before the first drawing, and not at all when a push starts the app without a screen.
   */
  register(name: string, open: () => ComponentType): void;
}
