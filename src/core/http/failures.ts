import { isAxiosError } from 'axios';

/** No answer of the backend came through. A refusal stays one however often it is asked for; this may pass. */
export const isConnectionFailure = (failure: unknown) =>
  isAxiosError(failure) || failure === '502 Bad Gateway';

/** Bodies with which a gateway has answered for the backend. Callers are thrown them as they are. */
const gatewayAnswers = new WeakSet<object>();
export const rememberGatewayAnswer = (body: object) => void gatewayAnswers.add(body);

/** A gateway says as little about what became of a request as silence does, and so does an answer without a word. */
const isGatewayAnswer = (failure: unknown) =>
  !failure || typeof failure === 'string' || (typeof failure === 'object' && gatewayAnswers.has(failure));

/** The backend itself has said nothing: the request may have been carried out, and the next one may get through. */
export const isUnanswered = (failure: unknown) => isConnectionFailure(failure) || isGatewayAnswer(failure);
