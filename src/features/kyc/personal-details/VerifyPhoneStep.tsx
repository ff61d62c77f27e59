import { useEffect, useState } from 'react';
import { api } from '@/api';
import { useAction, useKeyboard, useSentCode } from '@/core/hooks';
import { setNewPhone, useUserInfo } from '@/core/stores/userInfo';
import { analyticsLogEvent, formatPhone, validatePhoneNumber } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { combineQueries, InputLock, PhoneInput, QueryView, Spinner } from '@/ui/kit';
import { Heading, KycPage, MainButton, Subtitle } from '../components/KycPage';
import { CodeEntry, SentTo } from './CodeEntry';
import type { WizardStepProps } from './wizardStep';

const NAME = 'VerifyPhoneStep';

export function VerifyPhoneStep({ page, onDone }: WizardStepProps) {
  const { t } = useTranslation('personalDetails');
  const { phone: phoneApi } = api.user.confirmation;
  const user = api.def.user.user.useGetCurrentUserInfoQuery();
  const needsCode = phoneApi.useIsVerificationRequiredQuery();
  const { data: record } = api.user.kyc.useGetSingleQuery();

  const [chosenCountryId, chooseCountry] = useState<number>();
  const [typed, setTyped] = useState<ReturnType<typeof validatePhoneNumber>>();
  // A number is invalid until its last digit is typed, so the message waits until the user has left the field.
  const [isTyping, setTyping] = useState(false);
  const { isKeyboardShown } = useKeyboard();
  // On Android, the field keeps the focus when the user closes the keyboard, which covers the button.
  useEffect(() => setTyping(isKeyboardShown), [isKeyboardShown]);
  const isConfirmed = user.data?.confirmation?.phone === true;

  const request = useSentCode({
    name: NAME,
    key: 'phone',
    send: ({ phone, countryId }: { phone: string; countryId: number }) =>
      phoneApi.generatePin(phone, countryId),
    onSent: () => analyticsLogEvent('profile_verification', { action: 'phone_otp_get' }),
  });
  // The step always begins with the number, so that the user can correct it. If it stays the same, the code that was
  // already sent to it is still valid.
  const [submitted, submit] = useState<string>();
  const code = !isConfirmed && request.code?.to.phone === submitted ? request.code : undefined;
  const [newPhone] = useState(useUserInfo.getState().newPhone);
  const known = (!isConfirmed && newPhone) || user.data;
  const knownPhone = known?.phone ?? '';
  const phone = typed ? typed.e164PhoneNumber : knownPhone;
  const countryId = chosenCountryId ?? known?.countryId ?? 0;
  const verification = phoneApi.useGetVerificationTypeQuery(countryId, {
    query: { queryKey: [countryId], enabled: !!countryId },
  });

  const save = useAction({
    name: NAME,
    key: 'save',
    perform: () => phoneApi.save(phone, countryId),
    invalidates: [api.def.user.user.getCurrentUserInfoUrl, api.user.profile.getCurrentUserProfileUrl],
    onSuccess: onDone,
    onward: onDone,
  });
  const goOn = (isCodeNeeded: boolean) => {
    if (isConfirmed) return onDone();
    setNewPhone(phone === user.data?.phone ? undefined : { phone, countryId });
    if (!isCodeNeeded) return save.run();
    submit(phone);
    if (request.code?.to.phone !== phone) request.run({ phone, countryId });
  };

  return (
    <KycPage {...page} isBusy={page.isBusy || request.isBusy}>
      <Heading>{t('personalDetailsTitle')}</Heading>
      {code ? (
        <>
          <SentTo text={t('weHaveSentSms')} address={formatPhone(code.to.phone)} />
          {verification.isLoading ? (
            <Spinner />
          ) : (
            <CodeEntry
              key={code.sentAt}
              name={NAME}
              code={code}
              channel="phone"
              length={verification.data?.codeLength || undefined}
              verify={phoneApi.verifyPin}
              onResend={() => request.run(code.to)}
              onVerified={() => analyticsLogEvent('profile_verification', { action: 'phone_verified' })}
              onDone={onDone}
            />
          )}
        </>
      ) : (
        <QueryView query={combineQueries(user, needsCode)}>
          {([, isCodeNeeded]) => (
            <>
              <Subtitle>{t('enterPhoneNumber')}</Subtitle>
              <InputLock when={save.isBusy}>
                <PhoneInput
                  key={String(isConfirmed)}
                  label={t('enterPhoneInput.label')}
                  placeholder={t('enterPhoneInput.label')}
                  value={knownPhone}
                  editable={!isConfirmed}
                  // A stored number keeps its own calling code. The country of the documents is only the default for
                  // a new number.
                  selectedCountryId={chosenCountryId ?? (knownPhone ? undefined : record?.countryId)}
                  onCountrySelect={({ id }) => chooseCountry(id)}
                  onChangePhone={(code, number) => setTyped(validatePhoneNumber(code, number))}
                  onFocus={() => setTyping(true)}
                  onBlur={() => setTyping(false)}
                  errorText={
                    typed?.error === 'INVALID' && !isTyping
                      ? { message: t('common:forms.errors.invalidPhoneNumber') }
                      : undefined
                  }
                />
              </InputLock>
              <MainButton
                disabled={!phone || !countryId}
                loading={save.isBusy}
                onPress={() => goOn(isCodeNeeded)}
              >
                {t('next')}
              </MainButton>
            </>
          )}
        </QueryView>
      )}
    </KycPage>
  );
}
