import { memo, useMemo, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { api, type MailMessage } from '@/api';
import { useAction } from '@/core/hooks';
import { openInAppBrowser, reportFailure, warn } from '@/core/utils';
import { links } from '@/platform/links';
import { COLORS, LoadingFailed, Text } from '@/ui/kit';
import { InboxList, type InboxRows, useInbox } from './InboxList';
import { InboxRow } from './InboxRow';
import { type InboxSource, PAGE_SIZE } from './inbox';
import { parseBracketLinks } from './parseBracketLinks';

const MAILS: InboxSource<MailMessage> = {
  name: 'DateSortedSectionList',
  readPage: (skip) => api.user.mail.getRange(skip, PAGE_SIZE, { search: '' }),
  onRefreshFailure: (failure) => reportFailure('DateSortedSectionList - handleRefresh', failure),
};

/** The notifications button counts the unread messages with this operation. */
const UNREAD_COUNT = [api.user.mail.getRangeUrl];
const DELETION = { of: 'mail', request: (id: number) => api.user.mail.delete_(id), outdates: UNREAD_COUNT };

const timeOf = ({ createdAt }: MailMessage) => createdAt;

/** The list of mails in the inbox. */
export function DateSortedSectionList() {
  const list = useInbox(MAILS);
  return (
    <InboxList
      list={list}
      timeOf={timeOf}
      renderRow={(item) => <NotificationItem item={item} rows={list.rows} />}
    />
  );
}

const NotificationItem = memo(function NotificationItem({
  item,
  rows,
}: {
  item: MailMessage;
  rows: InboxRows<MailMessage>;
}) {
  const { id, subject, userStatus } = item;
  const [isExpanded, setExpanded] = useState(false);
  const [body, setBody] = useState<string>();

  const read = useAction({
    name: 'NotificationItem',
    perComponent: true,
    perform: async () => {
      setBody((await api.user.mail.getSingle(id)).body ?? '');
      rows.update(id, { userStatus: 'seen' });
      await api.user.mail.markAsSeen(id);
    },
    outdates: UNREAD_COUNT,
  });

  return (
    <InboxRow
      id={id}
      title={subject}
      isUnread={userStatus === 'none'}
      isExpanded={isExpanded}
      rows={rows}
      deletion={DELETION}
      onPress={() => {
        setExpanded(!isExpanded);
        read.run();
      }}
    >
      {body !== undefined ? (
        <MailBody text={body} />
      ) : read.isBusy ? (
        <ActivityIndicator color={COLORS.grayTitles} />
      ) : (
        <LoadingFailed onRetry={read.run} />
      )}
    </InboxRow>
  );
});

const INTERNAL = /^(?!https?:|mailto:|tel:)/;

const openLink = (url: string) =>
  (/^(mailto|tel):/.test(url) ? links.open(url) : openInAppBrowser(url)).catch((failure) =>
    warn('A link could not be opened:', failure),
  );

function MailBody({ text }: { text: string }) {
  const { segments } = useMemo(() => parseBracketLinks(text, { internalRoutePattern: INTERNAL }), [text]);
  return (
    <Text variant="secondary14-400" color="grayTitles">
      {segments.map((segment, place) => {
        if (segment.type === 'text') return segment.text;
        if (segment.isInternal) return segment.title;
        return (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a mail may contain the same link twice
            key={place}
            role="link"
            variant="secondary14-400"
            color="green"
            textDecorationLine="underline"
            onPress={() => openLink(segment.url)}
          >
            {segment.title}
          </Text>
        );
      })}
    </Text>
  );
}
