import { useState } from 'react';
import { useParams } from '@/core/hooks';
import { useLanguage } from '@/i18n';
import { webView } from '@/platform/web-view';
import { LoadingFailed, LoadingOverlay, Screen } from '@/ui/kit';
import { terminalAddress } from './terminalAddress';

/** The broker's web terminal, connected to one trading account. */
export function TerminalScreen() {
  const params = useParams('Terminal');
  const uri = terminalAddress(params, useLanguage().language);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  return (
    <Screen title="MetaTrader5" backgroundColor="bgPrimary" edgeToEdge>
      {uri && state !== 'failed' ? (
        <webView.View
          page={{ uri }}
          onLoadStart={() => setState('loading')}
          onLoad={() => setState('shown')}
          onError={() => setState('failed')}
        />
      ) : (
        <LoadingFailed onRetry={() => setState('loading')} />
      )}
      <LoadingOverlay isVisible={!!uri && state === 'loading'} />
    </Screen>
  );
}
