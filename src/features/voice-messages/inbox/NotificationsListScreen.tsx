import { useState } from 'react';
import { useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, Screen, Tabs } from '@/ui/kit';
import { LAYOUT, RV } from '@/ui/theme';
import { DateSortedSectionList } from './DateSortedSectionList';
import { VoiceMessagesList } from './VoiceMessagesList';

const TABS = [
  { id: 1, title: 'notificationsTitle', List: DateSortedSectionList },
  { id: 2, title: 'voiceMessagesTitle', List: VoiceMessagesList },
] as const;

export function NotificationsListScreen() {
  const { t } = useTranslation('common');
  const [activeTab, setActiveTab] = useState(
    useParams('NotificationsList')?.openVoiceMessages === true ? 1 : 0,
  );
  const { List } = TABS[activeTab] ?? TABS[0];

  return (
    <Screen title={t('notificationsTitle')} edgeToEdge>
      <Box paddingTop="s8">
        <Tabs
          tabs={TABS.map(({ id, title }) => ({ id, title: t(title) }))}
          activeTab={activeTab}
          onChangeTab={setActiveTab}
          minTabWidth={LAYOUT.window.width / 2 - 46}
          tabListStyle={{ flexGrow: 1, justifyContent: 'center', paddingHorizontal: RV(16) }}
        />
      </Box>
      <List />
    </Screen>
  );
}
