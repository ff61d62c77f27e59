import type { FlashListProps } from '@shopify/flash-list';
import type { ReactElement, ReactNode } from 'react';
import { usePullToRefresh } from '@/core/hooks/usePullToRefresh';
import { UNITS } from '@/ui/theme';
import { Box } from './Box';
import { PagedList, type Pages } from './QueryView';

/** The props that a screen passes to each of its pages, so that the screen's header scrolls away with the page. */
export interface ScrollingPage extends Pick<FlashListProps<unknown>, 'onScroll'> {
  header: ReactElement;
}

interface CardListProps<Item> extends ScrollingPage {
  query: Pages<Item>;
  renderCard: (item: Item) => ReactElement;
  empty: ReactNode;
}

const Gap = () => <Box height={12} />;

/** A list of cards that is loaded page by page. Pulling the list down reloads it from the first page. */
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
