import type { CrashReporter } from './types';

/** Does nothing, because the browser's own tools show what went wrong. */
export const crashReporter: CrashReporter = {
  start: () => {},
  wrap: (Root) => Root,
  lookAway: () => () => {},
};
