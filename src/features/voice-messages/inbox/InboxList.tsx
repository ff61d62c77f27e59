import { type ReactElement, type ReactNode, useEffect, useMemo, useRef } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import type { UtcTime } from '@/api';
import { onAskingAgain } from '@/core/http/queryClient';
import { Box, LoadingFailed, Text, useSwipeableList, Waiting } from '@/ui/kit';
import { createInbox, type InboxSource, toSections } from './inbox';

const RETRY_EVERY_MS = 15_000;

/** Each source gets an inbox of its own, so that a late response cannot add rows to the list of another filter. */
export function useInbox<Item extends { id: number }>(source: InboxSource<Item>) {
  const inbox = useMemo(() => createInbox(source), [source]);
  useEffect(() => {
    inbox.refresh();
    return onAskingAgain(inbox.retry);
  }, [inbox]);
  const state = useStore(inbox.store);
  // `onAskingAgain` reports only that another request has succeeded or that the app is back in the foreground. This
  // screen may send no other request, so the list also retries on a timer.
  useEffect(() => {
    if (!state.failed) return;
    const timer = setInterval(inbox.retry, RETRY_EVERY_MS);
    return () => clearInterval(timer);
  }, [state.failed, inbox]);

  // The rows of the previous filter stay visible until the request for the new filter has succeeded or failed.
  const shown = useRef(state.items);
  if (state.items || state.failed) shown.current = state.items;

  const latest = useRef(inbox);
  latest.current = inbox;
  const swipes = useSwipeableList();
  const rows = useMemo(
    () => ({
      swipes,
      update: (id: number, change: Partial<Item>) => latest.current.update(id, change),
      remove: async (id: number, request: () => Promise<unknown>) => {
        const owner = latest.current;
        await owner.remove(id, request);
        // If the filter has changed in the meantime, the new list may have been fetched before the deletion and still
        // contain the row.
        if (latest.current !== owner) latest.current.refresh();
      },
    }),
    [swipes],
  );

  return {
    ...state,
    items: shown.current,
    isRefreshing: state.loading === 'first' && !!state.items,
    inbox,
    rows,
  };
}

type Inbox<Item extends { id: number }> = ReturnType<typeof useInbox<Item>>;

/** The functions with which a row changes its list. */
export type InboxRows<Item extends { id: number }> = Inbox<Item>['rows'];

interface InboxListProps<Item extends { id: number }> {
  list: Inbox<Item>;
  timeOf: (item: Item) => UtcTime;
  renderRow: (item: Item) => ReactElement;
  empty?: ReactNode;
}

/**
 * Rows grouped by day. The list is a `SectionList`, which does not recycle rows, because each row keeps its expanded
 * state and its player.
 */
export function InboxList<Item extends { id: number }>({
  list,
  timeOf,
  renderRow,
  empty,
}: InboxListProps<Item>) {
  const { items, count, loading, failed, isRefreshing, inbox } = list;
  const sections = useMemo(() => toSections(items ?? [], timeOf), [items, timeOf]);

  if (!items) return failed ? <LoadingFailed onRetry={inbox.refresh} /> : <Waiting />;
  const footer = () => {
    if (failed === 'more') return <LoadingFailed onRetry={inbox.loadMore} />;
    return loading === 'more' ? <Waiting /> : null;
  };
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderRow(item)}
      renderSectionHeader={({ section }) => (
        <Text
          role="heading"
          variant="secondary15-500"
          color="textSubtitle"
          paddingHorizontal="s16"
          paddingTop="s20"
          paddingBottom="s4"
        >
          {section.key}
        </Text>
      )}
      ListEmptyComponent={
        <Box flex={1} justifyContent="center">
          {count === 0 ? empty : null}
        </Box>
      }
      ListFooterComponent={footer()}
      initialNumToRender={30}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      refreshing={isRefreshing}
      onRefresh={inbox.refresh}
      onEndReachedThreshold={0.8}
      onEndReached={() => {
        if (failed !== 'more') inbox.loadMore();
      }}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
