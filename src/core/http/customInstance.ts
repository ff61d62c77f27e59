import axios, { AxiosError, type AxiosResponse } from 'axios';
import { describeAnswer } from '@/core/errors/describeFailure';
import { logError } from '@/core/errors/logError';
import { clearToken, getFxToken, getSession, SessionEndedError, setFxToken } from '@/core/stores/auth';
import { preventDeeplinkNullOnTokenExpire } from '@/core/stores/deeplinks';
import { clearUserInfo } from '@/core/stores/userInfo';
import { API_URL, FX_TOKEN, isBackendAddress } from './apiUrl';
import { rememberGatewayAnswer } from './failures';
import { connectionFailed, connectionWorks, queryClient } from './queryClient';
import type { RequestConfig, RequestOptions } from './types';

/** Hands over an answer of every status; it fails only when none came. */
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

/** The maintenance page or a hotspot's sign-in page comes with status 200 too. Bare text is an answer. */
const isPage = ({ data, headers }: AxiosResponse) =>
  typeof data === 'string' &&
  !String(headers['content-type']).includes('json') &&
  /^\s*<.*?(doctype html|<?(html|head|body)[\s>])/is.test(data);

/**
 * Sends one request. Only status 200 is a success; any other answer is thrown as the body it came with. A page
 * in place of an answer counts as a lost connection, and what was asked in a session is answered in that one only.
 */
export async function customInstance<Answer>(
  config: RequestConfig,
  options: RequestOptions = {},
): Promise<Answer> {
  const session = getSession();
  const isPersonal = Boolean(getFxToken());
  const request = { ...config, ...options };
  const headers = { ...sessionHeaders(request), ...config.headers, ...options.headers };

  const response = await API_INSTANCE.request<Answer>({ ...request, headers }).catch((failure) => {
    logError({ namespace: API_NAMESPACE, errorObject: failure });
    connectionFailed();
    throw failure;
  });
  const { status, data } = response;
  // The person may have logged out since, or someone else signed in.
  const hasSay = session === getSession();
  if (status !== 502 && !isPage(response)) connectionWorks();

  if (status === 200) {
    const token = response.headers[FX_TOKEN.toLowerCase()];
    // A registration's answer brings a session of its own, and comes too late for who has signed in since.
    if ((isPersonal || token) && !hasSay) throw new SessionEndedError();
    if (isPage(response)) {
      connectionFailed();
      const failure = new AxiosError('A page came', AxiosError.ERR_BAD_RESPONSE, response.config);
      logError({ namespace: API_NAMESPACE, errorObject: failure });
      throw failure;
    }
    if (token) setFxToken(token);
    return data;
  }
  if (status === 401 && hasSay && getFxToken()) endSession();
  const record = [request.url, status, describeAnswer(data)].filter(Boolean).join(' ');
  logError({ namespace: API_NAMESPACE, errorObject: new Error(record) });
  if (status === 502) throw '502 Bad Gateway';
  if ((status === 503 || status === 504) && data instanceof Object) rememberGatewayAnswer(data);
  throw data;
}

export const postApi = <Answer>(path: string, config: RequestConfig = {}, options: RequestOptions = {}) =>
  customInstance<Answer>({ ...config, url: path, method: 'POST' }, options);
