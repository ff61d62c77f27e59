import { useEffect, useMemo, useState } from 'react';
import { env } from '@/core/env';
import { useTranslation } from '@/i18n';
import { webView } from '@/platform/web-view';
import { LoadingFailed, LoadingOverlay, Screen } from '@/ui/kit';

const CHAT_PATH = '/customer/action/open_chat';
const BAR_IS_GONE = 'elementFound';
/** If the service changes its page, the bar may never be found. The chat must then be shown anyway. */
const SEARCH_TIMEOUT_MS = 10_000;

/** The chat page has a header bar of its own, which would appear below the app's. */
const REMOVE_AGENT_BAR = `(function () {
  function check() {
    var bar = document.getElementById('agent-bar');
    if (!bar) return void setTimeout(check, 100);
    bar.remove();
    window.ReactNativeWebView.postMessage('${BAR_IS_GONE}');
  }
  if (document.readyState === 'complete') check();
  else window.addEventListener('load', check, { capture: true, once: true });
})();
true;`;

function chatPage() {
  const service = env.LIVE_CHAT_URL.replace(CHAT_PATH, '');
  return { uri: `${service}${CHAT_PATH}?license_id=${encodeURIComponent(env.LIVE_CHAT_ACCOUNT)}` };
}

/** The chat page of the external live-chat service. */
export function SupportScreen() {
  const { t } = useTranslation('settings');
  const page = useMemo(chatPage, []);
  const firstStage = env.LIVE_CHAT_URL ? 'loading' : 'failed';
  const [stage, setStage] = useState<'loading' | 'loaded' | 'shown' | 'failed'>(firstStage);
  const fail = () => setStage('failed');

  useEffect(() => {
    if (stage !== 'loaded') return;
    const timer = setTimeout(() => setStage('shown'), SEARCH_TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [stage]);

  return (
    <Screen title={t('supportChat.title')} edgeToEdge>
      {stage === 'failed' ? (
        <LoadingFailed onRetry={() => setStage(firstStage)} />
      ) : (
        <webView.View
          page={page}
          scriptBeforeContent={REMOVE_AGENT_BAR}
          onMessage={(data) => data === BAR_IS_GONE && setStage('shown')}
          onLoad={() => setStage((now) => (now === 'loading' ? 'loaded' : now))}
          onError={fail}
          onHttpError={fail}
        />
      )}
      <LoadingOverlay isVisible={stage === 'loading' || stage === 'loaded'} />
    </Screen>
  );
}
