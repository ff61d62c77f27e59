/*
 * Lays out a value with its label underneath and, if the caller can refresh it, a small button
 * beside the value. It holds no state: the caller runs the update and reports progress through
 * `isUpdating`.
 */
import { ActivityIndicator } from 'react-native';
import { COLORS, type ColorToken, RV } from '@/ui/theme';
import { Box } from './Box';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { Text, type TextVariant } from './Text';

interface InfoCardItemProps {
  /**
   * Also serves as the refresh button's accessibility label, since the button itself shows no
   * text.
   */
  title?: string;
  value?: string;
  onUpdate?: () => void;
  /**
   * Swaps the button's icon for a spinner and marks it as busy. It has no effect without
   * `onUpdate`, because then there is no button.
   */
  isUpdating?: boolean;
  titleTextColor?: ColorToken;
  valueTextColor?: ColorToken;
  titleTextVariant?: TextVariant;
  valueTextVariant?: TextVariant;
}

/** A figure above its name. With `onUpdate`, a button refreshes the figure. */
export function InfoCardItem({
  title,
  value,
  onUpdate,
  isUpdating = false,
  titleTextColor = 'grayTitles',
  valueTextColor = 'mainForeground',
  titleTextVariant = 'secondary14-400',
  valueTextVariant = 'secondary17-600',
}: InfoCardItemProps) {
  // The value may shrink, so a long one leaves room for the button.
  return (
    <Box flex={1} padding="s16" gap="s2">
      <Box flexDirection="row" alignItems="center" gap="s4">
        <Text variant={valueTextVariant} color={valueTextColor} flexShrink={1}>
          {value}
        </Text>
        {onUpdate && (
          <Pressable
            accessibilityLabel={title}
            aria-busy={isUpdating}
            backgroundColor="greyCards"
            padding="s4"
            borderRadius={4}
            onPress={onUpdate}
          >
            {isUpdating ? (
              <ActivityIndicator size="small" />
            ) : (
              <Icon name="Update" width={RV(14)} height={RV(14)} color={COLORS.primaryText} />
            )}
          </Pressable>
        )}
      </Box>
      <Text variant={titleTextVariant} color={titleTextColor}>
        {title}
      </Text>
    </Box>
  );
}
