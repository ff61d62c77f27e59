import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Box, type BoxProps } from './Box';

interface CollapsibleContentProps extends BoxProps {
  expanded: boolean;
  /** The duration of opening and closing, in ms. */
  duration?: number;
}

/** Shows its children while `expanded` is true. Otherwise the children take no space and cannot be reached. */
export function CollapsibleContent({ expanded, duration = 200, children, ...box }: CollapsibleContentProps) {
  // The children are only mounted when the content is first expanded: a list may hold hundreds of these components.
  const [isMade, setIsMade] = useState(expanded);
  if (expanded && !isMade) setIsMade(true);

  const share = useSharedValue(expanded ? 1 : 0);
  const contentHeight = useSharedValue(0);

  useEffect(() => {
    share.value = withTiming(expanded ? 1 : 0, { duration });
  }, [expanded, duration, share]);

  // Fully open, the box has the height `auto`, so that it grows with its content.
  const height = useAnimatedStyle(() => ({
    height: share.value === 1 ? 'auto' : share.value * contentHeight.value,
  }));

  return (
    <Animated.View
      style={[styles.clipped, height]}
      pointerEvents={expanded ? 'auto' : 'none'}
      aria-hidden={!expanded}
      importantForAccessibility={expanded ? 'auto' : 'no-hide-descendants'}
    >
      <Box
        {...box}
        onLayout={({ nativeEvent }) => {
          contentHeight.value = nativeEvent.layout.height;
        }}
      >
        {isMade && children}
      </Box>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
