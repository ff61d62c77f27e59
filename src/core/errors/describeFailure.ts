import { isAxiosError } from 'axios';
import { describeAnswer } from './describeAnswer';
import { withoutSecrets } from './withoutSecrets';

/** Any failure as an error that may be recorded. */
export function describeFailure(failure: unknown): Error {
  // The HTTP client's own error holds the whole request, session token included.
  if (isAxiosError(failure)) {
    const parts = [failure.config?.url, failure.response?.status, failure.code, failure.message];
    return new Error(withoutSecrets(parts.filter(Boolean).join(' ')));
  }
  if (failure instanceof Error) {
    const message = withoutSecrets(failure.message);
    if (message === failure.message) return failure;
    const { name, stack = '' } = failure;
    return Object.assign(new Error(message), { name, stack: withoutSecrets(stack) });
  }
  if (typeof failure === 'object' && failure !== null) {
    return new Error(describeAnswer(failure) || 'Unknown failure');
  }
  return new Error(withoutSecrets(String(failure)));
}
