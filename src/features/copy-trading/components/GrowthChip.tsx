import type { CtStrategy } from '@/api';
import { Box, Text } from '@/ui/kit';
import type { ColorToken } from '@/ui/theme';
import { growthText } from '../terms';

function growthLook(growth: number): { background: ColorToken; word: ColorToken } {
  if (growth > 0) return { background: 'greenTag', word: 'green' };
  return growth < 0
    ? { background: 'red01', word: 'red' }
    : { background: 'chipBackground', word: 'mainForeground' };
}

export function GrowthChip({ strategy }: { strategy: Pick<CtStrategy, 'cumulativeGrowth'> }) {
  const growth = strategy.cumulativeGrowth;
  const { background, word } = growthLook(growth);
  const variant = growth < 999.99 ? 'secondary14-500' : 'secondary12-500';
  return (
    <Box
      height={30}
      borderRadius={15}
      paddingHorizontal="s10"
      alignItems="center"
      flexDirection="row"
      gap="s4"
      backgroundColor={background}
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
