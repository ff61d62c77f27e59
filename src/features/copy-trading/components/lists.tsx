import type { ReactElement, ReactNode } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import { useIsRenewing } from '@/core/hooks';
import { invalidate } from '@/core/http/queryClient';
import { Box, type BoxProps, OutdatedNotice, PullToRefresh, QueryView, type Read, Text } from '@/ui/kit';
import { COLORS, UNITS } from '@/ui/theme';

/** A title and its filter. The filter wraps below the title where the line is too short for both. */
export const SectionHead = ({ title, children, ...box }: BoxProps & { title: string }) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    alignItems="center"
    justifyContent="space-between"
    gap="s8"
    {...box}
  >
    <Text variant="primary21-600" accessibilityRole="header" flexShrink={1}>
      {title}
    </Text>
    {children}
  </Box>
);

/**
 * Covers rows that are about to be replaced, so that they cannot be pressed. The rows stay mounted, so the list keeps
 * its height and open sheets stay open.
 */
export const ListLoading = () => (
  <Box
    style={StyleSheet.absoluteFill}
    alignItems="center"
    justifyContent="center"
    backgroundColor="mainBackground"
    opacity={0.85}
  >
    <ActivityIndicator size="large" color={COLORS.grayTitles} />
  </Box>
);

interface CardsPageProps<Item> {
  query: Read<unknown>;
  /** The operation from which the cards come. */
  path: string;
  items: Item[];
  header?: ReactElement;
  empty: ReactNode;
  renderCard: (item: Item) => ReactElement;
}

/** A page of cards that can be refreshed by pulling it down. */
export function CardsPage<Item extends { id: number }>({
  query,
  path,
  items,
  header,
  empty,
  renderCard,
}: CardsPageProps<Item>) {
  const isRenewing = useIsRenewing(path);
  return (
    <Box flex={1}>
      <FlatList
        data={items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderCard(item)}
        ListHeaderComponent={
          <>
            {header}
            <OutdatedNotice paths={[path]} />
          </>
        }
        ListEmptyComponent={<QueryView query={query}>{() => empty}</QueryView>}
        refreshControl={<PullToRefresh onRefresh={() => invalidate(path)} />}
        contentContainerStyle={styles.cards}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      />
      {isRenewing ? <ListLoading /> : null}
    </Box>
  );
}

const styles = StyleSheet.create({ cards: { padding: UNITS.s16, gap: UNITS.s12 } });
