import type { ReactNode } from 'react';
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';
import type { ConversionRate } from '@/api';
import { isRTL, type TextKey, translate } from '@/i18n';
import type { Read } from '@/ui/kit';

/** A translation key, or a function for other texts. Both are resolved when the text is shown. */
export type Words = TextKey | (() => string);

export const textFrom = (words: Words) => (typeof words === 'function' ? words() : translate(words));

/** A row of the summary. */
export interface Row {
  label: string;
  value: string;
}

/** The provider's part of a request. The backend also saves it with each withdrawal. */
export type Extra = Record<string, unknown>;

export interface Captions {
  label: Words;
  placeholder?: Words;
  /** The name of the field in the "required" message. Default: `label`. */
  requiredLabel?: Words;
  /** Replaces the whole "required" message. */
  missingMessage?: Words;
}

interface InputField extends Captions {
  /** The key in `extra`. A dotted name addresses a nested object. */
  name: string;
  /** An empty optional field is not sent. */
  optional?: boolean;
  /** The value until the user or saved details change it. */
  initial?: string;
}

/** Returns the error message if the text is invalid. */
export type Rule = (text: string, label: string) => string | undefined;

export interface TextField extends InputField, Pick<TextInputProps, 'autoComplete' | 'autoCapitalize'> {
  kind: 'text';
  keyboard?: KeyboardTypeOptions;
  rules?: readonly Rule[];
  /** After the user has cleared the field, it shows the message of its rules instead of the "required" message. */
  judgesEmptied?: boolean;
  readOnly?: boolean;
  /** Shown in small print below the input. */
  note?: Words;
  /** Converts the typed text into the value that is sent. Default: the text itself. */
  convert?(text: string): unknown;
  /** Formats the typed text for the summary. An empty string hides the row. */
  show?(text: string): string;
  /** Additional entries of `extra`, which are sent only while the field is filled. */
  sends?: Extra;
}

export interface Option {
  code: string | number;
  /** One text for all languages, or texts by language. A missing language falls back to English. */
  name?: string | ({ en: string } & Partial<Record<string, string>>) | null;
}

export interface ChoiceField<Of extends Option = Option> extends InputField {
  kind: 'choice';
  /** A fixed list, or the query that loads the list. */
  options: readonly Of[] | Read<readonly Of[]>;
  /** The list is about to be replaced. The user cannot continue until the new list is loaded. */
  isOutdated?: boolean;
  disabled?: boolean;
  /**
   * With `missing`, a saved code that is not in the list counts as empty. By default, the code itself is shown and
   * sent.
   */
  unlisted?: 'missing';
  /** Additional entries of `extra`, which are derived from the selected option. */
  sends?: Record<string, { of(option: Of): unknown }['of']>;
  /**
   * The key of `extra` for the option's English name. A saved code that is not in the list is shown with the name
   * that was saved under this key.
   */
  sendsNameAs?: string;
  /** The names of the fields that are cleared when another option is selected. */
  empties?: readonly string[];
  /** Returns the rows of the summary. Default: one row with the field's label and the option's name. */
  rows?(shown: { code: string; name: string; option?: Of }): Row[];
  /** For an option that determines the currency or the exchange rates of the payment. */
  terms?(option: Of): { currency?: string; rates?: readonly ConversionRate[] };
}

/** A value that is sent without asking the user. With `shown` it is also a row in the form and on the summary. */
interface ConstantField {
  kind: 'constant';
  name: string;
  value: unknown;
  shown?: { label: Words; value: string };
}

/** The button that fills the form from the details of an earlier payment. */
export interface SavedField {
  kind: 'saved';
  /** The key whose value labels a record in the list. Records without this value are not listed. */
  by: string;
  /** The names of the fields that a record fills. Default: all fields. */
  fills?: readonly string[];
  /** Replaces the method's saved withdrawal details. */
  records?: readonly Extra[];
  filter?(record: Extra): boolean;
  getLabel?(record: Extra): string;
  disabled?: boolean;
}

/** A heading, a hint or a panel between the inputs. */
interface Inset {
  kind: 'inset';
  content: ReactNode;
}

export type Field = TextField | ChoiceField | ConstantField | SavedField | Inset;

type Settings<Of> = Omit<Of, 'kind' | 'name' | 'options' | keyof Captions> & Partial<Captions>;

export const text = (name: string, captions: Captions, settings?: Settings<TextField>): TextField => ({
  kind: 'text',
  name,
  ...captions,
  ...settings,
});

export const choice = <Of extends Option>(
  name: string,
  captions: Captions,
  options: ChoiceField<Of>['options'],
  settings?: Settings<ChoiceField<Of>>,
): ChoiceField<Of> => ({ kind: 'choice', name, options, ...captions, ...settings });

export const constant = (name: string, value: unknown, shown?: ConstantField['shown']): ConstantField => ({
  kind: 'constant',
  name,
  value,
  shown,
});

export const saved = (by: string, settings?: Omit<SavedField, 'kind' | 'by'>): SavedField => ({
  kind: 'saved',
  by,
  ...settings,
});

export const inset = (content: ReactNode): Inset => ({ kind: 'inset', content });

type GroupOf<Key> = Key extends `paymentSystems:${infer Group}.label`
  ? `paymentSystems:${Group}.placeholder` extends TextKey
    ? Group
    : never
  : never;

/** Returns the label and the placeholder of a group in the `paymentSystems` texts, for example `captions('bank')`. */
export const captions = (group: GroupOf<TextKey>): Captions => ({
  label: `paymentSystems:${group}.label`,
  placeholder: `paymentSystems:${group}.placeholder`,
});

/** Creates options whose name is also their code. */
export const plainOptions = (names: readonly string[]) => names.map((name) => ({ code: name, name }));

/** The `rows` of a choice field: the code, and the name if the option is in the list. */
export const codeAndListedName =
  (codeLabel: Words, nameLabel: Words) =>
  ({ code, name, option }: { code: string; name: string; option?: Option }): Row[] => [
    { label: textFrom(codeLabel), value: code },
    ...(option ? [{ label: textFrom(nameLabel), value: name }] : []),
  ];

export const matches =
  (pattern: RegExp, message: Words): Rule =>
  (typed) =>
    pattern.test(typed) ? undefined : textFrom(message);

export const lettersAndDigits = matches(/^[a-zA-Z0-9]+$/, 'common:forms.errors.symbol_disallowed');

/** Adds a left-to-right mark. Without it, a leading plus would move to the other end within an Arabic sentence. */
const fromLeft = (format: string) => (isRTL ? `\u200E${format}` : format);

/** `format` is the pattern that the error message shows as an example. */
export const inFormat =
  (check: { test(text: string): boolean }, format: string): Rule =>
  (typed, name) =>
    check.test(typed)
      ? undefined
      : translate('paymentSystems:errors.invalid_format', { name, format: fromLeft(format) });
