import type { ConversionRate } from '@/api';
import { i18nInstance, translate } from '@/i18n';
import {
  type ChoiceField,
  type Extra,
  type Field,
  type Option,
  type Row,
  type SavedField,
  say,
  type TextField,
} from './fields';

/** What the person has put into the fields, by their names. All else is worked out from it. */
export type Values = Readonly<Record<string, unknown>>;

export interface Reading {
  /** Exactly what travels. */
  extra: Extra;
  /** What the summary says of it, by field. */
  rows: Map<string, Row[]>;
  /** The options of the choice fields, where the list has them. */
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

/** What came from the backend without a name goes by its code. */
export const nameOf = ({ code, name }: Option) =>
  (typeof name === 'string' ? name : (name?.[i18nInstance.language] ?? name?.en)) || String(code);

export const listOf = ({ options }: ChoiceField) =>
  'refetch' in options ? options : { data: options, isError: false, refetch: () => {} };

/** A code may stand twice in a list, so the name of the picked row is kept beside it. */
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

/** As it is shown. What the list lacks goes by its saved name, or else by its code. */
export const chosenName = (field: ChoiceField, values: Values, option = optionOf(field, values)) =>
  option ? nameOf(option) : (field.sendsNameAs && asText(values[field.sendsNameAs])) || textOf(field, values);

/** The values that change when an option is picked, or the choice is taken back. */
export function picking(field: ChoiceField, option: Option | undefined, values: Values): Values {
  const emptied = asText(option?.code) === textOf(field, values) ? [] : (field.empties ?? []);
  return Object.fromEntries([
    ...emptied.map((name) => [name, undefined]),
    ...companionsOf(field).map(([key, of]) => [key, option && of(option)]),
    [field.name, option?.code],
    [pickedName(field), option && nameOf(option)],
  ]);
}

/** The values that a saved record brings. What it lacks is emptied: nothing of another payee stays. */
export function filling(fields: readonly Field[], { fills }: SavedField, record: Extra): Values {
  const names = fields.flatMap((field) => {
    if (field.kind !== 'text' && field.kind !== 'choice') return [];
    if (fills && !fills.includes(field.name)) return [];
    return field.kind === 'text'
      ? [field.name]
      : [field.name, pickedName(field), ...companionsOf(field).map(([key]) => key)];
  });
  // A field may come into the list only through what the record brings.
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
  if (missingMessage) return { error: say(missingMessage) };
  return { error: translate('common:forms.errors.field_required', { field: say(requiredLabel) }) };
}

function readText(field: TextField, values: Values): Outcome {
  const typed = textOf(field, values);
  const label = say(field.label);
  const error = field.rules?.map((rule) => rule(typed, label)).find(Boolean);
  if (!typed.trim()) return field.judgesEmptied && field.name in values && error ? { error } : missing(field);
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
  // A saved number must not travel as one where the provider's codes are texts.
  const unlisted = typeof listOf(field).data?.[0]?.code === 'string' ? code : (values[field.name] ?? code);
  return {
    sent: { [field.name]: option?.code ?? unlisted, ...Object.fromEntries(companions) },
    rows: field.rows?.({ code, name, option }) ?? [{ label: say(field.label), value: name }],
  };
}

/** One reading gives what is judged, what is shown and what is sent, so the three cannot differ. */
export function readFields(fields: readonly Field[], values: Values): Reading {
  const reading: Reading = { extra: {}, rows: new Map(), chosen: {}, errors: {}, isValid: true };

  for (const field of fields) {
    if (field.kind === 'saved' || field.kind === 'inset') continue;
    let outcome: Outcome;
    if (field.kind === 'constant') {
      const { name, value, shown } = field;
      outcome = { sent: { [name]: value }, rows: shown && [{ label: say(shown.label), value: shown.value }] };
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
