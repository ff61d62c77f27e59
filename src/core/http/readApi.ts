import { logError } from '@/core/errors/logError';
import { postApi } from './customInstance';
import type { RequestConfig, RequestOptions } from './types';

const LONGEST_SILENCE_MS = 60_000;

/**
 * For what only asks. A connection may die without a word, and the system itself would wait for ever; a question
 * can be given up and asked anew. A file that is still coming may take its time.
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

/** The failure of a read that came back without the list or record it asked for. */
export function emptyAnswer(path: string): Error {
  const failure = new Error(`${path} answered nothing`);
  logError({ namespace: 'API', errorObject: failure });
  return failure;
}

/**
 * Asks for what a screen shows. An answer of nothing is a failure, unless it `mayBeEmpty`. What changes something
 * goes through `postApi`: it cannot be given up, so it waits as long as it takes.
 */
export async function readApi<Answer>(
  path: string,
  config?: RequestConfig,
  options?: RequestOptions,
  mayBeEmpty = false,
): Promise<Answer> {
  const answer = await unlessSilent((watched) => postApi<Answer>(path, { ...watched, ...config }, options));
  if (answer !== undefined && answer !== null && answer !== '') return answer;
  // An operation that may be empty has `null` in its answer's type.
  if (mayBeEmpty) return null as Answer;
  throw emptyAnswer(path);
}
