import { ActivityIndicator } from 'react-native';
import { useTranslation } from '@/i18n';
import { Card, Text } from '@/ui/kit';
import { COLORS } from '@/ui/theme';

/** Stands for a bonus that the backend is still setting up or settling. */
export function LoadingBonusCard() {
  const { t } = useTranslation('funds');
  return (
    <Card variant="overview" flexDirection="row" alignItems="center" gap="s12">
      <ActivityIndicator size={18} color={COLORS.mainGreen} />
      <Text variant="secondary16-400" color="mainForeground" flexShrink={1}>
        {t('overview.bonusLoadingText')}
      </Text>
    </Card>
  );
}
