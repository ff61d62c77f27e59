import axios from 'axios';
import { logError } from '@/core/errors/logError';
import { postApi } from './customInstance';
import type { RequestConfig, RequestOptions } from './types';

const INACTIVITY_TIMEOUT_MS = 60_000;

/**
 * Cancels a read after a minute without progress, because a connection can die without an error and the system would
 * wait forever. Each received part of a large file counts as progress.
 */
async function withInactivityTimeout<ResponseData>(
  ask: (watched: Pick<RequestConfig, 'signal' | 'onDownloadProgress'>) => Promise<ResponseData>,
): Promise<ResponseData> {
  const request = new AbortController();
  let timeout: ReturnType<typeof setTimeout>;
  const listen = () => {
    clearTimeout(timeout);
    timeout = setTimeout(() => request.abort(), INACTIVITY_TIMEOUT_MS);
  };
  listen();
  return ask({ signal: request.signal, onDownloadProgress: listen }).finally(() => clearTimeout(timeout));
}

/** Fetches a file from any address. */
export const fetchFile = (address: string, headers = {}) =>
  withInactivityTimeout((watched) =>
    axios.get<Blob>(address, { ...watched, headers, responseType: 'blob' }),
  ).then(({ data }) => data);

/** Records and returns the error for a read that returned no list or record. */
export function emptyResponse(path: string): Error {
  const failure = new Error(`${path} answered nothing`);
  logError({ namespace: 'API', errorObject: failure });
  return failure;
}

/**
 * Sends a request that only reads. An empty response is a failure, unless `mayBeEmpty` is set. Requests that change
 * something use `changeApi` instead, because they must not be cancelled.
 */
export async function readApi<ResponseData>(
  path: string,
  config?: RequestConfig,
  options?: RequestOptions,
  mayBeEmpty = false,
): Promise<ResponseData> {
  const response = await withInactivityTimeout((watched) =>
    postApi<ResponseData>(path, { ...watched, ...config }, options),
  );
  if (response !== undefined && response !== null && response !== '') return response;
  // The response type of an operation that may be empty includes `null`.
  if (mayBeEmpty) return null as ResponseData;
  throw emptyResponse(path);
}
