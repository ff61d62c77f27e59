import { api } from '@/api';
import { useSentCode } from '@/core/hooks';
import { useUserInfo } from '@/core/stores/userInfo';
import { analyticsLogEvent } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Input } from '@/ui/kit';
import { Heading, KycPage, MainButton, Subtitle } from '../components/KycPage';
import { CodeEntry, SentTo } from './CodeEntry';
import type { WizardStepProps } from './wizardStep';

const CODE_LENGTH = 6;

export function VerifyEmailStep({ page, onDone }: WizardStepProps) {
  const { t } = useTranslation('personalDetails');
  const email = useUserInfo((state) => state.user?.email ?? '');
  const { mutateAsync: send } = api.user.confirmation.email.useSendMutation({ mutation: { gcTime: 0 } });
  const request = useSentCode({
    name: 'VerifyEmailStep - handleSendCode',
    key: 'email',
    send: (to: string) => send({ params: { email: to } }),
    onSent: () => analyticsLogEvent('profile_verification', { action: 'email_otp_get' }),
  });

  // The support team may have corrected the address since.
  const code = request.code?.to === email ? request.code : undefined;

  return (
    <KycPage {...page} isBusy={page.isBusy || request.isBusy}>
      {code ? (
        <>
          <Heading>{t('enterCode')}</Heading>
          <SentTo text={t('weHaveSentCode')} address={email} />
          <CodeEntry
            key={code.sentAt}
            name="VerifyEmailStep"
            code={code}
            channel="email"
            length={CODE_LENGTH}
            verify={api.user.confirmation.email.verify}
            onResend={() => request.run(email)}
            onDone={onDone}
          />
        </>
      ) : (
        <>
          <Heading>{t('yourEmail')}</Heading>
          <Subtitle>{t('enterEmailAddress')}</Subtitle>
          <Input
            label={t('emailInput.label')}
            placeholder={t('emailInput.placeholder')}
            value={email}
            editable={false}
            multiline
          />
          {/*
           * The address is not validated again. The backend has accepted it and the user cannot change it here, so a
           * stricter rule would lock users out.
           */}
          <MainButton disabled={!email} onPress={() => request.run(email)}>
            {t('next')}
          </MainButton>
        </>
      )}
    </KycPage>
  );
}
