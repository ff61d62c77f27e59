import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStatusBar } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { Text } from '@/ui/kit/Text';
import { COLORS, LAYOUT } from '@/ui/theme';
import { useUpdatePolicy } from '../update/useUpdatePolicy';
import { useLeaveSplash } from './useLeaveSplash';
import { useStartCollecting } from './useStartCollecting';

export function SplashScreen() {
  const { t } = useTranslation('common');
  const { bottom } = useSafeAreaInsets();
  // This hook must come before `useLeaveSplash`, because its effect resets the phase that `useLeaveSplash` reads.
  const bundleProgress = useUpdatePolicy((update) => update.bundleProgress);
  useStatusBar({ background: 'darkBackground' });
  useStartCollecting();
  useLeaveSplash();

  return (
    <Box flex={1} backgroundColor="darkBackground" alignItems="center" justifyContent="center">
      <Box alignItems="center">
        <Icon name="QJLogo" color={COLORS.white} width={72} height={40} />
        <Box style={styles.subLogo}>
          <Icon name="QJSublogo" width={LAYOUT.window.width - 80} height={40} />
        </Box>
      </Box>
      <Text color="mainBackground" style={[styles.progress, { bottom: bottom + 10 }]}>
        {bundleProgress > 0
          ? `${t('updating')} ${Math.floor(bundleProgress * 100)} %`
          : t('checkingForUpdate')}
      </Text>
    </Box>
  );
}

const styles = StyleSheet.create({
  subLogo: { position: 'absolute', top: 120, width: LAYOUT.window.width, alignItems: 'center' },
  progress: { position: 'absolute' },
});
