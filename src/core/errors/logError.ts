import { env } from '@/core/env';
import { crashReporter } from '@/platform/crash-reporter';
import { errorRecorder } from '@/platform/error-recorder';
import { describeFailure, withoutSecrets } from './describeFailure';

/** Writes a failure to the console without its request, because the phone's log can be read by others. */
export const warn = (what: string, failure: unknown) => console.warn(what, describeFailure(failure).message);

interface ErrorRecord {
  /** Where the failure happened, such as "SignInForm.handleEmailBlur". */
  namespace: string;
  errorObject?: unknown;
}

/** Records a failure for the developers. Never throws. */
export function logError({ namespace, errorObject }: ErrorRecord): void {
  try {
    errorRecorder.setAttribute('namespace', namespace);
    if (errorObject) errorRecorder.record(describeFailure(errorObject));
  } catch (error) {
    warn('The error recorder failed:', error);
  }
}

export const { CRASH_REPORT_DSN } = env;

/** Must be called before the first render. Without `CRASH_REPORT_DSN`, nothing is reported. */
export function startCrashReporter(): void {
  if (CRASH_REPORT_DSN) crashReporter.start({ dsn: CRASH_REPORT_DSN, clean: withoutSecrets });
}
