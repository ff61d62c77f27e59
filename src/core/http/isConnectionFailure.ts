import { isAxiosError } from 'axios';

/** No answer of the backend came through. A refusal stays one however often it is asked for; this may pass. */
export const isConnectionFailure = (failure: unknown) =>
  isAxiosError(failure) || failure === '502 Bad Gateway';
