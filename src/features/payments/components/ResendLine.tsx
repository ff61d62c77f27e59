import { useState } from 'react';
import { CODE_WAIT_SECONDS, useTimer } from '@/core/hooks';
import { formatTime } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { Box, Button, Text } from '@/ui/kit';
import { Green } from './parts';

interface ResendLineProps {
  /** The remaining seconds, if the code was not sent just now. */
  wait?: number;
  disabled?: boolean;
  onResend: () => void;
}

/** Counts down from the moment it is mounted, then offers to send another code. */
export function ResendLine({ wait = CODE_WAIT_SECONDS, disabled, onResend }: ResendLineProps) {
  const { t } = useTranslation('payments');
  const [seconds] = useState(wait);
  const { timer, reset } = useTimer(seconds);
  const resend = () => {
    if (disabled) return;
    reset();
    onResend();
  };
  return (
    <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap="s6">
      <Text variant="secondary14-400" color="grayTitles">
        {timer > 0 ? (
          <Trans
            i18nKey="payments:withdrawal_otp.resend_in"
            values={{ count: formatTime(timer) }}
            components={{ black: <Text variant="secondary14-400" color="mainForeground" /> }}
          />
        ) : (
          t('withdrawal_otp.did_not_receive_code')
        )}
      </Text>
      {timer === 0 && (
        <Button hitSlop={12} onPress={resend}>
          <Green>{t('withdrawal_otp.resend')}</Green>
        </Button>
      )}
    </Box>
  );
}
