import type { ConversionRate } from '@/api';
import { asSeen } from '@/core/forms/typedText';
import { i18nInstance, translate } from '@/i18n';
import {
  type ChoiceField,
  type Extra,
  type Field,
  type Option,
  type Row,
  type SavedField,
  type TextField,
  textFrom,
} from './fields';

/** The user's entries by field name. Everything else is derived from them. */
export type Values = Readonly<Record<string, unknown>>;

export interface Reading {
  /** Exactly what the request sends. */
  extra: Extra;
  /** The rows of the summary, by field name. */
  rows: Map<string, Row[]>;
  /** The selected options by field name. `undefined` for a code that is not in the list. */
  chosen: Partial<Record<string, Option>>;
  errors: Partial<Record<string, string>>;
  isValid: boolean;
  currency?: string;
  rates?: readonly ConversionRate[];
}

const isGroup = (value: unknown): value is Extra => typeof value === 'object' && value !== null;

export const valueAt = (record: Extra, path: string) =>
  path.split('.').reduce<unknown>((group, key) => (isGroup(group) ? group[key] : undefined), record);

function put(record: Extra, [key = '', ...rest]: string[], value: unknown) {
  const group = record[key];
  record[key] = rest.length === 0 ? value : put(isGroup(group) ? group : {}, rest, value);
  return record;
}

const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

export const textOf = (field: TextField | ChoiceField, values: Values) =>
  asText(values[field.name] ?? field.initial);

/** An option that the backend sends without a name is shown by its code. */
export const nameOf = ({ code, name }: Option) =>
  (typeof name === 'string' ? name : (name?.[i18nInstance.language] ?? name?.en)) || String(code);

export const listOf = ({ options }: ChoiceField) =>
  'refetch' in options ? options : { data: options, isError: false, error: null, refetch: () => {} };

/** The lists that are still needed to know the currency and the rates of the payment. The button waits for them. */
export const listsWithTerms = (fields: readonly Field[]) =>
  fields.flatMap((field) => {
    if (field.kind !== 'choice' || !field.terms) return [];
    const list = listOf(field);
    return field.isOutdated || !list.data ? { ...list, isStale: true } : [];
  });

/** The same code can appear twice in a list, so the name of the selected option is stored too. */
const pickedName = (field: ChoiceField) => `${field.name} picked`;

const englishNameOf = ({ name }: Option) => (typeof name === 'string' ? name : name?.en);

const companionsOf = ({ sends, sendsNameAs }: ChoiceField) =>
  Object.entries({ ...sends, ...(sendsNameAs && { [sendsNameAs]: englishNameOf }) });

export function optionOf(field: ChoiceField, values: Values): Option | undefined {
  const code = textOf(field, values);
  const fitting = listOf(field).data?.filter((option) => String(option.code) === code) ?? [];
  return (
    fitting.find((option) => nameOf(option) === values[pickedName(field)]) ??
    fitting.find((option) => companionsOf(field).every(([key, of]) => of(option) === values[key])) ??
    fitting[0]
  );
}

/** Whether the selected option, for example a local depositor, is no longer offered. */
export const hasLostChoice = (field: Field, values: Values) =>
  field.kind === 'choice' &&
  field.unlisted === 'missing' &&
  !!values[field.name] &&
  !optionOf(field, values) &&
  (!!listOf(field).data || listOf(field).isError);

/** The name to display. An option that is not in the list is shown by its saved name, or else by its code. */
export const chosenName = (field: ChoiceField, values: Values, option = optionOf(field, values)) =>
  option ? nameOf(option) : (field.sendsNameAs && asText(values[field.sendsNameAs])) || textOf(field, values);

/** Returns the values that change when an option is selected or cleared. */
export function picking(field: ChoiceField, option: Option | undefined, values: Values): Values {
  const emptied = asText(option?.code) === textOf(field, values) ? [] : (field.empties ?? []);
  return Object.fromEntries([
    ...emptied.map((name) => [name, undefined]),
    ...companionsOf(field).map(([key, of]) => [key, option && of(option)]),
    [field.name, option?.code],
    [pickedName(field), option && nameOf(option)],
  ]);
}

