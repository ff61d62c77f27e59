import { useNavigation } from '@react-navigation/native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStatusBar } from '@/core/hooks';
import { AuthStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box, Button, COLORS, OnLight, Text } from '@/ui/kit';
import { WelcomeCarousel } from './WelcomeCarousel';

export function WelcomeScreen() {
  const { t } = useTranslation('welcome');
  const { navigate } = useNavigation();
  const { top, bottom } = useSafeAreaInsets();
  useStatusBar({ background: COLORS.black });

  return (
    <Box flex={1} style={{ backgroundColor: COLORS.black, paddingTop: top, paddingBottom: bottom }}>
      <WelcomeCarousel />
      <Box gap="s20" paddingHorizontal="s16" paddingBottom="s20">
        {/* The page is black in both themes, so the button must be white in both. */}
        <OnLight>
          <Button variant="white" size="lg" onPress={() => navigate(AuthStackScreens.SignUp)}>
            {t('register')}
          </Button>
        </OnLight>
        <Text variant="secondary16-400" color="mainBackground" textAlign="center">
          {t('already_have_account')}{' '}
          <Text
            variant="secondary16-400"
            color="lightGreenText"
            accessibilityRole="link"
            onPress={() => navigate(AuthStackScreens.SignIn)}
          >
            {t('login')}
          </Text>
        </Text>
      </Box>
    </Box>
  );
}
