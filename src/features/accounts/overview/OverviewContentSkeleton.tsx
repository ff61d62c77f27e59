import { Box, Card, SkeletonLoader } from '@/ui/kit';
import { RV } from '@/ui/theme';

const CARDS = ['first', 'second', 'third', 'fourth'];

/** Stands in until it is known which unit is shown. */
export const OverviewContentSkeleton = ({ headerHeight }: { headerHeight: number }) => (
  <Box paddingHorizontal="s16" gap="s12" style={{ paddingTop: headerHeight + RV(16) }}>
    <SkeletonLoader>
      <Box gap="s8">
        <Bar width={140} height={22} />
        <Bar width={90} height={18} />
      </Box>
    </SkeletonLoader>
    {CARDS.map((card) => (
      <OverviewAccountInfoCardSkeleton key={card} />
    ))}
  </Box>
);

const OverviewAccountInfoCardSkeleton = () => (
  <Card variant="overview">
    <SkeletonLoader>
      <Box flexDirection="row" alignItems="center" gap="s12">
        <Bar width={RV(28)} height={RV(28)} />
        <Box gap="s6">
          <Bar width={120} height={20} />
          <Bar width={80} height={16} />
        </Box>
      </Box>
    </SkeletonLoader>
  </Card>
);

const Bar = ({ width, height }: { width: number; height: number }) => (
  <Box width={width} height={height} borderRadius={50} backgroundColor="card" />
);
