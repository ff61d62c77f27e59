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
  /** Replaces the message about the error. */
  text?: string;
  onRetry: () => unknown;
  /** One row, for a place beside a button. With large letters the button moves below the text. */
  isCompact?: boolean;
}

export function LoadingFailed({ error, text = messageOf(error), onRetry, isCompact }: LoadingFailedProps) {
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
        ? { flexDirection: 'row', flexWrap: 'wrap', gap: 's12', paddingVertical: 's12' }
        : { gap: 's20', paddingVertical: 's48', paddingHorizontal: 's20' })}
    >
      <Text
        color="grayTitles"
        {...(isCompact
          ? { variant: 'secondary14-400', flexGrow: 1, flexBasis: 140 }
          : { variant: 'secondary16-400', textAlign: 'center' })}
      >
        {text}
      </Text>
      <OnLight>
        <Button variant="greyButton" size="md" paddingHorizontal="s24" loading={isTrying} onPress={retry}>
          {t('kyc:sumsub.errorRetry')}
        </Button>
      </OnLight>
    </Box>
  );
}
