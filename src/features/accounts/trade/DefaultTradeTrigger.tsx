import { useTranslation } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { Text } from '@/ui/kit/Text';
import { RV, useTheme } from '@/ui/theme';

export function DefaultTradeTrigger({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('funds');
  const { colors } = useTheme();
  return (
    <Button
      height={RV(44)}
      paddingHorizontal="s20"
      alignItems="center"
      justifyContent="center"
      gap="s8"
      borderRadius={50}
      backgroundColor="primaryButtonBackground"
      onPress={onPress}
    >
      <Icon name="TrendingUp" width={RV(20)} height={RV(20)} color={colors.mainBackground} />
      <Text variant="secondary16-500" color="mainBackground">
        {t('trade.label')}
      </Text>
    </Button>
  );
}
