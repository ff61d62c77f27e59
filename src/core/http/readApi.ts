import { logError } from '@/core/errors/logError';
import { postApi } from './customInstance';
import type { RequestConfig, RequestOptions } from './types';

const LONGEST_SILENCE_MS = 60_000;

/**
 * Cancels a read after a minute without progress, because a connection can die without an error and the system would
 * wait forever. Each received part of a large file counts as progress.
 */
export async function unlessSilent<Answer>(
  ask: (watched: Pick<RequestConfig, 'signal' | 'onDownloadProgress'>) => Promise<Answer>,
): Promise<Answer> {
  const request = new AbortController();
  let silence: ReturnType<typeof setTimeout>;
  const listen = () => {
    clearTimeout(silence);
    silence = setTimeout(() => request.abort(), LONGEST_SILENCE_MS);
  };
  listen();
  return ask({ signal: request.signal, onDownloadProgress: listen }).finally(() => clearTimeout(silence));
}

/** Records and returns the error for a read that returned no list or record. */
export function emptyAnswer(path: string): Error {
  const failure = new Error(`${path} answered nothing`);
  logError({ namespace: 'API', errorObject: failure });
  return failure;
}

/**
 * Sends a request that only reads. An empty response is a failure, unless `mayBeEmpty` is set. Requests that change
 * something use `changeApi` instead, because they must not be cancelled.
 */
export async function readApi<Answer>(
  path: string,
  config?: RequestConfig,
  options?: RequestOptions,
  mayBeEmpty = false,
): Promise<Answer> {
  const answer = await unlessSilent((watched) => postApi<Answer>(path, { ...watched, ...config }, options));
  if (answer !== undefined && answer !== null && answer !== '') return answer;
  // The response type of an operation that may be empty includes `null`.
  if (mayBeEmpty) return null as Answer;
  throw emptyAnswer(path);
}
