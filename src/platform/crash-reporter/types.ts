import type { ComponentType } from 'react';

/** Tells the makers of crashes, with a replay in which every text, input and picture is covered. */
export interface CrashReporter {
  /** `clean` takes out of a text what must not leave the phone. */
  start(options: { dsn: string; clean(text: string): string }): void;
  /** Stands around the whole app. Changes nothing when the reporter was not started. */
  wrap(Root: ComponentType): ComponentType;
  /**
   * Keeps no trail of what is touched and shown, for as long as a secret is entered by touch or a camera's picture
   * stands on the screen; gives the function that ends it.
   */
  lookAway(): () => void;
}
