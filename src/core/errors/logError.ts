import { errorRecorder } from '@/platform/error-recorder';
import { describeFailure } from './describeFailure';
import { warn } from './warn';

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
