import type { ComponentType } from 'react';

/** Reports crashes, with a replay of the session in which every text, input and picture is masked. */
export interface CrashReporter {
  /** `clean` removes from a text what must not leave the phone. */
  start(options: { dsn: string; clean(text: string): string }): void;
  /** Wraps the whole app. Returns `Root` unchanged if the reporter was not started. */
  wrap(Root: ComponentType): ComponentType;
  /**
   * Pauses the replay, while the user enters a secret by touch or a camera's picture is on the screen. Returns the
   * function that ends this.
   */
  lookAway(): () => void;
}
