import { useState } from 'react';
import { useTranslation } from '@/i18n';
import { Box } from '../Box';
import { Button } from '../Button';
import { OnLight } from '../OnLight';
import { Text } from '../Text';

export function LoadingFailed({ onRetry }: { onRetry: () => unknown }) {
  const { t } = useTranslation('common');
  const [isTrying, setTrying] = useState(false);
  const retry = async () => {
    setTrying(true);
    await onRetry();
    setTrying(false);
  };
  return (
    <Box alignItems="center" gap="s20" paddingVertical="s48" paddingHorizontal="s20">
      <Text variant="secondary16-400" color="grayTitles" textAlign="center">
        {t('commonToastsErrors.defaultErrorText')}
      </Text>
      <OnLight>
        <Button variant="greyButton" size="md" paddingHorizontal="s24" loading={isTrying} onPress={retry}>
          {t('kyc:sumsub.errorRetry')}
        </Button>
      </OnLight>
    </Box>
  );
}
