import { AxiosError, AxiosHeaders } from 'axios';
import { API_INSTANCE } from './customInstance';

interface ScriptedRequest {
  path: string;
  params: Record<string, unknown>;
  body: unknown;
  headers: Record<string, unknown>;
}

interface ScriptedResponse {
  status?: number;
  body?: unknown;
  /** The value of the "fx-token" header. */
  token?: string;
}

/**
 * Replaces the backend in tests and returns the list of the requests. A request fails like a lost connection if
 * `answer` throws or takes longer than the request waits.
 */
export function scriptBackend(
  answer: (request: ScriptedRequest, sendPart: () => void) => ScriptedResponse | Promise<ScriptedResponse>,
) {
  const requests: ScriptedRequest[] = [];
  API_INSTANCE.defaults.adapter = async (config) => {
    const request: ScriptedRequest = {
      path: config.url ?? '',
      params: config.params ?? {},
      body: typeof config.data === 'string' ? JSON.parse(config.data) : config.data,
      headers: config.headers.toJSON(),
    };
    requests.push(request);
    const sendPart = () => {
      const part = { loaded: 1, bytes: 1, lengthComputable: false };
      config.onUploadProgress?.(part);
      config.onDownloadProgress?.(part);
    };
    let waiting: ReturnType<typeof setTimeout> | undefined;
    const givenUp = new Promise<never>((_, reject) => {
      if (config.timeout) waiting = setTimeout(reject, config.timeout);
      config.signal?.addEventListener?.('abort', reject);
    });
    try {
      const { status = 200, body = null, token } = await Promise.race([answer(request, sendPart), givenUp]);
      const headers = new AxiosHeaders(token === undefined ? {} : { 'fx-token': token });
      return { status, data: body, headers, config, statusText: '' };
    } catch {
      throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config, {});
    } finally {
      clearTimeout(waiting);
    }
  };
  return requests;
}
