import { useState } from 'react';
import { SectionList } from 'react-native';
import { api, type CallRecord } from '@/api';
import { useTranslation } from '@/i18n';
import type { CallClient } from '@/platform/calls';
import { Box, Icon, Pagination, QueryView, Text, usePaging } from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { CallCard } from './CallCard';
import { describeCall, groupCallsByDate } from './callHistory';
import { useLastResponse } from './useLastResponse';
import { useOfferCall } from './useOfferCall';

const TAKE_VALUES = [10, 20, 50, 100] as const;

async function findByEmail(email: string) {
  const { users } = await api.user.mobile.calls.searchAsync(email);
  return users?.find((user) => user.email === email);
}

export function CallHistoryTab({ client }: { client: CallClient }) {
  const { t } = useTranslation('common');
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const { page, setPage, skip, take, bar } = usePaging(TAKE_VALUES);
  const [isPulled, setIsPulled] = useState(false);

  const { callsHistoryAsync, callsHistoryAsyncUrl } = api.user.mobile.calls;
  const history = useLastResponse(
    'CallHistoryTab.fetchPage',
    [callsHistoryAsyncUrl, page, take],
    async () => {
      const { totalCount, calls } = await callsHistoryAsync({ skip, take });
      return {
        shownPage: page,
        pages: Math.ceil(totalCount / take),
        sections: groupCallsByDate(calls ?? []),
      };
    },
  );
  const load = async (wanted: number) => {
    if (wanted !== page) return setPage(wanted);
    setIsPulled(true);
    await history.refetch();
    setIsPulled(false);
  };

  const offer = useOfferCall(client, {
    name: 'CallHistoryItem.handlePress',
    reportName: 'CallHistoryItem.sendCreatedAt',
  });

  return (
    <QueryView query={history}>
      {({ shownPage, pages, sections }) => (
        <>
          <SectionList
            sections={sections}
            extraData={[user?.email, offer.isBusy]}
            keyExtractor={({ streamCallId, createdAt }, index) => streamCallId || `${createdAt}-${index}`}
            stickySectionHeadersEnabled={false}
            showsVerticalScrollIndicator={false}
            refreshing={isPulled || (history.isBehind && history.isFetching)}
            onRefresh={() => load(0)}
            renderSectionHeader={({ section }) => (
              <Text role="heading" variant="secondary14-400" color="textSubtitle" marginVertical="s8">
                {section.key}
              </Text>
            )}
            renderItem={({ item }) => (
              <CallHistoryItem item={item} currentUserEmail={user?.email} offer={offer} />
            )}
            ListEmptyComponent={
              <Text color="textSubtitle" textAlign="center" marginTop="s48">
                {t('calls.noCallHistory')}
              </Text>
            }
          />
          {/* Also shown for a single page if the user has changed the page size, to change it back. */}
          {(pages > 1 || take !== TAKE_VALUES[0]) && (
            <Pagination
              marginTop="s12"
              marginBottom="s12"
              pages={Math.max(pages, 1)}
              {...bar}
              currentPage={shownPage}
              onChangePage={(wanted) => (history.isError ? load(wanted) : setPage(wanted))}
            />
          )}
        </>
      )}
    </QueryView>
  );
}

interface CallHistoryItemProps {
  item: CallRecord;
  currentUserEmail?: string;
  offer: ReturnType<typeof useOfferCall>;
}

function CallHistoryItem({ item, currentUserEmail, offer }: CallHistoryItemProps) {
  const { isOutgoing, isMissed, other, line } = describeCall(item, currentUserEmail);
  const color = isMissed ? 'dangerTextColor' : 'textPrimary';
  const email = other?.email ?? '';

  return (
    <CallCard
      flexDirection="row"
      alignItems="center"
      gap="s12"
      disabled={!other || offer.isBusy}
      onPress={() => offer.run(other?.fullName || email, () => findByEmail(email))}
    >
      <Icon
        name={isOutgoing ? 'ArrowFromLineBottom' : 'ArrowToLineBottom'}
        width={16}
        height={16}
        color={isMissed ? COLORS.mainRed : COLORS.mainGreen}
      />
      <Box flex={1} gap="s2">
        {other?.fullName ? (
          <Text variant="secondary16-600" color={color}>
            {other.fullName}
          </Text>
        ) : null}
        {email ? (
          <Text variant="secondary14-400" color={color}>
            {email}
          </Text>
        ) : null}
        <Text variant="secondary14-400" color="textSubtitle">
          {line}
        </Text>
      </Box>
    </CallCard>
  );
}
