import { formatMoney } from '@/core/money/formatMoney';
import { translate } from '@/i18n';
import type { ColorToken } from '@/ui/theme';
import { Box } from '../Box';
import { Icon } from '../Icon';
import { Text, type TextVariant } from '../Text';

/** Returns a whole number of coins, or a dash while the number is unknown. */
export const formatCoins = (coins?: number) => formatMoney(coins ?? Number.NaN, { maxFractionDigits: 0 });

export const getCoinsText = (count: number) =>
  translate('loyaltyProgram:coinsTab.achievementsTab.coinsAmount', {
    count,
    countString: formatCoins(count),
  });

interface RewardPointsProps {
  value: string;
  textVariant?: TextVariant;
  textColor?: ColorToken;
}

/** A number of loyalty coins with a coin icon. */
export const RewardPoints = ({
  value,
  textVariant = 'secondary15-500',
  textColor = 'green',
}: RewardPointsProps) => (
  <Box flexDirection="row" alignItems="center" gap="s6">
    <Icon name="BrimoraCoins" />
    <Text variant={textVariant} color={textColor}>
      {value}
    </Text>
  </Box>
);
