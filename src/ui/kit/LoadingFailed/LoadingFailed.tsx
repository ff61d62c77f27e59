import { useTranslation } from '@/i18n';
import { Box } from '../Box';
import { Button } from '../Button';
import { OnLight } from '../OnLight';
import { Text } from '../Text';

/** Stands where something should be that could not be loaded. */
export function LoadingFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation('common');
  return (
    <Box alignItems="center" gap="s20" paddingVertical="s48" paddingHorizontal="s20">
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        {t('commonToastsErrors.defaultErrorText')}
      </Text>
      <OnLight>
        <Button variant="greyButton" size="md" paddingHorizontal="s24" onPress={onRetry}>
          {t('kyc:sumsub.errorRetry')}
        </Button>
      </OnLight>
    </Box>
  );
}
