import type { ComponentType } from 'react';

export interface AppRoot {
  /** Gives the system what it draws as the app, under the name by which the native side asks for it. */
  register(name: string, Root: ComponentType): void;
}
