import { isAxiosError } from 'axios';

/** Whether no response of the backend arrived. Another attempt may succeed, while a refusal would stay the same. */
export const isConnectionFailure = (failure: unknown) =>
  isAxiosError(failure) || failure === '502 Bad Gateway';

/** The statuses of failed responses by their bodies, because callers receive only the body. */
const statuses = new WeakMap<object, number>();
export const rememberStatus = (body: unknown, status: number) => {
  if (body instanceof Object) statuses.set(body, status);
};
const statusOf = (failure: unknown) => (failure instanceof Object && statuses.get(failure)) || 0;

/** From 502 on, a gateway has responded in place of the backend. A CDN has statuses of its own, such as 524. */
export const isOfGateway = (status: number) => status >= 502;

/**
 * Whether the backend itself has not responded. It may have carried out the request. The response of a gateway does not
 * tell, and neither does an empty one.
 */
export const hasNoResponse = (failure: unknown) =>
  isConnectionFailure(failure) || !failure || typeof failure === 'string' || isOfGateway(statusOf(failure));

/** Whether a read may succeed later, because the backend has not responded, is overloaded or has failed itself. */
export const isTemporary = (failure: unknown) =>
  hasNoResponse(failure) || [429, 500].includes(statusOf(failure));
