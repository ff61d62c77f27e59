import { useMemo } from 'react';
import { API_URL, isBackendAddress } from '@/core/http/apiUrl';
import { useAuth } from '@/core/stores/auth';

type Values = Record<string, string | number | boolean>;

interface LinkRequest {
  /** An operation's path, often with an id or another segment after it. */
  baseUrl: string;
  /** Take the place of "{name}" or of a segment "/name" in the path. */
  pathParams?: Values;
  queryParams?: Values;
}

const NONE: Values = {};

function fillPath(address: string, params: Values): string {
  return Object.entries(params).reduce((path, [name, value]) => {
    const encoded = encodeURIComponent(value);
    const filled = path.replace(`{${name}}`, () => encoded);
    if (filled.includes(`/${name}/`)) return filled.replace(`/${name}/`, () => `/${encoded}/`);
    return filled.endsWith(`/${name}`) ? filled.replace(`/${name}`, () => `/${encoded}`) : filled;
  }, address);
}

/**
 * The address of a picture or file of the backend that a view can load by itself; null while nobody is signed
 * in. It carries the session token: it is for views and downloads of ours, never for another app.
 */
export function useCreateLinkWithToken({
  baseUrl,
  pathParams = NONE,
  queryParams = NONE,
}: LinkRequest): string | null {
  const fxToken = useAuth.use.fxToken();
  // Callers write their parameters in place: what counts is what they hold.
  const pathKey = JSON.stringify(pathParams);
  const queryKey = JSON.stringify(queryParams);

  return useMemo(() => {
    const address = fillPath(API_URL + baseUrl, JSON.parse(pathKey));
    if (!fxToken || !isBackendAddress(address)) return null;
    const query = Object.entries<string | number | boolean>({ ...JSON.parse(queryKey), token: fxToken });
    return `${address}?${query.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&')}`;
  }, [fxToken, baseUrl, pathKey, queryKey]);
}
