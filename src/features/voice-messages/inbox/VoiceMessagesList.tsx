import { keepPreviousData } from '@tanstack/react-query';
import { memo, useMemo, useRef, useState } from 'react';
import { api, type VoiceInboxItem } from '@/api';
import { useAction, useDebounceValue } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { DATE_VALUES } from '@/ui/constants';
import {
  type BottomSheetRef,
  Box,
  ButtonIcon,
  EmptyState,
  Icon,
  Pill,
  SearchInput,
  SelectBottomSheet,
} from '@/ui/kit';
import { MessageAudio } from '../audio/AudioCards';
import { useGetAudioFromMFileRef } from '../audio/useGetAudioFromMFileRef';
import { type MetaData, readMetaData } from '../audio/waveform';
import { InboxList, type InboxRows, useInbox } from './InboxList';
import { InboxRow } from './InboxRow';
import { type InboxSource, PAGE_SIZE } from './inbox';

const TYPING_MS = 500;
const PERIODS = Object.values(DATE_VALUES);
const DELETION = { of: 'voice', request: (id: number) => api.user.voice.inbox.delete_(id) };

type Period = (typeof PERIODS)[number];

const timeOf = ({ sentAt }: VoiceInboxItem) => sentAt;

const receivedIn = (period: Period, search: string): InboxSource<VoiceInboxItem> => ({
  name: 'VoiceMessagesList',
  readPage: (skip) =>
    api.user.voice.inbox.getRange({
      skip,
      take: PAGE_SIZE,
      search,
      receivedAtFrom: period.from.toISOString(),
      receivedAtTo: period.to.toISOString(),
    }),
});

/** The voice messages that the user has received from partners. */
export function VoiceMessagesList() {
  const { t } = useTranslation('voiceMessages');
  const [typed, setTyped] = useState('');
  const search = useDebounceValue(typed, TYPING_MS);
  const [period, setPeriod] = useState<Period>(DATE_VALUES.all_period);
  const list = useInbox(useMemo(() => receivedIn(period, search), [period, search]));

  const inboxIds = list.items?.map(({ id }) => id) ?? [];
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
        <SelectVoiceDateRange value={period} onChange={setPeriod} />
      </Box>
      <InboxList
        list={list}
        timeOf={timeOf}
        renderRow={(item) => (
          <VoiceNotificationItem item={item} metaData={metaData.get(item.id)} rows={list.rows} />
        )}
        empty={<EmptyVoiceMessageInbox />}
      />
    </>
  );
}

function EmptyVoiceMessageInbox() {
  const { t } = useTranslation('voiceMessages');
  return <EmptyState picture={<Icon name="EmptyVoiceMessagesList" />} text={t('noVoiceMessages')} />;
}

function SelectVoiceDateRange({ value, onChange }: { value: Period; onChange: (period: Period) => void }) {
  const { t } = useTranslation('common');
  const sheet = useRef<BottomSheetRef>(null);
  return (
    <>
      <ButtonIcon
        iconName="InboxFilter"
        iconColor="mainForeground"
        hitSlop={12}
        accessibilityLabel={`${t('voiceMessages:filterByDate')}, ${t(value.label)}`}
        onPress={() => sheet.current?.present()}
      />
      <SelectBottomSheet
        ref={sheet}
        label={t('voiceMessages:filterByDate')}
        data={PERIODS}
        value={value}
        getOptionLabel={({ label }) => t(label)}
        getOptionValue={({ label }) => label}
        onChange={onChange}
      />
    </>
  );
}

interface VoiceNotificationItemProps {
  item: VoiceInboxItem;
  metaData?: MetaData;
  rows: InboxRows<VoiceInboxItem>;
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
    outdates: [api.user.mail.getRangeUrl],
    onSuccess: () => rows.update(id, { read: true }),
  });

  return (
    <InboxRow
      id={id}
      title={title}
      isUnread={!read}
      isExpanded={isExpanded}
      rows={rows}
      deletion={DELETION}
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
