import { useStatusBar } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Text } from '@/ui/kit/Text';
import { MaintenancePicture } from './MaintenancePicture';

/** Has nothing to press: the app asks again by itself when it comes back to the screen. */
export function MaintenanceScreen() {
  const { t } = useTranslation('common');
  useStatusBar({ background: 'darkBackground' });

  return (
    <Box flex={1} backgroundColor="darkBackground" alignItems="center" justifyContent="center">
      <MaintenancePicture />
      <Box alignItems="center" gap="s12" marginTop="s6">
        <Text variant="primary20-600" color="mainBackground" textAlign="center">
          {t('underMaintenance')}
        </Text>
        <Text variant="secondary16-400" color="mainBackground" textAlign="center">
          {t('underMaintenanceSubtitle')}
        </Text>
      </Box>
    </Box>
  );
}
