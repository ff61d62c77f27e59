import { isAxiosError } from 'axios';

/**
 * Takes out of a text what must not leave the phone in a record: passwords, PINs, codes and tokens travel in
 * query strings, and the link of a password recovery carries its secret in the path. An apostrophe does not end
 * a query: it travels unescaped, and a password may hold one.
 */
export const withoutSecrets = (text: string) =>
  text.replace(/[?#][^\s"'<>]*=[^\s"<>]*/g, '').replace(/(recovery-password)\/[^\s"'<>]*/g, '$1');

/**
 * What a record may say of a refused call's body: its code and its message. The rest of a body may hold
 * anything that the person entered.
 */
export function describeAnswer(answer: unknown): string {
  if (typeof answer !== 'object' || answer === null) return '';
  const { type, data } = answer as { type?: unknown; data?: { message?: unknown } | null };
  return [type, data?.message].filter((part) => typeof part === 'string' && part).join(': ');
}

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
