import { useEffect, useState } from 'react';
import { env } from '@/core/env';
import { useTranslation } from '@/i18n';
import type { CallClient } from '@/platform/calls';
import { Box, Screen, Spinner, Tab, Text } from '@/ui/kit';
import { useStreamClientContext } from '../layers/StreamVideoProvider';
import { initCalls } from '../service/initCalls';
import { CallHistoryTab } from './CallHistoryTab';
import { SearchTab } from './SearchTab';
import { useMicrophonePermission } from './useOfferCall';

const TABS = [
  { title: 'calls.search', Body: SearchTab },
  { title: 'calls.callHistory', Body: CallHistoryTab },
] as const;

export function CallsScreen() {
  const { t } = useTranslation('common');
  const client = useStreamClientContext();
  useEffect(() => {
    if (!client) initCalls();
  }, [client]);

  return (
    <Screen title={t('calls.title')}>
      {client ? (
        <CallsScreenContent client={client} />
      ) : (
        <Box flex={1} alignItems="center" justifyContent="center" paddingBottom="s48">
          {env.CALL_SERVICE_KEY ? <Spinner /> : null}
          <Text color="textSubtitle">
            {t(env.CALL_SERVICE_KEY ? 'calls.connecting' : 'calls.unableToCall')}
          </Text>
        </Box>
      )}
    </Screen>
  );
}

function CallsScreenContent({ client }: { client: CallClient }) {
  const { t } = useTranslation('common');
  const [active, setActive] = useState<(typeof TABS)[number]>(TABS[0]);
  useMicrophonePermission();

  return (
    <>
      <Box role="tablist" flexDirection="row" marginTop="s8" marginBottom="s16">
        {TABS.map((tab) => (
          <Tab
            key={tab.title}
            title={t(tab.title)}
            isActive={tab === active}
            onPress={() => setActive(tab)}
          />
        ))}
      </Box>
      <active.Body client={client} />
    </>
  );
}
