import { useRef, useState } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';
import { useLocalizable, useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { screenReader } from '@/platform/screen-reader';
import {
  type BottomSheetRef,
  Box,
  InputLock,
  InputSelect,
  LanguagesListModal,
  QueryView,
  Screen,
  Separator,
  Tabs,
  Text,
  useLanguagesList,
} from '@/ui/kit';
import { SwitchOption } from '@/ui/sheets';
import {
  type ChannelFlag,
  type ChannelLanguage,
  useNotificationGroups,
  useNotificationLanguages,
} from './useNotificationSettings';

const tabs = [
  {
    id: 0,
    title: 'notificationsSettings.membersArea',
    tabKey: 'memberAreaDisabled',
    languageSettingsKey: 'memberAreaLanguageId',
  },
  { id: 1, title: 'email.options.email', tabKey: 'emailDisabled', languageSettingsKey: 'emailLanguageId' },
  {
    id: 2,
    title: 'notificationsSettings.appNotifications',
    tabKey: 'pushDisabled',
    languageSettingsKey: 'appLanguageId',
  },
] as const;

const CENTRED = { flexGrow: 1, justifyContent: 'center' } as const;

/**
 * Lets the user choose which notifications they receive through each channel, and in which language. Every change is
 * saved immediately.
 */
export function NotificationsSettingsScreen() {
  const { userId } = useParams('NotificationsSettings');
  const { t } = useTranslation('settings');
  const [activeTab, setActiveTab] = useState(0);
  const { tabKey, languageSettingsKey } = tabs[activeTab] ?? tabs[0];
  const page = useRef<ScrollView>(null);

  const changeTab = (index: number) => {
    setActiveTab(index);
    page.current?.scrollTo({ y: 0, animated: false });
  };

  return (
    <Screen title={t('notifications')}>
      <Box marginTop="s26" marginBottom="s30">
        <Tabs
          followsActive
          minTabWidth={0}
          tabListStyle={CENTRED}
          tabs={tabs.map(({ id, title }) => ({ id, title: t(title) }))}
          activeTab={activeTab}
          onChangeTab={changeTab}
        />
      </Box>
      <ScrollView ref={page} showsVerticalScrollIndicator={false}>
        <NotificationsSettingsList userId={userId} tabKey={tabKey} />
        <Separator marginVertical="s20" />
        <NotificationsLanguagesSelection languageSettingsKey={languageSettingsKey} />
      </ScrollView>
    </Screen>
  );
}

function NotificationsSettingsList({ userId, tabKey }: { userId: number; tabKey: ChannelFlag }) {
  const localize = useLocalizable();
  const { groups, toggle } = useNotificationGroups(userId);
  return (
    <QueryView query={groups}>
      {(list) => (
        <Box
          gap="s28"
          opacity={toggle.isBusy ? 0.5 : 1}
          {...screenReader.frame({ 'aria-busy': toggle.isBusy })}
        >
          <InputLock when={toggle.isBusy}>
            {list.map((group) => (
              <SwitchOption
                key={group.notificationGroupId}
                label={localize(group.displayName)}
                textProps={{ variant: 'secondary17-400', color: 'grayTitles' }}
                value={!group[tabKey]}
                onChangeValue={() => toggle.run(group, tabKey)}
              />
            ))}
          </InputLock>
        </Box>
      )}
    </QueryView>
  );
}

function NotificationsLanguagesSelection({ languageSettingsKey }: { languageSettingsKey: ChannelLanguage }) {
  const { t } = useTranslation('settings');
  const { languages, isLoadingLanguages } = useLanguagesList();
  const { record, choose } = useNotificationLanguages();
  const sheet = useRef<BottomSheetRef>(null);

  const chosen = languages.find(({ id }) => id === record.data?.[languageSettingsKey]);
  const isKnown = record.data !== undefined && languages.length > 0;
  return (
    <Box gap="s16" paddingBottom="s24">
      {isLoadingLanguages || record.isLoading ? (
        <ActivityIndicator />
      ) : (
        <>
          <Text variant="secondary17-600">{t('notificationsSettings.notificationLanguage')}</Text>
          <InputSelect
            label={t('language')}
            value={isKnown ? (chosen?.label ?? t('notificationsSettings.default')) : undefined}
            placeholder={t('common:select')}
            disabled={choose.isBusy}
            onPress={() => sheet.current?.present()}
          />
        </>
      )}
      {/*
       * Stays mounted while the languages are loading. If it were remounted after each failure, it would fetch them
       * endlessly.
       */}
      <LanguagesListModal
        ref={sheet}
        handlePressLanguage={({ id }) => {
          sheet.current?.dismiss();
          choose.run(languageSettingsKey, id);
        }}
      />
    </Box>
  );
}
