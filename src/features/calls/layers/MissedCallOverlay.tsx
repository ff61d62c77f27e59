import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { formatDate } from '@/core/utils';
import { useTranslation } from '@/i18n';
import type { CallClient } from '@/platform/calls';
import { Box, Button, Disc, Icon, Text } from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { useStartCall } from '../service/useStartCall';
import { useUserWithToken } from '../service/useStreamClient';
import { Layer } from './Layer';

interface MissedCall {
  callerName: string;
  callerStreamId: string;
  calledAt: string;
}

/** Shows the last missed call and offers to call back. The missed call is kept while the client is being replaced. */
export function MissedCallOverlay({ client }: { client: CallClient | null }) {
  const ownId = useUserWithToken()?.id;
  const [missed, setMissed] = useState<MissedCall>();

  useEffect(() => client?.on('call.ring', () => setMissed(undefined)), [client]);
  useEffect(
    () =>
      client?.on('call.missed', ({ caller: { id, name }, at }) => {
        if (id === ownId) return;
        setMissed({ callerName: name || id, callerStreamId: id, calledAt: formatDate(at, 'HH:mm') });
      }),
    [client, ownId],
  );

  return client && missed ? (
    <Notice client={client} missed={missed} close={() => setMissed(undefined)} />
  ) : null;
}

function Notice({ client, missed, close }: { client: CallClient; missed: MissedCall; close: () => void }) {
  const { t } = useTranslation('common');
  const isInCall = useStore(client.state, ({ calls }) => calls.length > 0);
  const callBack = useStartCall(client, { name: 'MissedCallOverlay.handleCallBack', onStarted: close });

  if (isInCall) return null;
  return (
    <Layer background="mainBackground" onBack={close}>
      <Box flex={1} alignItems="center" justifyContent="center" gap="s8" paddingHorizontal="s24">
        <Disc size={80} backgroundColor="fireSoft" marginBottom="s16">
          <Icon name="ArrowToLineBottom" width={32} height={32} color={COLORS.mainRed} />
        </Disc>
        <Text color="textSubtitle">{t('calls.missedCall')}</Text>
        <Text role="heading" variant="primary24-600" textAlign="center" numberOfLines={3}>
          {missed.callerName}
        </Text>
        <Text variant="secondary14-400" color="textSubtitle">
          {`${t('calls.called')} at ${missed.calledAt}`}
        </Text>
      </Box>
      <Box flexDirection="row" gap="s12" padding="s16">
        <Button flex={1} variant="greyButton" size="ml" onPress={close}>
          {t('alerts.cancel')}
        </Button>
        <Button
          flex={1}
          variant="primary"
          size="ml"
          disabled={callBack.isBusy}
          onPress={() => callBack.run(missed.callerStreamId)}
        >
          {t('calls.callBack')}
        </Button>
      </Box>
    </Layer>
  );
}
