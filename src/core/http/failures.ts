import { isAxiosError } from 'axios';

/** Whether no response of the backend arrived. Another attempt may succeed, while a refusal would stay the same. */
export const isConnectionFailure = (failure: unknown) =>
  isAxiosError(failure) || failure === '502 Bad Gateway';

/** The statuses of failed responses by their bodies, because callers receive only the body. */
const statuses = new WeakMap<object, number>();
export const rememberStatus = (body: unknown, status: number) => {
  if (body instanceof Object) statuses.set(body, status);
};
const hasStatus = (failure: unknown, ...expected: number[]) =>
  failure instanceof Object && expected.includes(statuses.get(failure) ?? 0);

/**
 * Whether the backend itself has not responded. It may have carried out the request. The response of a gateway does not
 * tell, and neither does an empty one.
 */
export const hasNoResponse = (failure: unknown) =>
  isConnectionFailure(failure) || !failure || typeof failure === 'string' || hasStatus(failure, 503, 504);

/** Whether a read may succeed later, because the backend has not responded, is overloaded or has failed itself. */
export const isTemporary = (failure: unknown) => hasNoResponse(failure) || hasStatus(failure, 429, 500);
