import { useEffect, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import type { StripProps } from './types';

interface FlatStripProps<Item> extends StripProps<Item> {
  inverted?: boolean;
  /** Whether the list reports its scroll offset from its end instead of from its beginning. */
  countsFromEnd?: boolean;
}

/** The part that both targets share. They differ in how they mirror a list for languages from right to left. */
export function FlatStrip<Item>({
  renderItem,
  itemWidth,
  gap,
  padding = 0,
  centred,
  onProgress,
  countsFromEnd = false,
  ...list
}: FlatStripProps<Item>) {
  const native = useRef<FlatList<Item>>(null);
  const [width, setWidth] = useState(0);
  const step = itemWidth + gap;
  const last = list.data.length - 1;

  useEffect(() => {
    if (width === 0 || centred === undefined) return;
    const offset = padding + centred * step - (width - itemWidth) / 2;
    native.current?.scrollToOffset({ offset: Math.max(offset, 0) });
  }, [width, centred, padding, step, itemWidth]);

  return (
    <FlatList
      {...list}
      ref={native}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: padding }}
      getItemLayout={(_, index) => ({ index, length: step, offset: padding + index * step })}
      renderItem={({ item, index }) => (
        <View style={{ paddingEnd: index === last ? 0 : gap }}>{renderItem(item, index)}</View>
      )}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const way = contentSize.width - layoutMeasurement.width;
        if (way <= 0) return;
        const progress = Math.min(Math.max(contentOffset.x / way, 0), 1);
        onProgress?.(countsFromEnd ? 1 - progress : progress);
      }}
    />
  );
}
