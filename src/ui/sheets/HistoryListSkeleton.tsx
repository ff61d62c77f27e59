import { Box, type BoxProps } from '@/ui/kit/Box';
import { SkeletonLoader } from '@/ui/kit/SkeletonLoader';
import { RV } from '@/ui/theme';

const RADIUS = 16;

/** Shown instead of a history while its first page loads. */
export const HistoryListSkeleton = () => (
  <Box flex={1} backgroundColor="mainBackground" paddingVertical="s20" gap="s20">
    <SkeletonLoader>
      <Bar width={120} height={24} />
    </SkeletonLoader>
    <SkeletonLoader>
      <Box flexDirection="row" gap="s12">
        <Bar width={80} height={18 + RV(12)} />
        <Bar width={70} height={18 + RV(12)} />
      </Box>
    </SkeletonLoader>
    <DayHeading />
    <Box>
      <ItemCard borderTopLeftRadius={RADIUS} borderTopRightRadius={RADIUS} />
      <ItemCard borderBottomLeftRadius={RADIUS} borderBottomRightRadius={RADIUS} />
    </Box>
    <DayHeading />
    <ItemCard borderRadius={RADIUS} />
    <DayHeading />
    <ItemCard borderRadius={RADIUS} />
  </Box>
);

const DayHeading = () => (
  <SkeletonLoader>
    <Bar width={120} height={20} />
  </SkeletonLoader>
);

/** `width` is scaled to the window, `height` is not. */
const Bar = ({ width, height }: { width: number; height: number }) => (
  <Box width={RV(width)} height={height} borderRadius={50} backgroundColor="card" />
);

const Disc = ({ size }: { size: number }) => <Bar width={size} height={RV(size)} />;

const ItemCard = (corners: BoxProps) => (
  <Box padding="s16" backgroundColor="card" {...corners}>
    <SkeletonLoader>
      <Box flexDirection="row" justifyContent="space-between">
        <Box flexDirection="row" gap="s16">
          <Disc size={40} />
          <Box gap="s6">
            <Box flexDirection="row" alignItems="center" gap="s6">
              <Bar width={100} height={22} />
              <Disc size={18} />
            </Box>
            <Bar width={80} height={18} />
          </Box>
        </Box>
        <Box alignItems="flex-end" gap="s4">
          <Bar width={80} height={22} />
          <Bar width={50} height={18} />
        </Box>
      </Box>
    </SkeletonLoader>
  </Box>
);
