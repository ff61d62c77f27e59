import type { ComponentType } from 'react';

export interface AppRoot {
  /**
   * Registers the root component under the name that the native side asks for. `open` runs just before the first
   * render, and never when a push starts the app without a screen.
   */
  register(name: string, open: () => ComponentType): void;
}
