import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { isWebAddress } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Card, LoadingFailed, Picture, QrCode } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { Note } from '../components/parts';

const SIDE = RV(200);

interface QrPanelProps {
  /** The code, in one of three forms: the text to draw, a PNG picture in base64, a picture's address. */
  text?: string;
  base64?: string;
  address?: string;
  /** Details between the advice and the code, and under the code. */
  above?: ReactNode;
  children?: ReactNode;
}

/** A deposit that is paid by scanning. */
export function QrPanel({ text, base64, address, above, children }: QrPanelProps) {
  const { t } = useTranslation('paymentSystems');
  const uri = base64
    ? `data:image/png;base64,${base64}`
    : address && isWebAddress(address)
      ? address
      : undefined;
  return (
    <Box gap="s20">
      <Card variant="overview">
        <Note color="mainForeground">{t('deposit_qr_code_info')}</Note>
      </Card>
      {above}
      {text ? (
        <Box alignSelf="center">
          <QrCode value={text} size={SIDE} label={t('qr_code')} />
        </Box>
      ) : (
        uri && <QrPicture key={uri} uri={uri} />
      )}
      {children}
    </Box>
  );
}

/** On white in both themes: a scanner needs the light edge. */
export function QrPicture({ uri }: { uri: string }) {
  const { t } = useTranslation('paymentSystems');
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (state === 'failed') return <LoadingFailed onRetry={() => setState('loading')} />;
  return (
    <Box alignSelf="center" padding="s8" backgroundColor="staticWhite">
      <Picture
        source={{ uri }}
        width={SIDE}
        height={SIDE}
        label={t('qr_code')}
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
      />
      {state === 'loading' && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </Box>
  );
}