/**
 * Returns the values that a saved record sets. Fields that the record lacks are cleared, so that nothing of another
 * payee remains.
 */
export function filling(fields: readonly Field[], { fills }: SavedField, record: Extra): Values {
  const names = fields.flatMap((field) => {
    if (field.kind !== 'text' && field.kind !== 'choice') return [];
    if (fills && !fills.includes(field.name)) return [];
    return field.kind === 'text'
      ? [field.name]
      : [field.name, pickedName(field), ...companionsOf(field).map(([key]) => key)];
  });
  // Some fields appear only because of the record's values, so these keys are set too.
  return Object.fromEntries(
    [...names, ...(fills ?? Object.keys(record))].map((name) => [name, valueAt(record, name) ?? undefined]),
  );
}

interface Outcome {
  sent?: Extra;
  rows?: Row[];
  error?: string;
}

function missing(field: TextField | ChoiceField): Outcome {
  const { optional, label, requiredLabel = label, missingMessage } = field;
  if (optional) return {};
  if (missingMessage) return { error: textFrom(missingMessage) };
  return { error: translate('common:forms.errors.field_required', { field: textFrom(requiredLabel) }) };
}

function readText(field: TextField, values: Values): Outcome {
  const typed = asSeen(textOf(field, values));
  const label = textFrom(field.label);
  const error = field.rules?.map((rule) => rule(typed, label)).find(Boolean);
  if (!typed) return field.judgesEmptied && field.name in values && error ? { error } : missing(field);
  const shown = field.show?.(typed) ?? typed;
  return {
    sent: { [field.name]: field.convert ? field.convert(typed) : typed, ...field.sends },
    rows: shown ? [{ label, value: shown }] : [],
    error,
  };
}

function readChoice(field: ChoiceField, values: Values, option?: Option): Outcome {
  const code = textOf(field, values);
  if (!code || (!option && field.unlisted === 'missing')) return missing(field);
  const companions = companionsOf(field).map(
    ([key, of]) => [key, option ? of(option) : values[key]] as const,
  );
  if (!option && companions.some(([, value]) => value === undefined)) return missing(field);

  const name = chosenName(field, values, option);
  // A saved number is sent as a string if the provider's codes are strings.
  const unlisted = typeof listOf(field).data?.[0]?.code === 'string' ? code : (values[field.name] ?? code);
  return {
    sent: { [field.name]: option?.code ?? unlisted, ...Object.fromEntries(companions) },
    rows: field.rows?.({ code, name, option }) ?? [{ label: textFrom(field.label), value: name }],
  };
}

/**
 * Derives the errors, the rows of the summary and the request from the same values in one pass, so that they always
 * match.
 */
export function readFields(fields: readonly Field[], values: Values): Reading {
  const reading: Reading = { extra: {}, rows: new Map(), chosen: {}, errors: {}, isValid: true };

  for (const field of fields) {
    if (field.kind === 'saved' || field.kind === 'inset') continue;
    let outcome: Outcome;
    if (field.kind === 'constant') {
      const { name, value, shown } = field;
      outcome = {
        sent: { [name]: value },
        rows: shown && [{ label: textFrom(shown.label), value: shown.value }],
      };
    } else if (field.kind === 'text') {
      outcome = readText(field, values);
    } else {
      const option = optionOf(field, values);
      const { data, isError } = listOf(field);
      const isWaiting = field.isOutdated || (!data && !isError);
      if (isWaiting) reading.isValid = false;
      outcome = isWaiting && !option ? {} : readChoice(field, values, option);
      reading.chosen[field.name] = option;
      Object.assign(reading, option && field.terms?.(option));
    }

    for (const [path, value] of Object.entries(outcome.sent ?? {})) {
      if (value !== undefined) put(reading.extra, path.split('.'), value);
    }
    if (outcome.rows) reading.rows.set(field.name, outcome.rows);
    if (outcome.error) {
      reading.errors[field.name] = outcome.error;
      reading.isValid = false;
    }
  }
  return reading;
}
