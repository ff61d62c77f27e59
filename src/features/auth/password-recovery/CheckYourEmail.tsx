import { type RouteProp, useRoute } from '@react-navigation/native';
import type { AuthStackParams } from '@/core/navigation/params';
import { useTranslation } from '@/i18n';
import { Button } from '@/ui/kit';
import { ForgotPasswordHeader } from './ForgotPasswordHeader';
import { RecoveryNotice } from './RecoveryNotice';
import { ResendCode } from './ResendCode';
import { useLeaveRecovery } from './useLeaveRecovery';

export function CheckYourEmail() {
  const { params } = useRoute<RouteProp<AuthStackParams, 'CheckYourEmailScreen'>>();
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
