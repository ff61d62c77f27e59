import { useNavigation } from '@react-navigation/native';
import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { api } from '@/api';
import { usePollingWhenFocused, usePullToRefresh } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useListResetKey } from '@/core/stores/listResets';
import { useTranslation } from '@/i18n';
import {
  AddInBar,
  Box,
  EmptyState,
  FilterSelect,
  Icon,
  OutdatedNotice,
  Pagination,
  QueryView,
  Screen,
  Text,
  useExistingPage,
  usePaging,
} from '@/ui/kit';
import { RV } from '@/ui/theme';
import { useOwnMetaData } from './messageFacts';
import { VoiceMessageCard } from './VoiceMessageCard';

const FILTERS = ['all', 'notReviewed', 'inReview', 'approved', 'sending', 'sent', 'rejected'] as const;
const TAKE_VALUES = [10, 20, 50, 100] as const;
/** The interval of the polling that shows the result of a review, which happens at the backend. */
const ASKING_MS = 5000;

type Filter = (typeof FILTERS)[number];

function useOwnMessages() {
  const [filter, setFilter] = useState<Filter>('all');
  const paging = usePaging(TAKE_VALUES);
  const { setPage, skip, take } = paging;

  const request = { skip, take, ...(filter !== 'all' && { status: filter }) };
  // The previous response only provides the number of pages until the new one has loaded. Its messages are not shown.
  const query = api.user.voice.useGetRangeQuery(request, {
    query: {
      queryKey: [request],
      staleTime: 0,
      placeholderData: keepPreviousData,
    },
  });
  usePollingWhenFocused(query.refetch, false, ASKING_MS);
  const items = query.isPlaceholderData || !query.data ? undefined : (query.data.items ?? []);
  const count = query.data?.count ?? 0;
  const pages = Math.max(Math.ceil(count / take), 1);
  useExistingPage(paging, query);

  return {
    messages: { data: items, isError: query.isError, error: query.error, refetch: query.refetch },
    filter,
    changeFilter: (chosen: Filter) => {
      setFilter(chosen);
      setPage(0);
    },
    pager: { ...paging, pages, isShown: count >= TAKE_VALUES[0] },
  };
}

export const VoiceMessagesScreen = () => <OwnMessages key={useListResetKey(api.user.voice.getRangeUrl)} />;

function OwnMessages() {
  const { t } = useTranslation('voiceMessages');
  const { navigate } = useNavigation();
  const { messages, filter, changeFilter, pager } = useOwnMessages();
  const metaData = useOwnMetaData(
    messages.data?.map(({ id }) => id) ?? [],
    'VoiceMessagesScreen.getMetaData',
  );
  const pull = usePullToRefresh(messages.refetch);

  const add = () => navigate(MainStackScreens.AddVoiceMessages);

  return (
    <Screen
      title={t('title')}
      showBackButtonText={false}
      rightComponent={<AddInBar label={t('addVoiceMessage')} onPress={add} />}
    >
      {/* The filter stays visible even if it matches nothing. Otherwise the user could not reset it. */}
      {messages.data?.length || filter !== 'all' || pager.isShown ? (
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" paddingVertical="s12">
          <Text variant="primary20-600">{t('messages')}</Text>
          <FilterSelect
            title={t('voiceDetails.status')}
            options={FILTERS}
            value={filter}
            labelOf={(option) => t(`filter.${option}`)}
            onChange={changeFilter}
          />
        </Box>
      ) : null}
      <OutdatedNotice paths={[api.user.voice.getRangeUrl]} />
      <Box flex={1}>
        <QueryView query={messages}>
          {(items) => (
            <FlatList
              // Remounts the list for each page, so that it starts at the top.
              key={`${filter} ${pager.page} ${pager.take}`}
              data={items}
              extraData={metaData}
              keyExtractor={({ id }) => String(id)}
              renderItem={({ item }) => (
                <VoiceMessageCard voiceMessage={item} metaData={metaData.get(item.id)} />
              )}
              ListEmptyComponent={<EmptyVoiceMessageList onAdd={add} />}
              contentContainerStyle={styles.content}
              showsVerticalScrollIndicator={false}
              {...pull}
            />
          )}
        </QueryView>
      </Box>
      {pager.isShown ? (
        <Pagination marginTop="0" paddingVertical="s12" pages={pager.pages} {...pager.bar} />
      ) : null}
    </Screen>
  );
}

function EmptyVoiceMessageList({ onAdd }: { onAdd: () => void }) {
  const { t } = useTranslation('voiceMessages');
  return (
    <EmptyState
      flex={1}
      picture={<Icon name="EmptyVoiceMessagesList" />}
      title={t('noVoiceMessages')}
      text={t('noVoiceMessagesSubtitle')}
      action={{ label: t('addVoiceMessage'), onPress: onAdd }}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: RV(16), paddingBottom: RV(16) } });
