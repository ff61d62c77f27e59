import { API_URL, isBackendAddress } from '@/core/http/apiUrl';
import { useAuth } from '@/core/stores/auth';

type Values = Record<string, string | number | boolean>;

interface LinkRequest {
  /** The path of an operation, often followed by an id or another segment. */
  baseUrl: string;
  /** Values that replace "{name}" or the segment "/name" in the path. */
  pathParams?: Values;
  queryParams?: Values;
}

function fillPath(address: string, params: Values): string {
  return Object.entries(params).reduce((path, [name, value]) => {
    const encoded = encodeURIComponent(value);
    const filled = path.replace(`{${name}}`, () => encoded);
    if (filled.includes(`/${name}/`)) return filled.replace(`/${name}/`, () => `/${encoded}/`);
    return filled.endsWith(`/${name}`) ? filled.replace(`/${name}`, () => `/${encoded}`) : filled;
  }, address);
}

/**
 * Returns the URL of a picture or file of the backend, or `null` while nobody is signed in. The URL contains the
 * session token, so that a view can load it without headers. Only the app's own views and downloads may use it, never
 * another app.
 */
export function useCreateLinkWithToken({
  baseUrl,
  pathParams = {},
  queryParams = {},
}: LinkRequest): string | null {
  const fxToken = useAuth.use.fxToken();
  const address = fillPath(API_URL + baseUrl, pathParams);
  if (!fxToken || !isBackendAddress(address)) return null;
  const query = Object.entries({ ...queryParams, token: fxToken });
  return `${address}?${query.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&')}`;
}
