import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCountdown } from '@/core/hooks';
import { AuthStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/kit';
import { CountdownBar } from './CountdownBar';

const WAIT_SECONDS = 60;

export function ResendCode() {
  const { t } = useTranslation('forgotPassword');
  const { navigate } = useNavigation();
  const { time, start, finished } = useCountdown(WAIT_SECONDS);
  useEffect(start, [start]);

  return finished ? (
    <Button
      variant="primary"
      size="lg"
      onPress={() => navigate(AuthStackScreens.ForgotPassword, undefined, { pop: true })}
    >
      {t('checkYourEmail.resend')}
    </Button>
  ) : (
    <CountdownBar label={t('checkYourEmail.sendCodeAgain')} time={time} seconds={WAIT_SECONDS} />
  );
}
