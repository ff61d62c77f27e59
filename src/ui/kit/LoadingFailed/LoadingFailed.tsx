import { useState } from 'react';
import { messageOf } from '@/core/notices/processError';
import { useTranslation } from '@/i18n';
import { Box } from '../Box';
import { Button } from '../Button';
import { OnLight } from '../OnLight';
import { Text } from '../Text';

interface LoadingFailedProps {
  /** What the request has thrown. The backend's message is shown, if there is one. */
  error?: unknown;
  onRetry: () => unknown;
}

export function LoadingFailed({ error, onRetry }: LoadingFailedProps) {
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
        {messageOf(error)}
      </Text>
      <OnLight>
        <Button variant="greyButton" size="md" paddingHorizontal="s24" loading={isTrying} onPress={retry}>
          {t('kyc:sumsub.errorRetry')}
        </Button>
      </OnLight>
    </Box>
  );
}
