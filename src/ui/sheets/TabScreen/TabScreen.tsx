import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MainStackScreens } from '@/core/navigation/routes';
import { Box } from '@/ui/kit/Box';
import { Container } from '@/ui/kit/Container';
import { Text } from '@/ui/kit/Text';
import { useTheme } from '@/ui/theme';
import { DefaultAvatar } from './DefaultAvatar';
import { NotificationsButton } from './NotificationsButton';

interface TabScreenProps {
  title: string;
  children: ReactNode;
}

/**
 * The frame of a bottom tab. Its title is placed between the avatar, which opens the settings, and the notification
 * bell.
 */
export function TabScreen({ title, children }: TabScreenProps) {
  const { colors } = useTheme();
  const { navigate } = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    // The frame needs no bottom inset, because the tab bar already keeps clear of the system's navigation bar.
    <Container paddingHorizontal="0" style={{ paddingTop: top }}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="s8" padding="s16">
        <DefaultAvatar
          innerBackgroundColor="stroke"
          textColor="mainForeground"
          onPress={() => navigate(MainStackScreens.Settings)}
        />
        <Text variant="primary21-600" flexShrink={1} textAlign="center" accessibilityRole="header">
          {title}
        </Text>
        <NotificationsButton backgroundColor="stroke" iconColor={colors.mainForeground} />
      </Box>
      {children}
    </Container>
  );
}
