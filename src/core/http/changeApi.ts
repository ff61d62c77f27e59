import { postApi } from './customInstance';
import type { RequestConfig, RequestOptions } from './types';

const watches = new Set<() => void>();
const signOfLife = () => {
  for (const listen of watches) listen();
};

let sent = 0;
/** Returns how many requests `changeApi` has sent so far. */
export const countChanges = () => sent;

/**
 * Sends a request that changes something. The request has no timeout, because cancelling a request that has been sent
 * would not undo the change.
 */
export function changeApi<ResponseData>(path: string, config?: RequestConfig, options?: RequestOptions) {
  sent += 1;
  return postApi<ResponseData>(path, { onUploadProgress: signOfLife, ...config }, options).finally(
    signOfLife,
  );
}

/**
 * Calls `act` when no request of `changeApi` has made progress for `limitMs`. Both an uploaded part of a file and a
 * response count as progress.
 */
export function onInactivity(limitMs: number, act: () => void) {
  let timeout: ReturnType<typeof setTimeout>;
  const listen = () => {
    clearTimeout(timeout);
    timeout = setTimeout(act, limitMs);
  };
  listen();
  watches.add(listen);
  return () => {
    clearTimeout(timeout);
    watches.delete(listen);
  };
}
