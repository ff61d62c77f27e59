import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { api } from '@/api';
import { firstAndLastName } from '@/core/forms/rules';
import { useAction, useKeyboard } from '@/core/hooks';
import { getSession, SessionEndedError } from '@/core/stores/auth';
import { setSavedName, useUserInfo } from '@/core/stores/userInfo';
import { analyticsLogEvent } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { FormInput, InputLock } from '@/ui/kit';
import { Heading, KycPage, MainButton } from '../components/KycPage';
import type { WizardStepProps } from './wizardStep';

const { profile } = api.user.confirmation;

const personalVerificationFormSchema = z.object({
  fullName: firstAndLastName('personalDetails:fullNameInput.label'),
});

/**
 * The form validates the name only when the field loses the focus, because a name is invalid until its second word is
 * typed.
 */
export const useNameForm = () =>
  useForm({
    resolver: zodResolver(personalVerificationFormSchema),
    mode: 'onBlur',
    defaultValues: { fullName: '' },
  });

export function EnterPersonalDetailsStep({
  page,
  form,
  onDone,
}: WizardStepProps & { form: ReturnType<typeof useNameForm> }) {
  const { t } = useTranslation('personalDetails');
  const { clearErrors, control, getFieldState, resetField, trigger } = form;
  const fullName = useWatch({ control, name: 'fullName' });
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();

  // The name that the user has saved, perhaps a moment ago in the browser. It stays in the cache, because a later read
  // may fail.
  const record = profile.useGetSingleQuery({
    query: { staleTime: 0, refetchOnWindowFocus: true, gcTime: Number.POSITIVE_INFINITY },
  });
  const recordedName = record.data?.localName;
  const saved = useUserInfo(({ savedName }) => savedName);
  const latestOf = (recorded?: string) => (recorded && recorded !== saved?.replaced ? recorded : saved?.name);
  useEffect(() => {
    // The record now has the saved name, or one from the web. If it returns to the old name, that is a correction too.
    if (saved && recordedName && recordedName !== saved.replaced) setSavedName(undefined);
  }, [recordedName, saved]);

  const knownName = latestOf(recordedName) || [user?.firstName, user?.lastName].join(' ').trim();
  useEffect(() => {
    // A name that the user has typed stays until it is saved.
    if (!knownName || getFieldState('fullName').isDirty) return;
    resetField('fullName', { defaultValue: knownName });
    trigger('fullName');
  }, [knownName, getFieldState, resetField, trigger]);

  const { isKeyboardShown } = useKeyboard();
  useEffect(() => {
    // On Android, the field keeps the focus when the user closes the keyboard, which covers the button.
    if (!isKeyboardShown && getFieldState('fullName').isDirty) trigger('fullName');
  }, [isKeyboardShown, getFieldState, trigger]);

  const isComplete = personalVerificationFormSchema.safeParse({ fullName }).success;
  useEffect(() => {
    // The form would show the message until the field loses the focus.
    if (isComplete) clearErrors('fullName');
  }, [isComplete, clearErrors]);

  const save = useAction({
    name: 'EnterPersonalDetailsStep',
    perform: async () => {
      const session = getSession();
      const isTyped = getFieldState('fullName').isDirty;
      // `refetch` never rejects: if the read fails, the name on the screen is sent, but not in the session of the next
      // user.
      const replaced = (await record.refetch()).data?.localName;
      if (session !== getSession()) throw new SessionEndedError();
      // A name that the user has not typed must not replace one that was corrected on the web.
      const name = (!isTyped && latestOf(replaced)) || fullName;
      await profile.update({ localName: name, geneder: 'none' });
      return { name, replaced };
    },
    invalidates: [profile.getSingleUrl],
    onSuccess: (savedName) => {
      resetField('fullName', { defaultValue: savedName.name });
      setSavedName(savedName);
      analyticsLogEvent('profile_verification', { action: 'submit_name' });
      onDone();
    },
    onward: onDone,
  });

  return (
    <KycPage {...page}>
      <Heading>{t('personalDetailsTitle')}</Heading>
      <InputLock when={save.isBusy}>
        <FormInput
          control={control}
          name="fullName"
          label={t('fullNameInput.label')}
          placeholder={t('fullNameInput.placeholder')}
          autoCapitalize="words"
          autoComplete="name"
        />
      </InputLock>
      <MainButton disabled={!isComplete} loading={save.isBusy} onPress={save.run}>
        {t('next')}
      </MainButton>
    </KycPage>
  );
}
