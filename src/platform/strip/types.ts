import type { ReactElement, ReactNode } from 'react';

export interface StripProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** The items re-render when this value changes. */
  extraData?: unknown;
  /** All items have this width, with the same gap between them. */
  itemWidth: number;
  gap: number;
  /** The space before the first and after the last item. */
  padding?: number;
  /** The index of the item that scrolls to the middle, on mount and whenever the index changes. */
  centred?: number;
  /** Receives the scrolled share of the way from beginning to end, from 0 to 1, every 50 ms during a scroll. */
  onProgress?: (progress: number) => void;
}

/** A horizontal list of any length that begins at the side where the language begins. */
export interface Strip {
  View<Item>(props: StripProps<Item>): ReactNode;
}
