import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useParams } from '@/core/hooks';
import type { MainStackParams } from '@/core/navigation/params';
import { useTranslation } from '@/i18n';
import { Box, Screen, Tabs } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { DateSortedSectionList } from './DateSortedSectionList';
import { VoiceMessagesList } from './VoiceMessagesList';

const TABS = [
  { id: 1, title: 'notificationsTitle', List: DateSortedSectionList },
  { id: 2, title: 'voiceMessagesTitle', List: VoiceMessagesList },
] as const;

export function NotificationsListScreen() {
  const { t } = useTranslation('common');
  const { setParams } = useNavigation<NativeStackNavigationProp<MainStackParams, 'NotificationsList'>>();
  const { openVoiceMessages = false } = useParams('NotificationsList');
  const [activeTab, setActiveTab] = useState(openVoiceMessages ? 1 : 0);
  const { width } = useWindowDimensions();
  const { List } = TABS[activeTab] ?? TABS[0];

  useEffect(() => {
    if (!openVoiceMessages) return;
    setActiveTab(1);
    // Cleared, so that a later link can select this tab again while the screen is mounted.
    setParams({ openVoiceMessages: undefined });
  }, [openVoiceMessages, setParams]);

  return (
    <Screen title={t('notificationsTitle')} edgeToEdge>
      <Box paddingTop="s8">
        <Tabs
          tabs={TABS.map(({ id, title }) => ({ id, title: t(title) }))}
          activeTab={activeTab}
          onChangeTab={setActiveTab}
          minTabWidth={width / 2 - 46}
          tabListStyle={{ flexGrow: 1, justifyContent: 'center', paddingHorizontal: RV(16) }}
        />
      </Box>
      <List />
    </Screen>
  );
}
