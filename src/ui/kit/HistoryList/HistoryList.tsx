import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ReactNode, type Ref, useCallback, useMemo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated from 'react-native-reanimated';
import { lightTheme } from '@/ui/theme';
import { Box } from '../Box';
import { Text } from '../Text';

/** A day's header or one of its records. */
export type HistoryListEntry<Value> =
  { type: 'date'; value: string } | { type: 'item'; value: Value; onPress?: (value: Value) => void };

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

// The wrapper forgets that the list's props depend on what it lists.
const AnimatedList = Animated.createAnimatedComponent(FlashList) as unknown as typeof FlashList;

/** Records under the headers of their days; a header stays at the top while its day scrolls. */
export function HistoryList<Value>({
  data,
  renderItemInnerContent,
  contentContainerStyle,
  ...list
}: HistoryListProps<Value>) {
  const headers = useMemo(
    () => data.flatMap((entry, place) => (entry.type === 'date' ? [place] : [])),
    [data],
  );

  const renderItem = useCallback(
    ({ item, index }: { item: HistoryListEntry<Value>; index: number }) => {
      if (item.type === 'date') return <DayHeader>{item.value}</DayHeader>;
      if (item.type !== 'item') return null;

      const next = data[index + 1]?.type;
      const top = data[index - 1]?.type === 'date' ? RADIUS : 0;
      const bottom = !next || next === 'date' ? RADIUS : 0;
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
            borderBottomWidth={next === 'item' && index > 0 ? 1 : 0}
            borderColor="stroke"
          >
            {renderItemInnerContent(item.value)}
          </Box>
        </TouchableOpacity>
      );
    },
    [data, renderItemInnerContent],
  );

  return (
    <AnimatedList
      style={styles.list}
      {...list}
      data={data}
      renderItem={renderItem}
      stickyHeaderIndices={headers}
      getItemType={(entry) => entry.type}
      scrollEventThrottle={16}
      onEndReachedThreshold={0.5}
      contentContainerStyle={[contentContainerStyle, styles.content]}
    />
  );
}

const DayHeader = ({ children }: { children: string }) => (
  <Box backgroundColor="mainBackground" paddingTop="s20" paddingBottom="s12">
    <Text variant="secondary15-500">{children}</Text>
  </Box>
);

const RADIUS = 16;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { backgroundColor: lightTheme.colors.mainBackground },
});
