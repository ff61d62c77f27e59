import { keepPreviousData } from '@tanstack/react-query';
import { memo, useMemo, useState } from 'react';
import { api, type VoiceInboxItem } from '@/api';
import { useAction, useDebounceValue } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, ButtonIcon, EmptyState, Icon, Pill, SearchInput } from '@/ui/kit';
import { DateFilter, type PeriodName, usePeriodDates } from '@/ui/sheets';
import { MessageAudio } from '../audio/AudioCards';
import { useGetAudioFromMFileRef } from '../audio/useGetAudioFromMFileRef';
import { type MetaData, readMetaData } from '../audio/waveform';
import { InboxList, type InboxRows } from './InboxList';
import { InboxRow } from './InboxRow';
import { changeMessage, inboxOptions } from './messages';

const SEARCH_DEBOUNCE_MS = 500;
const VOICE_MESSAGES = api.user.voice.inbox.getRangeUrl;

const timeOf = ({ sentAt }: VoiceInboxItem) => sentAt;

/** The voice messages that the user has received from partners. */
export function VoiceMessagesList() {
  const { t } = useTranslation('voiceMessages');
  const [typed, setTyped] = useState('');
  const search = useDebounceValue(typed, SEARCH_DEBOUNCE_MS).trim();
  const [period, setPeriod] = useState<PeriodName>('all_period');
  const { from, to } = usePeriodDates(period);
  const query = api.user.voice.inbox.useGetRangeInfiniteQuery(
    { search, receivedAtFrom: from, receivedAtTo: to },
    {
      query: {
        ...inboxOptions(search, from, to),
        placeholderData: keepPreviousData,
      },
      paginationInBody: true,
    },
  );

  const inboxIds = query.data?.pages.flatMap(({ items }) => items.map(({ id }) => id)) ?? [];
  const { data: entries } = api.user.voice.inbox.useGetMetaDataQuery(
    { inboxIds },
    { query: { queryKey: [inboxIds], enabled: inboxIds.length > 0, placeholderData: keepPreviousData } },
  );
  const metaData = useMemo(
    () => readMetaData(entries, ({ inboxId }) => inboxId, 'VoiceMessagesList.getMetaData'),
    [entries],
  );

  return (
    <>
      <Box flexDirection="row" alignItems="center" gap="s16" paddingHorizontal="s16" paddingTop="s16">
        <SearchInput flex={1} value={typed} placeholder={t('searchPlaceholder')} onSearch={setTyped} />
        <DateFilter
          value={period}
          onChange={setPeriod}
          headerStr={t('filterByDate')}
          CustomFilterButton={PeriodButton}
        />
      </Box>
      <InboxList
        query={query}
        timeOf={timeOf}
        renderRow={(item, rows) => (
          <VoiceNotificationItem item={item} metaData={metaData.get(item.id)} rows={rows} />
        )}
        empty={<EmptyVoiceMessageInbox />}
      />
    </>
  );
}

function EmptyVoiceMessageInbox() {
  const { t } = useTranslation('voiceMessages');
  return <EmptyState gap="s8" picture={<Icon name="EmptyVoiceMessagesList" />} text={t('noVoiceMessages')} />;
}

function PeriodButton({ label, onPress }: { label: string; onPress: () => void }) {
  const { t } = useTranslation('voiceMessages');
  return (
    <ButtonIcon
      iconName="InboxFilter"
      iconColor="mainForeground"
      hitSlop={12}
      accessibilityLabel={`${t('filterByDate')}, ${label}`}
      onPress={onPress}
    />
  );
}

interface VoiceNotificationItemProps {
  item: VoiceInboxItem;
  metaData?: MetaData;
  rows: InboxRows;
}

const VoiceNotificationItem = memo(function VoiceNotificationItem({
  item,
  metaData,
  rows,
}: VoiceNotificationItemProps) {
  const { id, title, read } = item;
  const [isExpanded, setExpanded] = useState(false);
  const cached = useGetAudioFromMFileRef('inbox', id);

  const markAsRead = useAction({
    name: 'NotificationItem',
    perComponent: true,
    perform: () => api.user.voice.inbox.markAsRead(id),
    invalidates: [VOICE_MESSAGES, api.user.mail.getRangeUrl],
    onSuccess: () => changeMessage(VOICE_MESSAGES, id, { read: true }),
  });

  return (
    <InboxRow
      id={id}
      title={title}
      isUnread={!read}
      isExpanded={isExpanded}
      rows={rows}
      listUrl={VOICE_MESSAGES}
      onDelete={api.user.voice.inbox.delete_}
      chip={<VoiceMessagesReadChip isRead={read} />}
      onPress={() => setExpanded(cached.loading || !isExpanded)}
    >
      <MessageAudio cached={cached} metaData={metaData} onPlay={read ? undefined : markAsRead.run} />
    </InboxRow>
  );
});

function VoiceMessagesReadChip({ isRead }: { isRead: boolean }) {
  const { t } = useTranslation('voiceMessages');
  return (
    <Pill
      alignSelf="flex-start"
      backgroundColor={isRead ? 'greenTag' : 'lightOrange'}
      text={t(isRead ? 'read' : 'unread')}
    />
  );
}
