import { type ReactNode, type Ref, useRef } from 'react';
import { I18nManager, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { isRTL } from '@/i18n';
import { direction } from '@/platform/direction';
import { LeftToRight } from '@/platform/left-to-right';
import { Pressable, type PressableProps } from '../Pressable';

/** A screen reader cannot swipe: what the swipe uncovers is offered to it among the row's actions. */
type Spoken = Pick<PressableProps, 'aria-expanded' | 'accessibilityActions' | 'onAccessibilityAction'>;

interface ListItemSwipeableProps extends Spoken {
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
  ...spoken
}: ListItemSwipeableProps) {
  // A mouse ends a swipe with a click.
  const hasSwiped = useRef(false);
  const beginSwipe = () => {
    hasSwiped.current = true;
    onSwipeBegin?.();
  };
  const endSwipe = () => {
    // The click comes in the same turn as the release.
    setTimeout(() => {
      hasSwiped.current = false;
    });
    onSwipeEnd?.();
  };
  // The library measures by the system's direction, so where only the app is turned round, only the content is.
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
