import { isAxiosError } from 'axios';

/**
 * Removes what must not leave the phone in an error record. Passwords, PINs, codes and tokens are sent in query
 * strings, and the link of a password recovery has its secret in the path. An apostrophe does not end a query,
 * because it is sent unescaped and a password can contain one.
 */
export const withoutSecrets = (text: string) =>
  text.replace(/[?#][^\s"'<>]*=[^\s"<>]*/g, '').replace(/(recovery-password)\/[^\s"'<>]*/g, '$1');

/**
 * Returns the code and the message of an error response. The rest of the response must not be recorded, because it
 * can contain anything that the user has entered.
 */
export function describeResponse(response: unknown): string {
  if (typeof response !== 'object' || response === null) return '';
  const { type, data } = response as { type?: unknown; data?: { message?: unknown } | null };
  return [type, data?.message].filter((part) => typeof part === 'string' && part).join(': ');
}

/** Turns whatever was thrown into an error that contains no secrets. */
export function describeFailure(failure: unknown): Error {
  // An Axios error contains the whole request, including the session token.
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
    return new Error(describeResponse(failure) || 'Unknown failure');
  }
  return new Error(withoutSecrets(String(failure)));
}
