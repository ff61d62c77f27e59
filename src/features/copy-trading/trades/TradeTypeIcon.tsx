import { Disc } from '@/ui/kit/Disc';
import { Icon } from '@/ui/kit/Icon';
import { COLORS, RV } from '@/ui/theme';

interface TradeTypeIconProps {
  isBuy: boolean;
  isProfit: boolean;
}

/** The arrow tells the side of a trade, the colour its result. */
export const TradeTypeIcon = ({ isBuy, isProfit }: TradeTypeIconProps) => (
  <Disc size={RV(28)} backgroundColor={isProfit ? 'darkGreenTagBackground' : 'red01'}>
    <Icon
      name={isBuy ? 'TrendingUp' : 'TrendingDown'}
      width={14}
      height={14}
      color={isProfit ? COLORS.mainGreen : COLORS.mainRed}
    />
  </Disc>
);
