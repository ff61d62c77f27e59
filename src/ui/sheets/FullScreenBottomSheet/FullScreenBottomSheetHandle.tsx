import { BottomSheetHandle, type BottomSheetHandleProps } from '@gorhom/bottom-sheet';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet } from 'react-native';
import { Extrapolation, interpolate, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { useTranslation } from '@/i18n';
import { AnimatedBox, Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { Text } from '@/ui/kit/Text';
import { COLORS, useTheme } from '@/ui/theme';

interface FullScreenBottomSheetHandleProps extends BottomSheetHandleProps {
  title?: string;
  /** The header can be seen and pressed only while the sheet fills the screen. */
  isFull: boolean;
  onFullChange: (full: boolean) => void;
  onBackButtonPress: () => void;
}

/**
 * The header appears over the last pixels before the top: as many as the status bar is high, or this many without a
 * status bar.
 */
const WAY_WITHOUT_INSET = 50;

/**
 * Width of the back button with its label. The other side of the title gets the same width, to keep the title
 * centred.
 */
const SIDE = 88;

const heightOf = (event: LayoutChangeEvent) => event.nativeEvent.layout.height;

/** The bar by which the sheet is dragged. At the top of the screen, a header with a back button replaces it. */
export function FullScreenBottomSheetHandle({
  title,
  isFull,
  onFullChange,
  onBackButtonPress,
  animatedIndex,
  animatedPosition,
}: FullScreenBottomSheetHandleProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const inset = useSafeAreaInsets().top;
  const way = inset || WAY_WITHOUT_INSET;
  const [handleHeight, setHandleHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState(200);

  // Watches the position, because @gorhom/bottom-sheet 5.2 does not call `onChange` when a finger has dragged the
  // sheet all the way to a snap point.
  useAnimatedReaction(
    () => animatedPosition.get() < 1,
    (full, before) => {
      if (full !== before) scheduleOnRN(onFullChange, full);
    },
    [onFullChange],
  );

  const container = useAnimatedStyle(() => {
    const top = animatedPosition.get();
    return {
      marginTop: interpolate(top, [0, way], [inset, 0], Extrapolation.CLAMP),
      height: interpolate(top, [0, headerHeight], [headerHeight, 0], Extrapolation.CLAMP),
    };
  });
  const handle = useAnimatedStyle(() => {
    const top = animatedPosition.get();
    const height = Math.max(handleHeight, 1);
    return {
      opacity: interpolate(top, [height / 2, height], [0, 1], Extrapolation.CLAMP),
      transform: [{ translateY: interpolate(top, [0, height], [-height, 0], Extrapolation.CLAMP) }],
    };
  });
  const header = useAnimatedStyle(() => {
    const top = animatedPosition.get();
    return {
      opacity: interpolate(top, [0, way], [1, 0], Extrapolation.CLAMP),
      transform: [{ translateY: interpolate(top, [0, way], [0, -way], Extrapolation.CLAMP) }],
    };
  });

  return (
    <AnimatedBox style={container}>
      <AnimatedBox
        // Lets touches through to the content behind the bar, by which the sheet is dragged.
        style={[styles.over, handle, { pointerEvents: 'none' }]}
        onLayout={(event) => setHandleHeight(heightOf(event))}
      >
        <BottomSheetHandle
          animatedIndex={animatedIndex}
          animatedPosition={animatedPosition}
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          indicatorStyle={{ backgroundColor: COLORS.greyButton }}
        />
      </AnimatedBox>
      <AnimatedBox
        style={[styles.over, header, { pointerEvents: isFull ? 'auto' : 'none' }]}
        aria-hidden={!isFull}
        flexDirection="row"
        alignItems="center"
        paddingVertical="s10"
        paddingHorizontal="s20"
        onLayout={(event) => setHeaderHeight(heightOf(event))}
      >
        <Box minWidth={SIDE} alignItems="flex-start">
          <Button
            paddingVertical="s12"
            gap="s12"
            accessibilityLabel={t('common:back')}
            onPress={onBackButtonPress}
          >
            <Icon name="BackButton" color={colors.green} />
            <Text variant="secondary17-400" color="green" numberOfLines={1}>
              {t('common:back')}
            </Text>
          </Button>
        </Box>
        <Box flex={1}>
          {title ? (
            <Text variant="primary18-700" textAlign="center" accessibilityRole="header">
              {title}
            </Text>
          ) : null}
        </Box>
        <Box width={SIDE} />
      </AnimatedBox>
    </AnimatedBox>
  );
}

const styles = StyleSheet.create({ over: { position: 'absolute', top: 0, start: 0, end: 0 } });
