import { env } from '@/core/env';
import { crashReporter } from '@/platform/crash-reporter';
import { errorRecorder } from '@/platform/error-recorder';
import { describeFailure, withoutSecrets } from './describeFailure';

/** For the diagnostic console, which other apps' makers may read: says what failed and shows no request. */
export const warn = (what: string, failure: unknown) => console.warn(what, describeFailure(failure).message);

interface ErrorRecord {
  /** Names the place of the failure, as "SignInForm.handleEmailBlur". */
  namespace: string;
  errorObject?: unknown;
}

/** Records a failure for the developers. It never fails itself. */
export function logError({ namespace, errorObject }: ErrorRecord): void {
  try {
    errorRecorder.setAttribute('namespace', namespace);
    if (errorObject) errorRecorder.record(describeFailure(errorObject));
  } catch (error) {
    warn('The error recorder failed:', error);
  }
}

export const { CRASH_REPORT_DSN } = env;

/** To be called before anything is drawn. Without an address nothing is reported. */
export function startCrashReporter(): void {
  if (CRASH_REPORT_DSN) crashReporter.start({ dsn: CRASH_REPORT_DSN, clean: withoutSecrets });
}
