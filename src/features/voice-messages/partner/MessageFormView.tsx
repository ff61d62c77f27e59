import { type ReactNode, useState } from 'react';
import { type Control, useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { api, type Language } from '@/api';
import { useValidatedForm } from '@/core/forms/useValidatedForm';
import type { Action } from '@/core/hooks';
import { dateKit, formatDateUtc } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, FormInput, InputLock, Select, SubmitButton } from '@/ui/kit';
import { RangeInput } from '@/ui/sheets';
import { RV } from '@/ui/theme';
import type { PartnerLevels } from './messageFacts';
import { addVoiceMessageFormResolver, type MessageForm, NO_PEOPLE } from './messageForm';
import { RecipientsOptions } from './RecipientsOptions';

const FIRST_REGISTRATION = '2023-07-01';

interface MessageFormViewProps {
  initial: MessageForm;
  /** The submit button. Without `save` the form is read-only. */
  save?: { label: string; action: Action<[MessageForm]>; disabled?: boolean };
  partnerLevels?: PartnerLevels;
  /** Shown above the fields. */
  children: ReactNode;
}

/** The form of a new or a stored voice message, with all of its fields except the sound. */
export function MessageFormView({ initial, save, partnerLevels, children }: MessageFormViewProps) {
  const { t } = useTranslation('voiceMessages');
  const { control, handleSubmit, setValue, trigger, watch } = useValidatedForm(
    addVoiceMessageFormResolver,
    initial,
  );
  const [dateWasReselected, setDateWasReselected] = useState(false);
  const editable = save !== undefined;
  const stored = initial.registrationDateRange;

  const change = (values: Partial<MessageForm>) => {
    // `Object.entries` loses the type of the field names.
    for (const [name, value] of Object.entries(values)) setValue(name as keyof MessageForm, value);
    // The recipients come last. A field that was passed over shows no error until it is validated.
    trigger();
  };
  const changeRange = (registrationDateRange: MessageForm['registrationDateRange']) => {
    setDateWasReselected(true);
    change({ registrationDateRange, ...NO_PEOPLE });
  };

  return (
    <InputLock when={!!save?.action.isBusy}>
      <KeyboardAwareScrollView
        bottomOffset={RV(20)}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Box gap="s20" paddingVertical="s16">
          {children}
          <FormInput
            control={control}
            name="title"
            label={t('addMessagesForm.title')}
            placeholder={t('addMessagesForm.titlePlaceholder')}
            autoCapitalize="sentences"
            multiline
            scrollEnabled={false}
            editable={editable}
            style={styles.title}
          />
          <SelectVoiceLanguageBottomSheet control={control} editable={editable} />
          <RangeInput
            label={t('addMessagesForm.registrationDateRange')}
            minDate={dateKit(FIRST_REGISTRATION).toDate()}
            defaultRangeValue={
              stored
                ? [stored.from, stored.to].map((day) => formatDateUtc(day, 'DD/MM/YYYY')).join(' - ')
                : ''
            }
            showClearButton
            disabled={!editable}
            onChange={changeRange}
            onReset={() => changeRange(null)}
          />
          <RecipientsOptions
            form={watch()}
            onChange={change}
            editable={editable}
            partnerLevels={dateWasReselected ? undefined : partnerLevels}
          />
        </Box>
      </KeyboardAwareScrollView>
      {save ? (
        <SubmitButton
          control={control}
          marginTop="s8"
          marginBottom="s20"
          disabled={save.disabled}
          onPress={handleSubmit((form) => save.action.run(form))}
        >
          {save.label}
        </SubmitButton>
      ) : null}
    </InputLock>
  );
}

function SelectVoiceLanguageBottomSheet({
  control,
  editable,
}: {
  control: Control<MessageForm, unknown, MessageForm>;
  editable: boolean;
}) {
  const { t } = useTranslation('voiceMessages');
  const { field, fieldState } = useController({ control, name: 'languages' });
  const query = api.def.user.language.useGetLanguageQuery({ query: { staleTime: 0 } });
  const languages = query.data?.languages ?? [];
  return (
    <Select
      isMulti
      isMultilineInput
      showSelectAll
      label={t('addMessagesForm.recepientsLanguage')}
      bottomSheetLabel={t('addMessagesForm.recepientsLanguage')}
      placeholder={t('addMessagesForm.recepientsLanguagePlaceholder')}
      disabled={!editable}
      invalid={fieldState.invalid}
      errorText={fieldState.error?.message}
      query={query}
      data={languages}
      value={languages.filter(({ id }) => field.value?.includes(id))}
      getOptionLabel={({ fullName }: Language) => fullName}
      getOptionValue={({ id }: Language) => id}
      onChange={(chosen: Language[]) => {
        field.onChange(chosen.map(({ id }) => id));
        field.onBlur();
      }}
    />
  );
}

const styles = StyleSheet.create({ title: { minHeight: 48 } });
