import type { FlashListProps, FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { type ReactNode, type Ref, useCallback, useMemo } from 'react';
import { type DimensionValue, StyleSheet, TouchableOpacity } from 'react-native';
import { lightTheme } from '@/ui/theme';
import { Box } from '../Box';
import { List } from '../List';
import { OnLight } from '../OnLight';
import { Text } from '../Text';
import { type HistoryListEntry, placeInDay } from './placeInDay';

export interface HistoryListProps<Value>
  extends Omit<
    FlashListProps<HistoryListEntry<Value>>,
    | 'data'
    | 'renderItem'
    | 'stickyHeaderIndices'
    | 'getItemType'
    | 'scrollEventThrottle'
    | 'onEndReachedThreshold'
  > {
  ref?: Ref<FlashListRef<HistoryListEntry<Value>>>;
  data: readonly HistoryListEntry<Value>[];
  renderItemInnerContent: (value: Value) => ReactNode;
}

/** Records in groups, each with a header for the day. The header sticks to the top while its day scrolls. */
export function HistoryList<Value>({
  data,
  renderItemInnerContent,
  contentContainerStyle,
  ...list
}: HistoryListProps<Value>) {
  const headers = useMemo(
    () => data.flatMap((entry, index) => (entry.type === 'date' ? [index] : [])),
    [data],
  );

  const { paddingHorizontal: sides } = StyleSheet.flatten(contentContainerStyle) ?? {};

  const renderItem = useCallback(
    ({ item, index, target }: ListRenderItemInfo<HistoryListEntry<Value>>) => {
      if (item.type === 'date') {
        // @shopify/flash-list 2.0 renders a header that sticks to the top outside the padded content, so the header
        // needs the padding itself.
        return <DayHeader inset={target === 'StickyHeader' ? sides : 0}>{item.value}</DayHeader>;
      }
      if (item.type !== 'item') return null;

      const { isFirst, isLast, isDivided } = placeInDay(data, index);
      const [top, bottom] = [isFirst ? RADIUS : 0, isLast ? RADIUS : 0];
      return (
        <TouchableOpacity
          activeOpacity={0.5}
          accessibilityRole="button"
          onPress={() => item.onPress?.(item.value)}
        >
          <Box
            padding="s16"
            backgroundColor="card"
            borderTopLeftRadius={top}
            borderTopRightRadius={top}
            borderBottomLeftRadius={bottom}
            borderBottomRightRadius={bottom}
            // Rows without a divider have this border too. @shopify/flash-list 2.0 treats rows that differ by one
            // pixel as equally high, and would let one overlap the other.
            borderBottomWidth={1}
            borderBottomColor={isDivided ? 'stroke' : 'card'}
          >
            {renderItemInnerContent(item.value)}
          </Box>
        </TouchableOpacity>
      );
    },
    [data, renderItemInnerContent, sides],
  );

  return (
    <OnLight>
      <List
        {...list}
        data={data}
        renderItem={renderItem}
        stickyHeaderIndices={headers}
        getItemType={(entry) => entry.type}
        scrollEventThrottle={16}
        onEndReachedThreshold={0.5}
        contentContainerStyle={[contentContainerStyle, styles.content]}
      />
    </OnLight>
  );
}

const DayHeader = ({ inset, children }: { inset?: DimensionValue; children: string }) => (
  <Box
    alignItems="flex-start"
    backgroundColor="mainBackground"
    paddingTop="s20"
    paddingBottom="s12"
    style={{ paddingHorizontal: inset }}
  >
    <Text variant="secondary15-500">{children}</Text>
  </Box>
);

const RADIUS = 16;

const styles = StyleSheet.create({
  content: { backgroundColor: lightTheme.colors.mainBackground },
});
