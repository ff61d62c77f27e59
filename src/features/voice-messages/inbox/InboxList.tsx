import { type ReactElement, type ReactNode, useEffect, useMemo } from 'react';
import { SectionList, StyleSheet, useWindowDimensions } from 'react-native';
import type { UtcTime } from '@/api';
import { usePullToRefresh } from '@/core/hooks';
import type { PagedResult } from '@/core/http/types';
import type { PagesQuery } from '@/core/http/useInfiniteQueryApi';
import { Box, Text, usePagedList, useSwipeableList } from '@/ui/kit';
import { toSections } from './messages';

/** What a row needs of its list. */
export interface InboxRows {
  swipes: ReturnType<typeof useSwipeableList>;
  reload: () => unknown;
}

interface InboxListProps<Item> {
  query: PagesQuery<PagedResult<Item>>;
  timeOf: (item: Item) => UtcTime;
  renderRow: (item: Item, rows: InboxRows) => ReactElement;
  empty?: ReactNode;
  onRefreshFailure?: (failure: unknown) => void;
}

/** Every row is higher than this. */
const LOWEST_ROW = 50;

/**
 * Rows grouped by day. The list is a `SectionList`, which does not recycle rows, because each row keeps its expanded
 * state and its player.
 */
export function InboxList<Item extends { id: number }>({
  query,
  timeOf,
  renderRow,
  empty,
  onRefreshFailure,
}: InboxListProps<Item>) {
  const { items, list } = usePagedList({
    query,
    empty: (
      <Box flex={1} justifyContent="center">
        {empty}
      </Box>
    ),
  });
  // In React Native 0.86, a `SectionList` does not report its end if the first rows leave room below them. In a short
  // list it also does not report it again when a refetch finds another page without changing the height.
  const { height } = useWindowDimensions();
  useEffect(() => {
    if (items.length * LOWEST_ROW < 1.5 * height) list.onEndReached();
  });
  const sections = useMemo(() => toSections(items, timeOf), [items, timeOf]);
  const swipes = useSwipeableList();
  const { refetch } = query;
  const rows = useMemo(
    () => ({ swipes, reload: () => refetch({ cancelRefetch: false }) }),
    [swipes, refetch],
  );
  const pull = usePullToRefresh(async () => {
    const failure = await query.restart();
    if (failure) onRefreshFailure?.(failure);
  });

  return (
    <SectionList
      sections={sections}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderRow(item, rows)}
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
      {...list}
      {...pull}
      initialNumToRender={30}
      stickySectionHeadersEnabled={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onEndReachedThreshold={0.8}
      // What the user is reading stays in its place when a refetch adds messages above it.
      maintainVisibleContentPosition={{ minIndexForVisible: 0, autoscrollToTopThreshold: 0 }}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
