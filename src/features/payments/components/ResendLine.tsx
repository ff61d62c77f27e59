import { useTimer } from '@/core/hooks';
import { formatTime } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import { Box, Button, Text } from '@/ui/kit';
import { Green } from './parts';

const WAIT = 60;

/** Counts a minute down from when it is shown, then offers another code. */
export function ResendLine({ disabled, onResend }: { disabled?: boolean; onResend: () => void }) {
  const { t } = useTranslation('payments');
  const { timer, reset } = useTimer(WAIT);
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
