import { type Breadcrumb, type ErrorEvent, init, mobileReplayIntegration, wrap } from '@sentry/react-native';
import { requireOptionalNativeModule } from 'expo';
import type { CrashReporter } from './types';

/** The app's own native module, because @sentry/react-native 7.11 has no function that pauses a replay. */
const replay = requireOptionalNativeModule<{ pause(): void; resume(): void }>('SessionReplay');

let isStarted = false;
let lookingAway = 0;

const cleaned = <Record extends object>(record: Record, clean: (text: string) => string): Record =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name, typeof value === 'string' ? clean(value) : value]),
  ) as Record; // The members stay the same, only some strings are shorter.

function cleanBreadcrumb(breadcrumb: Breadcrumb, clean: (text: string) => string): Breadcrumb | null {
  if (lookingAway > 0 && breadcrumb.category?.startsWith('touch')) return null;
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
        mobileReplayIntegration({ maskAllText: true, maskAllImages: true, maskAllVectors: true }),
      ],
      beforeBreadcrumb: (breadcrumb) => cleanBreadcrumb(breadcrumb, clean),
      beforeSend: (event) => cleanEvent(event, clean),
    });
  },
  wrap: (Root) => (isStarted ? wrap(Root) : Root),
  lookAway: () => {
    if (!isStarted) return () => {};
    lookingAway += 1;
    replay?.pause();
    return () => {
      lookingAway -= 1;
      if (lookingAway === 0) replay?.resume();
    };
  },
};
