import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { api } from '@/api';
import { firstAndLastName } from '@/core/forms/rules';
import { useAction } from '@/core/hooks';
import { analyticsLogEvent } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { FormInput, Standstill } from '@/ui/kit';
import { Heading, KycPage, MainButton } from '../components/KycPage';
import type { WizardStepProps } from './wizardStep';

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
  const { control, getFieldState, setValue } = form;
  const fullName = useWatch({ control, name: 'fullName' });
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();

  // The name that the user has saved here, if they left the wizard before its end.
  const saved = api.user.confirmation.profile.useGetSingleQuery();
  const knownName = saved.data?.localName || [user?.firstName, user?.lastName].join(' ').trim();
  /** "Next" would replace the saved name, which has not arrived yet, by the name of the sign-up. */
  const isPremature = fullName === knownName && saved.isFetching && !saved.isError;
  useEffect(() => {
    // A name that the user has typed stays, also when they come back from a later step.
    if (!knownName || getFieldState('fullName').isDirty) return;
    setValue('fullName', knownName, { shouldValidate: true });
  }, [knownName, getFieldState, setValue]);

  const save = useAction({
    name: 'EnterPersonalDetailsStep',
    perform: () => api.user.confirmation.profile.update({ localName: fullName, geneder: 'none' }),
    outdates: [api.user.confirmation.profile.getSingleUrl],
    onSuccess: () => {
      analyticsLogEvent('profile_verification', { action: 'submit_name' });
      onDone();
    },
    onward: onDone,
  });

  return (
    <KycPage {...page}>
      <Heading>{t('personalDetailsTitle')}</Heading>
      <Standstill when={save.isBusy}>
        <FormInput
          control={control}
          name="fullName"
          label={t('fullNameInput.label')}
          placeholder={t('fullNameInput.placeholder')}
          autoCapitalize="words"
          autoComplete="name"
        />
      </Standstill>
      <MainButton
        disabled={!personalVerificationFormSchema.safeParse({ fullName }).success}
        loading={save.isBusy || isPremature}
        onPress={save.run}
      >
        {t('next')}
      </MainButton>
    </KycPage>
  );
}
