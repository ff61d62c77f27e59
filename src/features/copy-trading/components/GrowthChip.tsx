import type { CtStrategy } from '@/api';
import { Box, Text } from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';
import { growthText } from '../terms';

function growthLook(growth: number): { ground: ColorToken; word: ColorToken } {
  if (growth > 0) return { ground: 'greenTag', word: 'green' };
  return growth < 0 ? { ground: 'red01', word: 'red' } : { ground: 'chipBackground', word: 'mainForeground' };
}

export function GrowthChip({ strategy }: { strategy: Pick<CtStrategy, 'cumulativeGrowth'> }) {
  const growth = strategy.cumulativeGrowth;
  const { ground, word } = growthLook(growth);
  const variant = growth < 999.99 ? 'secondary14-500' : 'secondary12-500';
  return (
    <Box
      height={30}
      borderRadius={15}
      paddingHorizontal="s10"
      alignItems="center"
      flexDirection="row"
      gap="s4"
      backgroundColor={ground}
    >
      <Text variant={variant} color={word}>
        Growth
      </Text>
      <Text variant={variant} color="mainForeground">
        {growthText(growth)}
      </Text>
    </Box>
  );
}
