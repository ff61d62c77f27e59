import axios, { AxiosError, type AxiosResponse } from 'axios';
import { describeResponse } from '@/core/errors/describeFailure';
import { logError } from '@/core/errors/logError';
import { clearToken, getFxToken, getSession, SessionEndedError, setFxToken } from '@/core/stores/auth';
import { preventDeeplinkNullOnTokenExpire } from '@/core/stores/deeplinks';
import { clearUserInfo } from '@/core/stores/userInfo';
import { API_URL, FX_TOKEN, isBackendAddress } from './apiUrl';
import { isOfGateway, rememberStatus } from './failures';
import { connectionFailed, connectionWorks, queryClient } from './queryClient';
import type { RequestConfig, RequestOptions } from './types';

/** Resolves for every HTTP status, and rejects only if no response arrived. */
export const API_INSTANCE = axios.create({ baseURL: API_URL, validateStatus: () => true });

const API_NAMESPACE = 'API';

function sessionHeaders({ baseURL, url }: RequestConfig) {
  const token = getFxToken();
  const held = token && isBackendAddress(API_INSTANCE.getUri({ baseURL, url }));
  return { ...(held && { [FX_TOKEN]: token }), 'X-Client-Type': 'mobile' };
}

function endSession() {
  queryClient.clear();
  clearUserInfo();
  clearToken();
  preventDeeplinkNullOnTokenExpire();
}

/** A maintenance page and the sign-in page of a hotspot can have status 200 too. Plain text is a valid response. */
const isPage = ({ data, headers }: AxiosResponse) =>
  typeof data === 'string' &&
  !String(headers['content-type']).includes('json') &&
  /^\s*<.*?(doctype html|<?(html|head|body)[\s>])/is.test(data);

/**
 * Sends one request. Every status except 200 throws the response body. An HTML page instead of a response counts as a
 * lost connection. A response that arrives after its session has ended throws a `SessionEndedError`.
 */
export async function customInstance<ResponseData>(
  config: RequestConfig,
  options: RequestOptions = {},
): Promise<ResponseData> {
  const session = getSession();
  const isPersonal = Boolean(getFxToken());
  const request = { ...config, ...options };
  const headers = { ...sessionHeaders(request), ...config.headers, ...options.headers };

  const response = await API_INSTANCE.request<ResponseData>({ ...request, headers }).catch((failure) => {
    logError({ namespace: API_NAMESPACE, errorObject: failure });
    connectionFailed();
    throw failure;
  });
  const { status, data } = response;
  // `false` if the user has signed out or another user has signed in since the request was sent.
  const isSameSession = session === getSession();
  if (status === 200) {
    const token = response.headers[FX_TOKEN.toLowerCase()];
    // The response to a registration starts a new session, which must not replace the session of a user who has
    // signed in since.
    if ((isPersonal || token) && !isSameSession) throw new SessionEndedError();
    if (isPage(response)) {
      connectionFailed();
      const failure = new AxiosError('A page came', AxiosError.ERR_BAD_RESPONSE, response.config);
      logError({ namespace: API_NAMESPACE, errorObject: failure });
      throw failure;
    }
    connectionWorks();
    if (token) setFxToken(token);
    return data;
  }
  if (status === 401 && isSameSession && getFxToken()) endSession();
  const record = [request.url, status, describeResponse(data)].filter(Boolean).join(' ');
  logError({ namespace: API_NAMESPACE, errorObject: new Error(record) });
  if (isOfGateway(status)) connectionFailed();
  if (status === 502) throw '502 Bad Gateway';
  // A gateway refuses large files before they reach the backend, which would answer like this.
  if (status === 413 && !describeResponse(data)) throw { data: { message: 'FILE_TOO_LARGE' } };
  rememberStatus(data, status);
  throw data;
}

export const postApi = <ResponseData>(
  path: string,
  config: RequestConfig = {},
  options: RequestOptions = {},
) => customInstance<ResponseData>({ ...config, url: path, method: 'POST' }, options);
