import { useEffect } from 'react';
import { useTranslation } from '@/i18n';
import { Box, Icon, InfoItem, Input, LoadingFailed, QueryView, Select, Text } from '@/ui/kit';
import { useTheme } from '@/ui/theme';
import {
  type ChoiceField,
  type Extra,
  type Field,
  type SavedField,
  type TextField,
  textFrom,
} from './fields';
import {
  chosenName,
  filling,
  hasLostChoice,
  listOf,
  nameOf,
  optionOf,
  picking,
  textOf,
  type Values,
  valueAt,
} from './readFields';
import { useSavedDetails } from './savedDetails';

export interface FieldsForm {
  fields: readonly Field[];
  values: Values;
  change(values: Values): void;
  /** Returns the error of a field that was touched or has a value. */
  errorOf(name: string): string | undefined;
  touch(name: string): void;
}

interface Props<Of> {
  field: Of;
  form: FieldsForm;
}

/** The inputs of a provider's fields on the amount step. */
export function FieldInputs({ form, pspId }: { form: FieldsForm; pspId: number }) {
  return form.fields.map((field, index) => {
    const key = 'name' in field ? field.name : `${field.kind} ${index}`;
    switch (field.kind) {
      case 'text':
        return <TextInput key={key} field={field} form={form} />;
      case 'choice':
        return <ChoiceInput key={key} field={field} form={form} />;
      case 'saved':
        return <SelectFromSavedButton key={key} field={field} form={form} pspId={pspId} />;
      case 'constant':
        return (
          field.shown && <InfoItem key={key} name={textFrom(field.shown.label)} value={field.shown.value} />
        );
      default:
        return field.content ? <Box key={key}>{field.content}</Box> : null;
    }
  });
}

function TextInput({ field, form }: Props<TextField>) {
  const { name, label, placeholder, keyboard, readOnly, note } = field;
  return (
    <Box gap="s4">
      <Input
        label={textFrom(label)}
        placeholder={placeholder && textFrom(placeholder)}
        keyboardType={keyboard}
        autoComplete={field.autoComplete}
        autoCapitalize={field.autoCapitalize}
        autoCorrect={false}
        editable={!readOnly}
        value={textOf(field, form.values)}
        errorText={{ message: form.errorOf(name) }}
        onChangeText={(typed) => form.change({ [name]: typed })}
        onBlur={() => form.touch(name)}
      />
      {note && (!readOnly || textOf(field, form.values) === field.initial) && (
        <Text variant="secondary12-400" color="grayTitles">
          {textFrom(note)}
        </Text>
      )}
    </Box>
  );
}

function ChoiceInput({ field, form }: Props<ChoiceField>) {
  const list = listOf(field);
  const option = optionOf(field, form.values);
  const error = form.errorOf(field.name);
  const dropsUnlisted = field.unlisted === 'missing';

  // Clears a choice that is no longer offered. Otherwise it would be selected again as soon as a later list contains
  // it.
  const isGone = hasLostChoice(field, form.values);
  useEffect(() => {
    if (isGone) form.change(picking(field, undefined, form.values));
  });

  return (
    <Box>
      <Select
        label={textFrom(field.label)}
        bottomSheetLabel={textFrom(field.label)}
        placeholder={field.placeholder && textFrom(field.placeholder)}
        data={list.data ?? []}
        value={option ?? null}
        inputValue={option || !dropsUnlisted ? chosenName(field, form.values) : ''}
        getOptionLabel={nameOf}
        getOptionValue={(row) => `${row.code} ${nameOf(row)}`}
        isLoading={field.isOutdated || (!list.data && !list.isError)}
        disabled={field.disabled || !list.data}
        invalid={!!error}
        errorText={error}
        onChange={(picked) => form.change(picking(field, picked, form.values))}
      />
      {!field.terms && (
        <QueryView
          query={list}
          waiting={null}
          // Without an option the user could never continue.
          empty={'refetch' in field.options && <LoadingFailed onRetry={list.refetch} />}
        />
      )}
    </Box>
  );
}

function SelectFromSavedButton({ field, form, pspId }: Props<SavedField> & { pspId: number }) {
  const { t } = useTranslation('payments');
  const { colors } = useTheme();
  const ofMethod = useSavedDetails(pspId, !field.records);
  const keyOf = (record: Extra) => String(valueAt(record, field.by) ?? '');
  const records = (field.records ?? ofMethod ?? []).filter(
    (record) => keyOf(record) && (field.filter?.(record) ?? true),
  );
  if (records.length === 0 && !field.records) return null;

  // Several records can have the same label, for example the same bank. The selected one is the record whose values
  // are in the form.
  const listed = records.filter((record) => keyOf(record) === String(form.values[field.by] ?? ''));
  const isInForm = (record: Extra) =>
    Object.entries(filling(form.fields, field, record)).every(([name, value]) => form.values[name] === value);

  return (
    <Select
      data={records}
      value={listed.find(isInForm) ?? listed[0] ?? null}
      getOptionLabel={field.getLabel ?? keyOf}
      getOptionValue={(record) => records.indexOf(record)}
      disabled={field.disabled}
      onChange={(record) => form.change(filling(form.fields, field, record))}
      customComponent={
        <Box flex={1} flexDirection="row" alignItems="center" justifyContent="center" gap="s6" padding="s4">
          <Text variant="secondary16-500" color="green">
            {t('select_from_saved_ones')}
          </Text>
          <Icon name="ChevronDown" width={20} height={20} color={colors.green} />
        </Box>
      }
    />
  );
}
