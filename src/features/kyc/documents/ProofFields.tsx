import type { KycField } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, Checkbox, DatePickerInput, Input, RadioGroupFormItem, Separator, Text } from '@/ui/kit';
import { MainButton } from '../components/KycPage';
import { DocumentExampleBottomSheet } from './DocumentExampleBottomSheet';
import { KycMediaAreaNoUpload } from './KycMediaAreaNoUpload';
import { holdsData } from './section';
import type { ProofForm, useSubmitProof } from './useProofForm';

export function DocumentsRadioGroup({ form }: { form: ProofForm }) {
  const { t } = useTranslation('kyc');
  const { record, step, countryId } = form;
  if (!countryId || !step.explicitDocumentTypes) return null;
  const offered = step.explicitDocumentTypes.filter((key) => {
    const type = record.documentTypes?.[key];
    return type && (!step.dependOnCountry || type.supportedCountries?.includes(countryId));
  });
  return (
    <Box>
      <RadioGroupFormItem
        title={t('documentTypeTitle')}
        radioButtons={offered.map((key) => ({ id: key, label: key }))}
        selectedId={form.documentKey}
        disabled={!form.isEditable || form.isDocumentFixed}
        onPress={form.chooseDocument}
      />
    </Box>
  );
}

export const KycSectionFields = ({ form }: { form: ProofForm }) =>
  form.section.fields.map((field) => <KycSectionField key={field.id} form={form} field={field} />);

function KycSectionField({ form, field }: { form: ProofForm; field: KycField }) {
  const { t } = useTranslation('common');
  const label = useLocalizable()(field.displayName);
  const value = form.section.values[field.name];
  const change = (next: string | boolean) => form.setField(field.name, next);

  if (!holdsData(field)) {
    if (field.type !== 'splitter') return null;
    return label ? <Text variant="secondary16-600">{label}</Text> : <Separator />;
  }
  if (typeof value === 'boolean') {
    return (
      <Checkbox
        // `Checkbox` keeps its own state. The key remounts it when a record with another value arrives later.
        key={String(field.value)}
        title={label}
        initialValue={value}
        disabled={!form.isEditable}
        containerProps={{ gap: 's12' }}
        textComponent={
          <Text variant="secondary15-400" flex={1}>
            {label}
          </Text>
        }
        onPress={change}
      />
    );
  }
  // The pages come last. A field that is still empty when they are complete has been overlooked.
  const isOverlooked = form.isEditable && !!form.document && form.hasAllPages && !value?.trim();
  const input = {
    label,
    placeholder: label,
    editable: form.isEditable,
    errorText: isOverlooked ? { message: t('forms.errors.field_required', { field: label }) } : undefined,
    onChangeText: change,
  };
  if (field.type === 'date') return <DatePickerInput {...input} title={label} storedDay={value} />;
  return <Input {...input} value={value} keyboardType={field.type === 'number' ? 'numeric' : 'default'} />;
}

/** One upload area for each page of the chosen document. */
export function DocumentPages({ form, isAutomatic = false }: { form: ProofForm; isAutomatic?: boolean }) {
  const { t } = useTranslation('kyc');
  const pages = isAutomatic ? [...form.pages].sort((one, other) => one.order - other.order) : form.pages;
  return pages.map(({ id, name, uploaded }) => (
    <KycMediaAreaNoUpload
      key={id}
      label={isAutomatic ? name : t('dropzoneInput.label', { sides: name })}
      picked={form.picks[id]}
      storedPath={uploaded ? `${form.dossier.storedPageUrl}?pageId=${id}` : undefined}
      offersUpload={!isAutomatic || form.record.allowUploadFiles === true}
      disabled={!form.isEditable}
      awaitFile={form.awaitFile}
      onPick={(file) => form.pick(id, file)}
    />
  ));
}

interface HandInProps {
  form: ProofForm;
  submit: ReturnType<typeof useSubmitProof>;
  /** Whether everything except the pages is complete. */
  isReady: boolean;
  label: string;
}

/** The end of a form, with an example of the chosen document and the submit button. */
export function HandIn({ form, submit, isReady, label }: HandInProps) {
  if (!form.document) return null;
  return (
    <>
      <DocumentExampleBottomSheet name={form.document.name} />
      <MainButton
        disabled={!form.hasAllPages || !isReady}
        loading={submit.isBusy || form.isAwaiting}
        onPress={submit.run}
      >
        {label}
      </MainButton>
    </>
  );
}
