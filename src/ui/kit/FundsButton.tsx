import { type ColorToken, RV, useTheme } from '@/ui/theme';
import { Box } from './Box';
import { Button } from './Button';
import { Icon, type IconName } from './Icon';
import { Text } from './Text';

interface FundsButtonProps {
  iconName: IconName;
  iconColor?: ColorToken;
  balanceText: string;
  subtitle: string;
}

export function FundsButton({ iconName, iconColor = 'grayTitles', balanceText, subtitle }: FundsButtonProps) {
  const { colors } = useTheme();
  return (
    <Button backgroundColor="card" borderRadius={16} gap="s16" paddingHorizontal="s18" paddingVertical="s20">
      <Box padding="s10" borderRadius={50} backgroundColor={iconColor}>
        <Icon name={iconName} height={RV(20)} color={colors.mainBackground} />
      </Box>
      <Box flexShrink={1} gap="s2">
        <Text variant="secondary17-600" color="primaryText">
          {balanceText}
        </Text>
        <Text variant="secondary14-400">{subtitle}</Text>
      </Box>
    </Button>
  );
}
