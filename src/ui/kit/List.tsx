// biome-ignore lint/style/noRestrictedImports: the one place that makes its rows safe
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { View, type ViewProps } from 'react-native';

interface ListProps<Item> extends Omit<FlashListProps<Item>, 'CellRendererComponent'> {
  ref?: Ref<FlashListRef<Item>>;
}

/** The only way to render a `FlashList`, because its own rows can end the app. */
export const List = <Item,>(props: ListProps<Item>) => <FlashList {...props} CellRendererComponent={Row} />;

/**
 * Android reports the size of a row with a delay. If the list has become shorter meanwhile, @shopify/flash-list 2
 * throws an error, which would end the app. It does not need the size of a row that is gone.
 */
const Row = ({ onLayout, ...row }: ViewProps) => (
  <View
    {...row}
    onLayout={(event) => {
      try {
        onLayout?.(event);
      } catch {}
    }}
  />
);
