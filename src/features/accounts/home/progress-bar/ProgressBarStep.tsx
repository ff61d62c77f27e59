import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { ReduceMotion, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { isRTL, useTranslation } from '@/i18n';
import { AnimatedBox, Box, Icon, Pressable, Text } from '@/ui/kit';
import { LEFT_EDGE_WIDTH, LeftEdge } from './LeftEdge';
import { RIGHT_EDGE_WIDTH, RightEdge } from './RightEdge';

const EXPAND_BUTTON_WIDTH = 24;
/** The gap between two steps. The arrow point of a step reaches across the gap into the notch of the next step. */
export const STEP_GAP = 18;
const SIDE_MARGINS = 32;

/** The width of three toggles, two gaps and the last arrow point. The expanded step has the rest of the row. */
const FIXED_WIDTH = SIDE_MARGINS + 3 * EXPAND_BUTTON_WIDTH + 2 * STEP_GAP + RIGHT_EDGE_WIDTH;

const SPRING = { duration: 250, dampingRatio: 1, reduceMotion: ReduceMotion.Never };

interface ProgressBarStepProps {
  title: string;
  subtitle: string;
  success: boolean;
  inProcess: boolean;
  isFirst: boolean;
  expanded: boolean;
  setExpanded: () => void;
  onActionPress: () => void;
}

export function ProgressBarStep({
  title,
  subtitle,
  success,
  inProcess,
  isFirst,
  expanded,
  setExpanded,
  onActionPress,
}: ProgressBarStepProps) {
  const [height, setHeight] = useState(0);
  const expandedWidth = useWindowDimensions().width - FIXED_WIDTH;
  const width = useSharedValue(expandedWidth);
  useEffect(() => {
    width.set(withSpring(expanded ? expandedWidth : 0, SPRING));
  }, [expanded, expandedWidth, width]);
  const action = useAnimatedStyle(() => ({ width: width.get() }));

  const edge = { isSuccess: success, inProcess, height, mirror: isRTL };
  const look = {
    backgroundColor: success
      ? 'progressBarSuccess'
      : inProcess
        ? 'progressBarInProcess'
        : 'progressBarBackground',
    borderColor: inProcess ? 'progressBarInProcessBorder' : 'progressBarBorder',
    borderTopWidth: 1,
    borderBottomWidth: 1,
  } as const;

  return (
    <Box flexDirection="row" onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {!isFirst && (
        <Box style={styles.leftEdge}>
          <LeftEdge {...edge} />
        </Box>
      )}
      <Pressable
        width={EXPAND_BUTTON_WIDTH}
        alignItems="flex-end"
        justifyContent="center"
        paddingEnd="sz2"
        {...look}
        style={isFirst && styles.first}
        hitSlop={22}
        accessibilityLabel={title}
        aria-expanded={expanded}
        onPress={setExpanded}
      >
        {success ? <Icon name="CheckCircle" width={MARK_SIZE} height={MARK_SIZE} /> : <UncheckedMark />}
      </Pressable>
      <AnimatedBox
        {...look}
        overflow="hidden"
        style={action}
        aria-hidden={!expanded}
        importantForAccessibility={expanded ? 'auto' : 'no-hide-descendants'}
      >
        <Box flex={1} width={expandedWidth}>
          <ActionButton title={title} subtitle={subtitle} success={success} onPress={onActionPress} />
        </Box>
      </AnimatedBox>
      <Box style={styles.rightEdge}>
        <RightEdge {...edge} />
      </Box>
    </Box>
  );
}

const styles = StyleSheet.create({
  first: { borderStartWidth: 1, borderTopStartRadius: 6, borderBottomStartRadius: 6 },
  leftEdge: { position: 'absolute', start: -LEFT_EDGE_WIDTH },
  rightEdge: { position: 'absolute', end: 1 - RIGHT_EDGE_WIDTH },
});

interface ActionButtonProps {
  title: string;
  subtitle: string;
  success: boolean;
  onPress: () => void;
}

function ActionButton({ title, subtitle, success, onPress }: ActionButtonProps) {
  const { t } = useTranslation('home');
  return (
    <Pressable flex={1} justifyContent="center" gap="sz2" padding="sz10" onPress={onPress}>
      <Text variant="secondary14-500" color="progressBarActionButtonTitle" textAlign="left">
        {title}
      </Text>
      <Text
        variant="secondary12-400"
        color={success ? 'progressBarCompletedColor' : 'progressBarActionButtonSubtitle'}
        textAlign="left"
      >
        {success ? t('progressBar.completed') : subtitle}
      </Text>
    </Pressable>
  );
}

const MARK_SIZE = 14;

/** Shown instead of the check mark until the step is done. */
const UncheckedMark = () => (
  <Box
    width={MARK_SIZE}
    height={MARK_SIZE}
    borderRadius={MARK_SIZE / 2}
    borderWidth={1}
    borderColor="icons"
  />
);
