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
  /** One row, for a place beside a button. */
  isCompact?: boolean;
}

export function LoadingFailed({ error, onRetry, isCompact }: LoadingFailedProps) {
  const { t } = useTranslation('common');
  const [isTrying, setTrying] = useState(false);
  const retry = async () => {
    setTrying(true);
    await onRetry();
    setTrying(false);
  };
  return (
    <Box
      alignItems="center"
      {...(isCompact
        ? { flexDirection: 'row', gap: 's12', paddingVertical: 's12' }
        : { gap: 's20', paddingVertical: 's48', paddingHorizontal: 's20' })}
    >
      <Text
        color="grayTitles"
        {...(isCompact
          ? { variant: 'secondary14-400', flex: 1 }
          : { variant: 'secondary16-400', textAlign: 'center' })}
      >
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
