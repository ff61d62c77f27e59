import type { FlashListProps } from '@shopify/flash-list';
import type { ReactElement, ReactNode } from 'react';
import { usePullToRefresh } from '@/core/hooks/usePullToRefresh';
import { UNITS } from '@/ui/theme';
import { Box } from '../Box';
import { PagedList, type Pages } from '../QueryView';

/** What a screen hands to each of its pages, so that its head scrolls away with the page. */
export interface ScrollingPage extends Pick<FlashListProps<unknown>, 'onScroll'> {
  header: ReactElement;
}

interface CardListProps<Item> extends ScrollingPage {
  query: Pages<Item>;
  renderCard: (item: Item) => ReactElement;
  empty: ReactNode;
}

const Gap = () => <Box height={12} />;

/** Cards that come page by page, and anew when they are pulled down. */
export function CardList<Item extends { id: number }>({ header, renderCard, ...list }: CardListProps<Item>) {
  return (
    <PagedList
      {...list}
      ListHeaderComponent={header}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={{ paddingBottom: UNITS.s24 }}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderCard(item)}
      onEndReachedThreshold={0.8}
      scrollEventThrottle={16}
      {...usePullToRefresh(list.query.restart)}
    />
  );
}
