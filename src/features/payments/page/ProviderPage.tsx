import { useEffect, useMemo, useRef, useState } from 'react';
import { env } from '@/core/env';
import { useAppStateChange } from '@/core/hooks';
import type { PaymentRedirect } from '@/core/navigation/params';
import { useUserInfo } from '@/core/stores/userInfo';
import { isWebAddress } from '@/core/utils';
import { links } from '@/platform/links';
import { type WebViewHandle, webView } from '@/platform/web-view';
import { Box, LoadingOverlay } from '@/ui/kit';
import { isForAnotherApp, isOn, isReturn, openApp, readLink, staysInPage } from './addresses';
import { pageOf } from './pageContent';
import {
  COPY_SCRIPT,
  FILE_INTERCEPTION_SCRIPT,
  FRAME_FORMS_SCRIPT,
  KEPT_FILES_SCRIPT,
  SAME_WINDOW_FORMS_SCRIPT,
} from './pageScripts';
import { usePageFiles } from './usePageFiles';

/** Some banks' pages never report that they have finished loading. */
const LOADER_TIMEOUT_MS = 5000;

interface ProviderPageProps {
  redirect: PaymentRedirect;
  /** The address that a window shows instead of the checkout. */
  windowAddress?: string;
  onOpenWindow: (address: string) => void;
  /** Called when the provider has sent the user back to one of our sites. */
  onReturn: () => void;
  onBlank?: () => void;
  onFailure: () => void;
}

/** One page in a web view: the checkout, or a window that was opened from it. The same rules apply to both. */
export function ProviderPage({
  redirect,
  windowAddress,
  onOpenWindow,
  onReturn,
  onBlank,
  onFailure,
}: ProviderPageProps) {
  const domain = useUserInfo.use.user()?.domain;
  const page = useMemo(
    () => (windowAddress ? { uri: windowAddress } : pageOf(redirect)),
    [redirect, windowAddress],
  );
  const options = redirect.webviewOptions ?? {};
  const view = useRef<WebViewHandle>(null);
  const lastRequested = useRef('');

  const [isLoading, setIsLoading] = useState(true);
  const hideLoader = () => setIsLoading(false);
  const slowTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(slowTimer.current), []);
  useAppStateChange({
    onAppBecomeInactive: () => {
      const address = lastRequested.current;
      if (isForAnotherApp(address) || isOn(address, env.INSTANT_PAYMENT_URL)) hideLoader();
    },
  });

  const files = usePageFiles((script) => view.current?.run(script), hideLoader);

  function shouldLoad(address: string) {
    lastRequested.current = address;
    if (staysInPage(address)) return options.onShouldStartLoadWithRequest?.({ url: address }) ?? true;
    const { link } = readLink(address);
    if (isForAnotherApp(address)) openApp(address, openWindow);
    else if (link !== address) openWindow(link);
    else files.take(address);
    hideLoader();
    return false;
  }

  function openWindow(address: string) {
    if (shouldLoad(address) && isWebAddress(address)) onOpenWindow(address);
  }

  function onAddress(address: string, isStillLoading: boolean) {
    if (isStillLoading) setIsLoading(true);
    if (isOn(address, ...env.PAYMENT_SLOW_HOSTS)) {
      clearTimeout(slowTimer.current);
      slowTimer.current = setTimeout(hideLoader, LOADER_TIMEOUT_MS);
      return;
    }
    if (!isStillLoading && isOn(address, ...env.PAYMENT_READY_HOSTS)) hideLoader();
    if (isReturn(address, domain)) onReturn();
  }

  function onError(address?: string) {
    hideLoader();
    if (address && isReturn(address, domain)) onReturn();
    else onFailure();
  }

  function onDownload(address: string) {
    if (!files.take(address) && /^https:\/\//i.test(address)) links.open(address).catch(() => {});
    hideLoader();
    if (!address.startsWith('data:')) options.onFileDownload?.({ downloadUrl: address });
  }

  function onMessage(data: string) {
    if (!files.onMessage(data)) options.onMessage?.({ data });
  }

  const interception = redirect.allowFileDownloadInterception ? FILE_INTERCEPTION_SCRIPT : '';
  const afterOurs = (script?: string) =>
    [SAME_WINDOW_FORMS_SCRIPT, COPY_SCRIPT, KEPT_FILES_SCRIPT, interception, script]
      .filter(Boolean)
      .join('\n');

  return (
    <Box flex={1}>
      <webView.View
        ref={view}
        page={page}
        scriptBeforeContent={afterOurs(options.injectedJavaScriptBeforeContentLoaded)}
        script={afterOurs(options.injectedJavaScript)}
        cacheEnabled={options.cacheEnabled ?? true}
        sharedCookiesEnabled={options.sharedCookiesEnabled}
        scriptInFrames={`${FRAME_FORMS_SCRIPT}\n${COPY_SCRIPT}`}
        scriptsOpenWindows={options.javaScriptCanOpenWindowsAutomatically ?? true}
        shouldLoad={shouldLoad}
        onOpenWindow={openWindow}
        onBlank={onBlank}
        onLoadStart={() => setIsLoading(true)}
        onAddress={onAddress}
        onMessage={onMessage}
        onDownload={onDownload}
        onLoad={hideLoader}
        onIdle={hideLoader}
        onError={onError}
      />
      <LoadingOverlay isVisible={isLoading} />
    </Box>
  );
}
