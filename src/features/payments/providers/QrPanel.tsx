import { type ReactNode, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { PspDepositAnswer } from '@/api';
import { isWebAddress } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Card, LoadingFailed, Picture, QrCode } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { Note } from '../components/parts';
import type { Declaration } from './createPaymentSystem';

const SIDE = RV(200);

/** A QR code in one of three forms: the `text` to draw, a PNG picture in `base64`, or the `address` of a picture. */
interface Code {
  text?: string;
  base64?: string;
  address?: string;
}

function pictureOf({ base64, address }: Code) {
  if (base64) return `data:image/png;base64,${base64}`;
  return address && isWebAddress(address) ? address : undefined;
}

interface QrPanelProps extends Code {
  /** Rendered between the advice and the code. `children` follow the code. */
  above?: ReactNode;
  children?: ReactNode;
}

/** Shows the QR code that the user scans to pay a deposit. */
export function QrPanel({ above, children, ...code }: QrPanelProps) {
  const { t } = useTranslation('paymentSystems');
  const uri = pictureOf(code);
  return (
    <Box gap="s20">
      <Card variant="overview">
        <Note color="mainForeground">{t('deposit_qr_code_info')}</Note>
      </Card>
      {above}
      {code.text ? (
        <Box alignSelf="center">
          <QrCode value={code.text} size={SIDE} />
        </Box>
      ) : (
        uri && <QrPicture key={uri} uri={uri} />
      )}
      {children}
    </Box>
  );
}

/** Declares a deposit that is paid with the QR code from the response. */
export const paidByCode = (codeIn: (response: PspDepositAnswer) => Code): Declaration => ({
  paidBy(response) {
    const code = codeIn(response);
    return code.text || pictureOf(code);
  },
  // biome-ignore lint/correctness/noComponentHookFactories: the component is created once, when the provider is declared.
  Result: ({ response }) => <QrPanel {...codeIn(response)} />,
});

/** The background is white in both themes, because scanners need a light margin. */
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
        label={t('common:qrCode.label')}
        onLoad={() => setState('shown')}
        onError={() => setState('failed')}
      />
      {state === 'loading' && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </Box>
  );
}
