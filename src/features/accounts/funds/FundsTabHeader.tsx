import { useNavigation } from '@react-navigation/native';
import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Text } from '@/ui/kit';
import { useTheme } from '@/ui/theme';
import { DefaultAvatar } from '../components/DefaultAvatar';
import { NotificationsButton } from '../components/NotificationsButton';

export function FundsTabHeader() {
  const { t } = useTranslation('funds');
  const { colors } = useTheme();
  const { navigate } = useNavigation();
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="space-between" padding="s16">
      <DefaultAvatar
        innerBackgroundColor="stroke"
        textColor="mainForeground"
        onPress={() => navigate(MainStackScreens.Settings)}
      />
      <Text variant="primary20-600" accessibilityRole="header">
        {t('fundsTabTitle')}
      </Text>
      <NotificationsButton backgroundColor="stroke" iconColor={colors.mainForeground} />
    </Box>
  );
}
