import type { CtStrategy } from '@/api';
import { Box, Text, type TextVariant } from '@/ui/kit';
import { GrowthChip } from '../components/GrowthChip';
import { StrategyImage } from '../components/StrategyImage';

interface CardHeadInfoProps {
  item: CtStrategy;
  /** The diameter of the logo. */
  size: number;
  nameVariant: TextVariant;
}

export const CardHeadInfo = ({ item, size, nameVariant }: CardHeadInfoProps) => (
  <Box flexGrow={1} flexShrink={1} flexDirection="row" alignItems="center" gap="s12">
    <StrategyImage strategyId={item.id} size={size} />
    <Box flex={1} flexDirection="row" flexWrap="wrap" alignItems="center" columnGap="s8" rowGap="s4">
      <Text variant={nameVariant} numberOfLines={1} flexShrink={1} paddingVertical="sz2">
        {item.name}
      </Text>
      <GrowthChip strategy={item} />
    </Box>
  </Box>
);
