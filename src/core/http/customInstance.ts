import { describeAnswer } from '@/core/errors/describeAnswer';
import { logError } from '@/core/errors/logError';
import { clearToken, getFxToken, getSession, setFxToken } from '@/core/stores/auth';
import { preventDeeplinkNullOnTokenExpire } from '@/core/stores/deeplinks';
import { clearUserInfo } from '@/core/stores/userInfo';
import { API_INSTANCE } from './apiInstance';
import { isBackendAddress } from './apiUrl';
import { queryClient } from './queryClient';
import { FX_TOKEN } from './sessionHeader';
import type { RequestConfig, RequestOptions } from './types';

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

/** Sends one request. Only status 200 is a success; any other answer is thrown as the body it came with. */
export async function customInstance<Answer>(
  config: RequestConfig,
  options: RequestOptions = {},
): Promise<Answer> {
  const session = getSession();
  const request = { ...config, ...options };
  const headers = { ...sessionHeaders(request), ...config.headers, ...options.headers };

  const response = await API_INSTANCE.request<Answer>({ ...request, headers }).catch((failure) => {
    logError({ namespace: API_NAMESPACE, errorObject: failure });
    throw failure;
  });
  const { status, data } = response;
  // The person may have logged out since, or someone else signed in.
  const hasSay = session === getSession();

  if (status === 200) {
    const renewed = response.headers[FX_TOKEN.toLowerCase()];
    if (renewed && hasSay) setFxToken(renewed);
    return data;
  }
  if (status === 401 && hasSay) endSession();
  const record = [request.url, status, describeAnswer(data)].filter(Boolean).join(' ');
  logError({ namespace: API_NAMESPACE, errorObject: new Error(record) });
  throw status === 502 ? '502 Bad Gateway' : data;
}
