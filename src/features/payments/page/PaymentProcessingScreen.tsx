import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { env } from '@/core/env';
import { moneyHasMoved, useAppStateChange, useParams } from '@/core/hooks';
import type { PaymentRedirect } from '@/core/navigation/params';
import { MainStackScreens } from '@/core/navigation/routes';
import { useUserInfo } from '@/core/stores/userInfo';
import { isWebAddress } from '@/core/utils';
import { links } from '@/platform/links';
import { type WebViewHandle, webView } from '@/platform/web-view';
import { Box, LoadingOverlay, Screen } from '@/ui/kit';
import { canBeOpened, isForAnotherApp, isOn, isReturn, staysInPage } from './addresses';
import { buildGoToScript, FILE_INTERCEPTION_SCRIPT, pageOf, SAME_WINDOW_FORMS_SCRIPT } from './pageContent';
import { usePageFiles } from './usePageFiles';

/** Some banks' pages never say that they have loaded. */
const SLOW_PAGE_TIME = 5000;

const handOver = (address: string) => links.open(address).catch(() => {});

export function PaymentProcessingScreen() {
  const redirect = useParams('PaymentProcessingScreen');
  const { goBack } = useNavigation();
  const { url } = redirect;
  const isPage = canBeOpened(redirect) && !isForAnotherApp(url);

  useEffect(() => {
    if (isPage) return;
    if (isForAnotherApp(url)) handOver(url);
    goBack();
  }, [isPage, url, goBack]);

  // However the page is left, the person may have paid on it.
  useEffect(() => () => void moneyHasMoved(), []);

  return (
    <Screen title="Payment" edgeToEdge>
      {isPage && <ProviderPage redirect={redirect} />}
    </Screen>
  );
}

function ProviderPage({ redirect }: { redirect: PaymentRedirect }) {
  const navigation = useNavigation();
  const domain = useUserInfo.use.user()?.domain;
  const page = useMemo(() => pageOf(redirect), [redirect]);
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

  /** The page goes on reporting while the screen slides away. */
  const hasLeft = useRef(false);
  const leave = (way: () => void) => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    way();
  };
  const toHistory = () =>
    navigation.reset({
      index: 1,
      routes: [
        { name: MainStackScreens.MainBottomTabs },
        { name: MainStackScreens.PaymentHistory, params: {} },
      ],
    });

  function shouldLoad(address: string) {
    lastRequested.current = address;
    if (staysInPage(address)) return options.onShouldStartLoadWithRequest?.({ url: address }) ?? true;
    if (isForAnotherApp(address)) handOver(address);
    else files.take(address);
    hideLoader();
    return false;
  }

  function onAddress(address: string, isStillLoading: boolean) {
    if (isStillLoading) setIsLoading(true);
    if (isOn(address, ...env.PAYMENT_SLOW_HOSTS)) {
      clearTimeout(slowTimer.current);
      slowTimer.current = setTimeout(hideLoader, SLOW_PAGE_TIME);
      return;
    }
    if (!isStillLoading && isOn(address, ...env.PAYMENT_READY_HOSTS)) hideLoader();
    if (isReturn(address, domain)) leave(toHistory);
  }

  function onError(address?: string) {
    hideLoader();
    leave(address && isReturn(address, domain) ? toHistory : navigation.goBack);
  }

  function onDownload(address: string) {
    if (!files.take(address) && /^https:\/\//i.test(address)) handOver(address);
    hideLoader();
    if (!address.startsWith('data:')) options.onFileDownload?.({ downloadUrl: address });
  }

  function onMessage(data: string) {
    if (!files.onMessage(data)) options.onMessage?.({ data });
  }

  const interception = redirect.allowFileDownloadInterception ? FILE_INTERCEPTION_SCRIPT : '';
  const afterOurs = (script?: string) =>
    [SAME_WINDOW_FORMS_SCRIPT, interception, script].filter(Boolean).join('\n');

  return (
    <Box flex={1}>
      <webView.View
        ref={view}
        page={page}
        scriptBeforeContent={afterOurs(options.injectedJavaScriptBeforeContentLoaded)}
        script={afterOurs(options.injectedJavaScript)}
        cacheEnabled={options.cacheEnabled ?? true}
        sharedCookiesEnabled={options.sharedCookiesEnabled}
        scriptsOpenWindows={options.javaScriptCanOpenWindowsAutomatically ?? true}
        shouldLoad={shouldLoad}
        // A window of its own would be beyond these rules, so what it should show is shown here.
        onOpenWindow={(address) =>
          shouldLoad(address) && isWebAddress(address) && view.current?.run(buildGoToScript(address))
        }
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
