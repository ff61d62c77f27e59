import { postApi } from './customInstance';
import type { RequestConfig, RequestOptions } from './types';

const watches = new Set<() => void>();
const signOfLife = () => {
  for (const listen of watches) listen();
};

/** Sends what changes something. It waits as long as it takes: once it has left, giving it up would undo nothing. */
export const changeApi = <Answer>(path: string, config?: RequestConfig, options?: RequestOptions) =>
  postApi<Answer>(path, { onUploadProgress: signOfLife, ...config }, options).finally(signOfLife);

/** Calls `act` when no change has moved for so long: neither a part of a large file nor an answer. */
export function whenSilent(limitMs: number, act: () => void) {
  let silence: ReturnType<typeof setTimeout>;
  const listen = () => {
    clearTimeout(silence);
    silence = setTimeout(act, limitMs);
  };
  listen();
  watches.add(listen);
  return () => {
    clearTimeout(silence);
    watches.delete(listen);
  };
}
