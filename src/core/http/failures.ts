import { isAxiosError } from 'axios';

/** Whether no response of the backend arrived. Another attempt may succeed, while a refusal would stay the same. */
export const isConnectionFailure = (failure: unknown) =>
  isAxiosError(failure) || failure === '502 Bad Gateway';

/**
 * The bodies of responses that came from a gateway instead of the backend. They are stored here, because callers
 * receive them unchanged.
 */
const gatewayAnswers = new WeakSet<object>();
export const rememberGatewayAnswer = (body: object) => void gatewayAnswers.add(body);

/**
 * The response of a gateway does not tell whether the backend has carried out the request. An empty response does not
 * tell either.
 */
const isGatewayAnswer = (failure: unknown) =>
  !failure || typeof failure === 'string' || (typeof failure === 'object' && gatewayAnswers.has(failure));

/**
 * Whether the backend itself has not responded. It may have carried out the request, and another attempt may succeed.
 */
export const isUnanswered = (failure: unknown) => isConnectionFailure(failure) || isGatewayAnswer(failure);
