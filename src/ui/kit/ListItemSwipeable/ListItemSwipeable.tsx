import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { Pressable } from '../Pressable';

interface ListItemSwipeableProps {
  ref?: Ref<SwipeableMethods>;
  children: ReactNode;
  /** What a swipe to the left uncovers at the right edge. */
  rightContent: ReactNode;
  rightWidth: number;
  onPress?: () => void;
  onSwipeBegin?: () => void;
  onSwipeEnd?: () => void;
}

export function ListItemSwipeable({
  ref,
  children,
  rightContent,
  rightWidth,
  onPress,
  onSwipeBegin,
  onSwipeEnd,
}: ListItemSwipeableProps) {
  return (
    <Swipeable
      ref={ref}
      friction={1.5}
      rightThreshold={rightWidth / 2}
      overshootRight={false}
      renderRightActions={() => <View style={{ width: rightWidth }}>{rightContent}</View>}
      onSwipeableOpenStartDrag={onSwipeBegin}
      onSwipeableCloseStartDrag={onSwipeBegin}
      onSwipeableOpen={onSwipeEnd}
      onSwipeableClose={onSwipeEnd}
    >
      <Pressable onPress={onPress}>{children}</Pressable>
    </Swipeable>
  );
}
