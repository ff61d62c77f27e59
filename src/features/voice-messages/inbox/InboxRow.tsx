import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useAction } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, ChevronDisc, COLORS, Icon, ListItemSwipeable, Pressable, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';
import type { InboxRows } from './InboxList';
import { changeMessage } from './messages';

const PULSE_MS = 800;

interface InboxRowProps {
  id: number;
  title: string;
  isUnread: boolean;
  isExpanded: boolean;
  rows: InboxRows;
  /** The operation that returns the list. */
  listUrl: string;
  /** Sends the request that deletes the message. */
  onDelete: (id: number) => Promise<unknown>;
  chip?: ReactNode;
  onPress: () => void;
  /** Shown while the row is expanded. */
  children: ReactNode;
}

/** A message that expands after a press and reveals its delete button after a swipe. */
export function InboxRow({
  id,
  title,
  isUnread,
  isExpanded,
  rows,
  listUrl,
  onDelete,
  chip,
  onPress,
  children,
}: InboxRowProps) {
  const { t } = useTranslation('common');
  const [isSwiping, setSwiping] = useState(false);
  const remove = useAction({
    name: 'DateSortedSectionList - handleDelete',
    // Messages of different kinds can have the same id.
    key: `${listUrl} ${id}`,
    perform: () => onDelete(id),
    invalidates: [listUrl],
    onSuccess: () => {
      changeMessage(listUrl, id);
      // A page that was loaded during the deletion may lack the row that has moved to the page before it.
      rows.reload();
    },
    // The message may be gone although the deletion has failed.
    onFailure: () => void rows.reload(),
  });

  const deleteButton = (
    <Pressable
      flex={1}
      alignItems="center"
      justifyContent="center"
      gap="s2"
      backgroundColor="red01"
      accessibilityLabel={`${t('delete')} ${title}`}
      aria-busy={remove.isBusy}
      onPress={() => remove.run()}
    >
      {remove.isBusy ? (
        <ActivityIndicator color={COLORS.red} />
      ) : (
        <Icon name="Delete" width={20} height={20} color={COLORS.red} />
      )}
      <Text variant="secondary13-400" color="red">
        {t('delete')}
      </Text>
    </Pressable>
  );

  return (
    <Box>
      <ListItemSwipeable
        ref={(row) => rows.swipes.setRef(id, row)}
        rightWidth={RV(76)}
        rightContent={deleteButton}
        aria-expanded={isExpanded}
        accessibilityActions={[{ name: 'delete', label: t('delete') }]}
        onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === 'delete' && remove.run()}
        onPress={onPress}
        onSwipeBegin={() => {
          setSwiping(true);
          rows.swipes.onSwipeOpen(id);
        }}
        onSwipeEnd={() => setSwiping(false)}
      >
        <Box
          flexDirection="row"
          alignItems="center"
          gap="s16"
          padding="s16"
          backgroundColor={isSwiping ? 'settingsButtonColor' : 'mainBackground'}
        >
          <Box flex={1} gap="s10">
            {chip}
            <Box flexDirection="row" alignItems="center" gap="s8">
              <Text flexShrink={1} variant="secondary17-600" numberOfLines={isExpanded ? 3 : 1}>
                {title}
              </Text>
              {isUnread ? <AnimatedDot label={chip ? undefined : t('voiceMessages:unread')} /> : null}
            </Box>
          </Box>
          <ChevronDisc size={RV(24)} isExpanded={isExpanded} />
        </Box>
      </ListItemSwipeable>
      {/* Not swipeable: a drag along a waveform or a press on a link must not count as a gesture on the row. */}
      {isExpanded ? (
        <Box paddingHorizontal="s16" paddingBottom="s16">
          {children}
        </Box>
      ) : null}
      <Box height={1} marginHorizontal="s16" backgroundColor="lightSilver" />
    </Box>
  );
}

function AnimatedDot({ label }: { label?: string }) {
  const opacity = useSharedValue(1);
  useEffect(() => {
    opacity.value = withRepeat(withTiming(0, { duration: PULSE_MS, easing: Easing.ease }), -1, true);
  }, [opacity]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.value }));
  return <Animated.View role={label ? 'img' : undefined} aria-label={label} style={[styles.dot, pulse]} />;
}

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: COLORS.prominentBackground },
});
