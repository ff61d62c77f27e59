import { ScrollView } from 'react-native';
import { useStatusBar } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Icon } from '@/ui/kit/Icon';
import { ErrorText } from '@/ui/kit/Input';
import { Text } from '@/ui/kit/Text';
import { useInstallUpdate } from './useInstallUpdate';
import { useUpdateStore } from './useUpdateStore';

/** The user cannot leave this screen, because the installed version is no longer supported. */
export function UpdateScreenModal() {
  const { t } = useTranslation('common');
  const releaseNotes = useUpdateStore.use.releaseNotes();
  const { percentage, failure, handleUpdate } = useInstallUpdate();
  useStatusBar({ background: 'darkBackground' });

  return (
    <Box flex={1} justifyContent="center" padding="s16" backgroundColor="darkBackground">
      <Box
        maxHeight="85%"
        alignItems="center"
        gap="s20"
        padding="s20"
        borderRadius={16}
        backgroundColor="darkGrayContainer"
      >
        <Box padding="s16" borderRadius={100} backgroundColor="darkBackground">
          <Icon name="SettingsHeart" height={40} />
        </Box>
        <Box gap="s12">
          <Text variant="primary20-600" color="mainBackground" textAlign="center">
            {t('updateScreen.title')}
          </Text>
          <Text variant="secondary16-400" color="darkBgSubtitle" textAlign="center">
            {t('updateScreen.description')}
          </Text>
        </Box>
        {releaseNotes && (
          <Box
            flexShrink={1}
            alignSelf="stretch"
            gap="s4"
            padding="s12"
            borderRadius={12}
            backgroundColor="darkBackground"
          >
            <Text variant="secondary14-600" color="mainBackground">
              {t('updateScreen.whatsNew')}
            </Text>
            {/* Scrolls, so that long release notes do not push the button off the screen. */}
            <ScrollView style={{ flexGrow: 0 }}>
              <Text variant="secondary14-400" color="darkBgSubtitle">
                {releaseNotes}
              </Text>
            </ScrollView>
          </Box>
        )}
        {percentage === null ? (
          <Button
            variant="greyButton"
            size="md"
            color="staticGray900"
            alignSelf="stretch"
            onPress={handleUpdate}
          >
            {t('updateScreen.button')}
          </Button>
        ) : (
          <Box alignSelf="stretch" gap="s8">
            <Text variant="secondary14-400" color="mainBackground">
              {t('updateScreen.downloading')} {percentage}%
            </Text>
            <Box height={4} borderRadius={2} overflow="hidden" backgroundColor="darkBackground">
              <Box height={4} width={`${percentage}%`} backgroundColor="activeStepsBackground" />
            </Box>
          </Box>
        )}
        {failure && <ErrorText textAlign="center" message={t(failure)} />}
      </Box>
    </Box>
  );
}
