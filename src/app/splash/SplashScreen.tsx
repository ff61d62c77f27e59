import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStatusBar } from '@/core/hooks';
import type { RootStackParams } from '@/core/navigation/params';
import { useAuth } from '@/core/stores/auth';
import { useGetTranslations, useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { Text } from '@/ui/kit/Text';
import { COLORS, LAYOUT } from '@/ui/theme';

export function SplashScreen() {
  const { t } = useTranslation('common');
  const { bottom } = useSafeAreaInsets();
  const { replace } = useNavigation<NativeStackNavigationProp<RootStackParams>>();
  const isSignedIn = useAuth((state) => Boolean(state.fxToken));
  const { settingTranslationFinished } = useGetTranslations();
  useStatusBar({ background: COLORS.dark });

  useEffect(() => {
    if (settingTranslationFinished) replace(isSignedIn ? 'MainStack' : 'AuthStack');
  }, [settingTranslationFinished, isSignedIn, replace]);

  return (
    <Box flex={1} backgroundColor="darkBackground" alignItems="center" justifyContent="center">
      <Box alignItems="center">
        <Icon name="QJLogo" color={COLORS.white} width={72} height={40} />
        <Box style={styles.subLogo}>
          <Icon name="QJSublogo" width={LAYOUT.window.width - 80} height={40} />
        </Box>
      </Box>
      <Text color="mainBackground" style={[styles.progress, { bottom: bottom + 10 }]}>
        {t('checkingForUpdate')}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  subLogo: { position: 'absolute', top: 120, width: LAYOUT.window.width, alignItems: 'center' },
  progress: { position: 'absolute' },
});
