import { type ReactNode, type Ref, useRef } from 'react';
import { I18nManager, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { isRTL } from '@/i18n';
import { direction } from '@/platform/direction';
import { LeftToRight } from '@/platform/left-to-right';
import { Pressable, type PressableProps } from '../Pressable';

/** Screen reader users cannot swipe. These props offer them the buttons behind the row as accessibility actions. */
type Spoken = Pick<PressableProps, 'aria-expanded' | 'accessibilityActions' | 'onAccessibilityAction'>;

interface ListItemSwipeableProps extends Spoken {
  ref?: Ref<SwipeableMethods>;
  children: ReactNode;
  /** The content at the right edge that a swipe to the left reveals. */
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
  ...spoken
}: ListItemSwipeableProps) {
  // With a mouse, a swipe ends with a click, which react-native-gesture-handler 2.32 does not suppress. It must not
  // count as a press.
  const hasSwiped = useRef(false);
  const beginSwipe = () => {
    hasSwiped.current = true;
    onSwipeBegin?.();
  };
  const endSwipe = () => {
    // The click event follows the release immediately, before any timeout.
    setTimeout(() => {
      hasSwiped.current = false;
    });
    onSwipeEnd?.();
  };
  // react-native-gesture-handler 2.32 takes the layout direction from `I18nManager`, which react-native-web 0.21 does
  // not support. In a browser, the row is therefore laid out from left to right and only its content is mirrored.
  const isTurnedAlone = isRTL && !I18nManager.isRTL;
  const row = (
    <Swipeable
      ref={ref}
      friction={1.5}
      rightThreshold={rightWidth / 2}
      overshootRight={false}
      renderRightActions={() => <View style={{ width: rightWidth }}>{rightContent}</View>}
      onSwipeableOpenStartDrag={beginSwipe}
      onSwipeableCloseStartDrag={beginSwipe}
      onSwipeableOpen={endSwipe}
      onSwipeableClose={endSwipe}
    >
      <Pressable {...spoken} onPress={() => hasSwiped.current || onPress?.()}>
        {isTurnedAlone ? <direction.Root rightToLeft>{children}</direction.Root> : children}
      </Pressable>
    </Swipeable>
  );
  return isTurnedAlone ? <LeftToRight>{row}</LeftToRight> : row;
}
