import { useNavigation } from '@react-navigation/native';
import { MainStackScreens } from '@/core/navigation/routes';
import { Box } from '@/ui/kit/Box';
import { Text } from '@/ui/kit/Text';
import { useTheme } from '@/ui/theme';
import { DefaultAvatar } from './DefaultAvatar';
import { NotificationsButton } from './NotificationsButton';

/** The head of a bottom tab: its title between the way to the settings and the bell. */
export function TabHeader({ title }: { title: string }) {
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
        {title}
      </Text>
      <NotificationsButton backgroundColor="stroke" iconColor={colors.mainForeground} />
    </Box>
  );
}
