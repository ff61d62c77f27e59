import { useNavigation } from '@react-navigation/native';
import { keepPreviousData } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { api } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import {
  type BottomSheetRef,
  Box,
  Button,
  FilterButton,
  Icon,
  Pagination,
  QueryView,
  Screen,
  SelectBottomSheet,
  Text,
} from '@/ui/kit';
import { AddInBar } from '@/ui/kit/NavigationBar';
import { RV } from '@/ui/theme';
import { useOwnMetaData } from './messageFacts';
import { VoiceMessageCard } from './VoiceMessageCard';

const FILTERS = ['all', 'notReviewed', 'inReview', 'approved', 'sending', 'sent', 'rejected'] as const;
const TAKE_VALUES = [10, 20, 50, 100] as const;
/** The review happens at the backend, and shows by itself. */
const ASKING_MS = 5000;

type Filter = (typeof FILTERS)[number];

function useOwnMessages() {
  const [filter, setFilter] = useState<Filter>('all');
  const [page, setPage] = useState(0);
  const [take, setTake] = useState<number>(TAKE_VALUES[0]);

  const request = { skip: page * take, take, ...(filter !== 'all' && { status: filter }) };
  // The answer before only keeps the pager in place; its messages are not shown.
  const query = api.user.voice.useGetRangeQuery(request, {
    query: {
      queryKey: [request],
      staleTime: 0,
      refetchInterval: ASKING_MS,
      placeholderData: keepPreviousData,
    },
  });
  const items = query.isPlaceholderData || !query.data ? undefined : (query.data.items ?? []);
  const count = query.data?.count ?? 0;
  const pages = Math.max(Math.ceil(count / take), 1);
  // The last message of the last page may have left the filter.
  if (items && query.isFetchedAfterMount && page >= pages) setPage(pages - 1);

  return {
    messages: { data: items, isError: query.isError, refetch: query.refetch },
    filter,
    changeFilter: (chosen: Filter) => {
      setFilter(chosen);
      setPage(0);
    },
    pager: { page, setPage, take, setTake, pages, isShown: count >= TAKE_VALUES[0] },
  };
}

export function VoiceMessagesScreen() {
  const { t } = useTranslation('voiceMessages');
  const { navigate } = useNavigation();
  const { messages, filter, changeFilter, pager } = useOwnMessages();
  const metaData = useOwnMetaData(
    messages.data?.map(({ id }) => id) ?? [],
    'VoiceMessagesScreen.getMetaData',
  );
  const [isRefreshing, setRefreshing] = useState(false);

  const add = () => navigate(MainStackScreens.AddVoiceMessages);
  const refresh = () => {
    setRefreshing(true);
    messages.refetch().finally(() => setRefreshing(false));
  };

  return (
    <Screen
      title={t('title')}
      showBackButtonText={false}
      rightComponent={<AddInBar label={t('addVoiceMessage')} onPress={add} />}
    >
      {/* A filter that finds nothing stays, or it could not be taken back. */}
      {messages.data?.length || filter !== 'all' || pager.isShown ? (
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" paddingVertical="s12">
          <Text variant="primary20-600">{t('messages')}</Text>
          <FilterVoiceMessagesBottomSheet value={filter} onChange={changeFilter} />
        </Box>
      ) : null}
      <Box flex={1}>
        <QueryView query={messages}>
          {(items) => (
            <FlatList
              // Another page begins at its top.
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
              refreshing={isRefreshing}
              onRefresh={refresh}
            />
          )}
        </QueryView>
      </Box>
      {pager.isShown ? (
        <Pagination
          marginTop="0"
          paddingVertical="s12"
          pages={pager.pages}
          currentPage={pager.page}
          take={pager.take}
          takeValues={TAKE_VALUES}
          onChangePage={pager.setPage}
          onChangeTake={pager.setTake}
        />
      ) : null}
    </Screen>
  );
}

function FilterVoiceMessagesBottomSheet({
  value,
  onChange,
}: {
  value: Filter;
  onChange: (filter: Filter) => void;
}) {
  const { t } = useTranslation('voiceMessages');
  const sheet = useRef<BottomSheetRef>(null);
  const labelOf = (filter: Filter) => t(`filter.${filter}`);
  return (
    <>
      <FilterButton label={labelOf(value)} maxLabelWidth={RV(140)} onPress={() => sheet.current?.present()} />
      <SelectBottomSheet
        ref={sheet}
        label={t('voiceDetails.status')}
        data={FILTERS}
        value={value}
        getOptionLabel={labelOf}
        onChange={onChange}
      />
    </>
  );
}

function EmptyVoiceMessageList({ onAdd }: { onAdd: () => void }) {
  const { t } = useTranslation('voiceMessages');
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap="s12">
      <Icon name="EmptyVoiceMessagesList" />
      <Text variant="primary20-600" textAlign="center">
        {t('noVoiceMessages')}
      </Text>
      <Text variant="secondary14-400" color="grayTitles" textAlign="center">
        {t('noVoiceMessagesSubtitle')}
      </Text>
      <Button variant="primary" size="lg" marginTop="s12" onPress={onAdd}>
        {t('addVoiceMessage')}
      </Button>
    </Box>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: RV(16), paddingBottom: RV(16) } });
