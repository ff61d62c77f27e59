import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useCountdown, useParams } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/kit';
import { CountdownBar } from './CountdownBar';
import { ForgotPasswordHeader } from './ForgotPasswordHeader';
import { RecoveryNotice, useLeaveRecovery } from './RecoveryNotice';

const STAY_SECONDS = 10;

export function PasswordResetResultScreen() {
  const { status } = useParams('PasswordResetResult');
  return status === 'success' ? <PasswordChanged /> : <InvalidLink />;
}

function PasswordChanged() {
  const { t } = useTranslation('forgotPassword');
  const leaveRecovery = useLeaveRecovery();
  const { time, start, finished } = useCountdown(STAY_SECONDS);
  useEffect(start, [start]);

  // Another recovery link may have opened a screen above this one, which the countdown must not close.
  const isFocused = useIsFocused();
  const isOver = finished && isFocused;
  const leave = useEffectEvent(() => leaveRecovery('SignIn'));
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);

  return (
    <RecoveryNotice
      header={<ForgotPasswordHeader hideLogo />}
      icon="EmailCheckSentCircle"
      title={t('passwordResetResult.success.title')}
      subtitle={t('passwordResetResult.success.subtitle')}
    >
      <CountdownBar
        label={t('passwordResetResult.signIn')}
        time={time}
        seconds={STAY_SECONDS}
        onPress={() => leaveRecovery('SignIn')}
      />
    </RecoveryNotice>
  );
}

function InvalidLink() {
  const { t } = useTranslation('forgotPassword');
  const leaveRecovery = useLeaveRecovery();

  return (
    <RecoveryNotice
      header={<ForgotPasswordHeader />}
      icon="ExclamationCircleError"
      title={t('passwordResetResult.error.title')}
      subtitle={t('passwordResetResult.error.subtitle')}
    >
      <Button variant="primary" size="lg" onPress={() => leaveRecovery('ForgotPassword')}>
        {t('passwordResetResult.sendLink')}
      </Button>
      <Button variant="link" alignSelf="center" onPress={() => leaveRecovery('SignIn')}>
        {t('passwordResetResult.signIn')}
      </Button>
    </RecoveryNotice>
  );
}
