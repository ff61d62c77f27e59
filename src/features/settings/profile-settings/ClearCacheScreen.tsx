import { useLayoutEffect } from 'react';
import { handleClearCache, resetClearedStateIfFinished, useCacheClearState } from '@/core/stores/cacheClear';
import { showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, Icon, Screen, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';

export function ClearCacheScreen() {
  const { t } = useTranslation('settings');
  const clearing = useCacheClearState.use.clearing();
  const cleared = useCacheClearState.use.cleared();
  const clearedSize = useCacheClearState.use.clearedSize();
  useLayoutEffect(resetClearedStateIfFinished, []);

  const clear = () => {
    if (useCacheClearState.getState().clearing) return;
    handleClearCache({
      onSuccess: () => showToastMessage({ type: 'success', title: t('clearCache.success') }),
      onError: () => showToastMessage({ type: 'error', title: t('clearCache.error') }),
    });
  };

  return (
    <Screen title={t('clearCache.title')}>
      <Box alignItems="center" gap="s16" marginTop="s64" marginBottom="s32">
        <Icon name="Logo" width={RV(72)} />
        <Text variant="primary20-600">{t('clearCache.title')}</Text>
        <Text variant="secondary15-400" color="grayTitles" textAlign="center">
          {t('clearCache.description')}
        </Text>
        {cleared ? (
          <Box flexDirection="row" alignItems="center" gap="s6">
            <Icon name="CheckCircle" width={12} height={12} color={COLORS.mainGreen} />
            <Text variant="secondary14-500" color="green">
              {t('clearCache.cleared', { size: clearedSize })}
            </Text>
          </Box>
        ) : null}
      </Box>
      {clearing ? (
        <Progress label={t('clearCache.clearing')} />
      ) : (
        <Button variant="primary" size="lg" disabled={cleared} onPress={clear}>
          {t('clearCache.button')}
        </Button>
      )}
    </Screen>
  );
}

function Progress({ label }: { label: string }) {
  const percent = Math.round(useCacheClearState.use.progress() * 100);
  return (
    <Box
      gap="s12"
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={percent}
    >
      <Box height={8} borderRadius={4} backgroundColor="cardButtonBg" overflow="hidden">
        <Box height={8} borderRadius={4} backgroundColor="green" width={`${percent}%`} />
      </Box>
      <Text variant="secondary14-500" color="green" textAlign="center">
        {label}
      </Text>
    </Box>
  );
}
