import { env } from '@/core/env';
import { isBackendAddress } from '@/core/http/apiUrl';
import { browser } from '@/platform/browser';

const isPdf = (url: string) => /\.pdf(\?|$)/i.test(url);

/**
 * Only the app's own web views may get the session token, so the browser and the document viewer open the address
 * without it.
 */
const withoutToken = (url: string) =>
  isBackendAddress(url) ? url.replace(/([?&])token=[^&#]*&?/, '$1').replace(/[?&](?=#|$)/, '') : url;

/** PDF documents open in the online viewer, if one is configured. */
export async function openInAppBrowser(url: string): Promise<void> {
  if (!(await browser.isAvailable())) return;
  const address = withoutToken(url);
  const viewer = env.DOCUMENT_VIEWER_URL;
  const throughViewer = `${viewer}${viewer.includes('?') ? '&' : '?'}url=${encodeURIComponent(address)}`;
  await browser.open(viewer && isPdf(address) ? throughViewer : address);
}
