import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { MainStackParams } from '@/core/navigation/params';
import { useLanguage } from '@/i18n';
import { webView } from '@/platform/web-view';
import { Container, LoadingFailed, LoadingOverlay, NavigationBar } from '@/ui/kit';
import { terminalAddress } from './terminalAddress';

/** The broker's web terminal, connected to one trading account. */
export function TerminalScreen() {
  const { params } = useRoute<RouteProp<MainStackParams, 'TerminalScreen'>>();
  const uri = terminalAddress(params, useLanguage().language);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  return (
    <Container backgroundColor="bgPrimary" paddingHorizontal="0">
      <NavigationBar title="MetaTrader5" backgroundColor="bgPrimary" paddingHorizontal="s16" />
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
    </Container>
  );
}
