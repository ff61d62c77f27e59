import {
  type Breadcrumb,
  type ErrorEvent,
  getReplay,
  init,
  mobileReplayIntegration,
  wrap,
} from '@sentry/react-native';
import type { CrashReporter } from './types';

/**
 * Since @sentry/react-native 8, the records of touches contain the pressed element's label for screen readers, which
 * may be a name, an amount or a digit of the PIN.
 */
const TOUCHES = ['touch', 'ui.multiClick'];

let isStarted = false;
let lookingAway = 0;

const cleaned = <Record extends object>(record: Record, clean: (text: string) => string): Record =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, typeof value === 'string' ? clean(value) : value]),
  ) as Record; // The members stay the same, only some strings are shorter.

function cleanBreadcrumb(breadcrumb: Breadcrumb, clean: (text: string) => string): Breadcrumb | null {
  if (TOUCHES.includes(breadcrumb.category ?? '')) return null;
  // The `data` of a console message may hold a whole request.
  if (breadcrumb.category === 'console') return cleaned({ ...breadcrumb, data: undefined }, clean);
  return cleaned({ ...breadcrumb, data: breadcrumb.data && cleaned(breadcrumb.data, clean) }, clean);
}

function cleanEvent(event: ErrorEvent, clean: (text: string) => string): ErrorEvent {
  const values = event.exception?.values?.map((value) => cleaned(value, clean));
  return {
    ...event,
    message: event.message && clean(event.message),
    exception: values && { ...event.exception, values },
    request: undefined,
    // `extra` holds the values of rejected promises, uncleaned.
    extra: undefined,
  };
}

export const crashReporter: CrashReporter = {
  start: ({ dsn, clean }) => {
    isStarted = true;
    init({
      dsn,
      sendDefaultPii: false,
      attachScreenshot: false,
      replaysSessionSampleRate: 0.1,
      replaysOnErrorSampleRate: 1,
      integrations: [
        // With the default strategy, @sentry/react-native 8.35 looks for the texts only after it has copied the screen,
        // so it misses those of a scrolling list.
        mobileReplayIntegration({
          maskAllText: true,
          maskAllImages: true,
          maskAllVectors: true,
          screenshotStrategy: 'canvas',
        }),
      ],
      beforeBreadcrumb: (breadcrumb) => cleanBreadcrumb(breadcrumb, clean),
      beforeSend: (event) => cleanEvent(event, clean),
    });
  },
  wrap: (Root) => (isStarted ? wrap(Root) : Root),
  lookAway: () => {
    if (!isStarted) return () => {};
    lookingAway += 1;
    getReplay()?.pause();
    return () => {
      lookingAway -= 1;
      if (lookingAway === 0) getReplay()?.resume();
    };
  },
};
