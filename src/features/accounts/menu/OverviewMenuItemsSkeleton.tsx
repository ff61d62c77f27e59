import { Box, SkeletonLoader } from '@/ui/kit';
import { RV } from '@/ui/theme';

const BUTTONS = ['first', 'second', 'third'];
const SIZE = RV(44);

export const OverviewMenuItemsSkeleton = () => (
  <Box flexDirection="row" justifyContent="center" gap="s20">
    {BUTTONS.map((button) => (
      <SkeletonLoader key={button}>
        <Box alignItems="center" gap="s6">
          <Box width={SIZE} height={SIZE} borderRadius={SIZE / 2} backgroundColor="card" />
          <Box width={80} height={18} borderRadius={9} backgroundColor="card" />
        </Box>
      </SkeletonLoader>
    ))}
  </Box>
);
