import type { ReactElement, ReactNode } from 'react';

export interface StripProps<Item> {
  data: readonly Item[];
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Draws the items anew when it changes. */
  extraData?: unknown;
  /** All items are as wide as this, with the same gap between them. */
  itemWidth: number;
  gap: number;
  /** Before the first and after the last item. */
  padding?: number;
  /** The item that moves to the middle, at first and whenever it changes. */
  centred?: number;
  /** How much of the way from the beginning to the end is scrolled, from 0 to 1; told every 50 ms. */
  onProgress?: (progress: number) => void;
}

/** A horizontal list of any length that begins at the side where the language begins. */
export interface Strip {
  View<Item>(props: StripProps<Item>): ReactNode;
}
