import type { CrashReporter } from './types';

/** The browser's own tools show what went wrong. */
export const crashReporter: CrashReporter = {
  start: () => {},
  wrap: (Root) => Root,
  lookAway: () => () => {},
};
