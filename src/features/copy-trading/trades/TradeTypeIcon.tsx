import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { COLORS, RV } from '@/ui/theme';

const SIZE = RV(28);

interface TradeTypeIconProps {
  isBuy: boolean;
  isProfit: boolean;
}

/** The arrow tells the side of a trade, the colour its result. */
export const TradeTypeIcon = ({ isBuy, isProfit }: TradeTypeIconProps) => (
  <Box
    width={SIZE}
    height={SIZE}
    borderRadius={SIZE / 2}
    alignItems="center"
    justifyContent="center"
    backgroundColor={isProfit ? 'darkGreenTagBackground' : 'red01'}
  >
    <Icon
      name={isBuy ? 'TrendingUp' : 'TrendingDown'}
      width={14}
      height={14}
      color={isProfit ? COLORS.mainGreen : COLORS.mainRed}
    />
  </Box>
);
