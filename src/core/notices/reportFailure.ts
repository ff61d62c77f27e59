import { logError } from '@/core/errors/logError';
import { processError } from './processError';

/** For what a person did and the backend refused: told to the developers, under the place's name, and to the person. */
export function reportFailure(namespace: string, failure: unknown): void {
  logError({ namespace, errorObject: failure });
  processError(failure);
}
