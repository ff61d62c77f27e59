import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useCountdown, useParams } from '@/core/hooks';
import { AuthStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/kit';
import { CountdownBar } from './CountdownBar';
import { ForgotPasswordHeader } from './ForgotPasswordHeader';
import { RecoveryNotice, useLeaveRecovery } from './RecoveryNotice';

export function CheckYourEmail() {
  const params = useParams('CheckYourEmail');
  const { t } = useTranslation('forgotPassword');
  const leaveRecovery = useLeaveRecovery();

  return (
    <RecoveryNotice
      header={<ForgotPasswordHeader hideLogo onBackPress={() => leaveRecovery('SignIn')} />}
      icon="EmailCheckSentCircle"
      title={t('checkYourEmail.title')}
      subtitle={t('checkYourEmail.subtitle')}
      detail={params.email}
    >
      <ResendCode />
      <Button variant="link" alignSelf="center" onPress={() => leaveRecovery('SignIn')}>
        {t('forgotPassword.signIn')}
      </Button>
    </RecoveryNotice>
  );
}

const WAIT_SECONDS = 60;

function ResendCode() {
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
