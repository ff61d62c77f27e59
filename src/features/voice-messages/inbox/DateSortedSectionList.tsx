import { memo, useMemo, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { api, type MailMessage } from '@/api';
import { useAction } from '@/core/hooks';
import { openInAppBrowser, reportFailure, warn } from '@/core/utils';
import { links } from '@/platform/links';
import { COLORS, LoadingFailed, Text } from '@/ui/kit';
import { InboxList, type InboxRows } from './InboxList';
import { InboxRow } from './InboxRow';
import { changeMessage, inboxOptions } from './messages';
import { parseBracketLinks } from './parseBracketLinks';

/** The notifications button counts the unread mails with the same operation. */
const MAILS = api.user.mail.getRangeUrl;

const timeOf = ({ createdAt }: MailMessage) => createdAt;

/** The list of mails in the inbox. */
export function DateSortedSectionList() {
  const query = api.user.mail.useGetRangeInfiniteQuery({ search: '' }, { query: inboxOptions() });
  return (
    <InboxList
      query={query}
      timeOf={timeOf}
      renderRow={(item, rows) => <NotificationItem item={item} rows={rows} />}
      onRefreshFailure={(failure) => reportFailure('DateSortedSectionList - handleRefresh', failure)}
    />
  );
}

const NotificationItem = memo(function NotificationItem({
  item,
  rows,
}: {
  item: MailMessage;
  rows: InboxRows;
}) {
  const { id, subject, userStatus } = item;
  const [isExpanded, setExpanded] = useState(false);
  const [body, setBody] = useState<string>();
  const [failure, setFailure] = useState<unknown>();

  const read = useAction({
    name: 'NotificationItem',
    perComponent: true,
    perform: async () => {
      setBody((await api.user.mail.getSingle(id)).body ?? '');
      await api.user.mail.markAsSeen(id);
    },
    invalidates: [MAILS],
    onSuccess: () => changeMessage(MAILS, id, { userStatus: 'seen' }),
    onFailure: (error) => setFailure(error),
  });

  return (
    <InboxRow
      id={id}
      title={subject}
      isUnread={userStatus === 'none' && body === undefined}
      isExpanded={isExpanded}
      rows={rows}
      listUrl={MAILS}
      onDelete={api.user.mail.delete_}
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
        <LoadingFailed error={failure} onRetry={read.run} />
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
      {segments.map((segment, index) => {
        if (segment.type === 'text') return segment.text;
        if (segment.isInternal) return segment.title;
        return (
          <Text
            // biome-ignore lint/suspicious/noArrayIndexKey: a mail may contain the same link twice
            key={index}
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
