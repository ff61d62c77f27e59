import { useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { env } from '@/core/env';
import { openOutside } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, Card, Icon, Tabs, Text } from '@/ui/kit';
import { RV, UNITS } from '@/ui/theme';
import { AnalysisPicture } from './AnalysisPicture';
import { SignalPlugin } from './SignalPlugin';
import { signalPlatforms } from './signalPlatforms';

const MT5 = 1;

/** The broker's Telegram channel with signals, and the vendor's plug-ins for the desktop terminals. */
export function TelegramMT4Screen() {
  const { t } = useTranslation('analysis');
  const [activeTab, setActiveTab] = useState(MT5);
  const platform = signalPlatforms[activeTab];
  const { width } = useWindowDimensions();

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ padding: UNITS.s16, paddingBottom: UNITS.s60, gap: UNITS.s20 }}
    >
      <Card variant="overview" gap="s16" alignItems="flex-start">
        <Box flexDirection="row" gap="s12" alignSelf="stretch">
          <AnalysisPicture icon="Analysis" width={RV(140)} height={RV(100)} />
          <AnalysisPicture icon="NotificationsBell" width={RV(140)} height={RV(100)} />
        </Box>
        <Box flexDirection="row" alignItems="center" gap="s12">
          <Icon name="Telegram" />
          <Text variant="primary20-600" color="mainForeground">
            {t('analysisTabs.telegramMT4.tgChannel')}
          </Text>
        </Box>
        <Text variant="secondary16-400" color="grayTitles">
          {t('analysisTabs.telegramMT4.tgChannelDescription')}
        </Text>
        <Button
          variant="primary"
          size="sm"
          textProps={{ paddingHorizontal: 's10' }}
          disabled={!env.SIGNALS_CHANNEL_URL}
          onPress={() => openOutside(env.SIGNALS_CHANNEL_URL)}
        >
          {t('analysisTabs.telegramMT4.joinTgChannel')}
        </Button>
      </Card>

      <Tabs
        tabs={signalPlatforms.map(({ title }) => ({ id: title, title: t(title) }))}
        activeTab={activeTab}
        onChangeTab={setActiveTab}
        tabStyle={{ minWidth: width / 2 - RV(32) }}
      />
      {platform ? <SignalPlugin platform={platform} /> : null}
    </ScrollView>
  );
}
