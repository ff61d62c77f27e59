import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { api, type ConfirmedProfile } from '@/api';
import { firstAndLastName } from '@/core/forms/rules';
import { useAction } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { getSession, SessionEndedError } from '@/core/stores/auth';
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
  const { control, getFieldState, resetField, trigger } = form;
  const fullName = useWatch({ control, name: 'fullName' });
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();

  // The name that the user has saved, here or a moment ago in the browser. It stays in the cache, because a later read
  // may fail.
  const saved = profile.useGetSingleQuery({
    query: { staleTime: 0, refetchOnWindowFocus: true, gcTime: Number.POSITIVE_INFINITY },
  });
  const knownName = saved.data?.localName || [user?.firstName, user?.lastName].join(' ').trim();
  useEffect(() => {
    // A name that the user has typed stays until it is saved.
    if (!knownName || getFieldState('fullName').isDirty) return;
    resetField('fullName', { defaultValue: knownName });
    trigger('fullName');
  }, [knownName, getFieldState, resetField, trigger]);

  const save = useAction({
    name: 'EnterPersonalDetailsStep',
    perform: async () => {
      const session = getSession();
      // A name that the user has not typed must not replace one that was corrected on the web. `refetch` never rejects:
      // if the read fails, the name on the screen is sent, but not in the session of the next user.
      const latest = getFieldState('fullName').isDirty ? undefined : await saved.refetch();
      if (session !== getSession()) throw new SessionEndedError();
      const localName = latest?.data?.localName || fullName;
      await profile.update({ localName, geneder: 'none' });
      return localName;
    },
    invalidates: [profile.getSingleUrl],
    onSuccess: (localName) => {
      resetField('fullName', { defaultValue: localName });
      // The next read may fail, and the step would then offer the old name again.
      queryClient.setQueryData<ConfirmedProfile>([profile.getSingleUrl], (before) => ({
        ...before,
        localName,
      }));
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
      <MainButton
        disabled={!personalVerificationFormSchema.safeParse({ fullName }).success}
        loading={save.isBusy}
        onPress={save.run}
      >
        {t('next')}
      </MainButton>
    </KycPage>
  );
}
