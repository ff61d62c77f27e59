import type { ReactNode } from 'react';
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';
import type { ConversionRate } from '@/api';
import { isRTL, type TextKey, translate } from '@/i18n';
import type { Read } from '@/ui/kit';

/** The key of a text, or a function for any other words. Either is looked up when it is shown. */
export type Words = TextKey | (() => string);

export const say = (words: Words) => (typeof words === 'function' ? words() : translate(words));

/** A line of the summary. */
export interface Row {
  label: string;
  value: string;
}

/** The provider's part of a request, or of an earlier one that the backend has kept. */
export type Extra = Record<string, unknown>;

export interface Captions {
  label: Words;
  placeholder?: Words;
  /** Names the field in the message that asks for it, where that is not its label. */
  requiredLabel?: Words;
  /** Takes the place of that whole message. */
  missingMessage?: Words;
}

interface InputField extends Captions {
  /** Its key in `extra`; a dotted one lies in a group. */
  name: string;
  /** Left empty it does not travel. */
  optional?: boolean;
  /** Stands there until the person or saved details put something else. */
  initial?: string;
}

/** Gives the message of a text that breaks it. */
export type Rule = (text: string, label: string) => string | undefined;

export interface TextField extends InputField, Pick<TextInputProps, 'autoComplete' | 'autoCapitalize'> {
  kind: 'text';
  keyboard?: KeyboardTypeOptions;
  rules?: readonly Rule[];
  /** Typed into and emptied, it shows the message of its rules and not that it is required. */
  judgesEmptied?: boolean;
  readOnly?: boolean;
  /** In small print under the input. */
  note?: Words;
  /** For the rare value that does not travel as the text typed. */
  convert?(text: string): unknown;
  /** How the summary words such a value; an empty text gives no line. */
  show?(text: string): string;
  /** Further keys of `extra` that travel while the field is filled. */
  sends?: Extra;
}

export interface Option {
  code: string | number;
  /** The same in every language, or by language with English for all others. */
  name?: string | ({ en: string } & Partial<Record<string, string>>) | null;
}

export interface ChoiceField<Of extends Option = Option> extends InputField {
  kind: 'choice';
  /** A fixed list, or the query of one. */
  options: readonly Of[] | Read<readonly Of[]>;
  /** The list is about to be replaced: the payment waits for the new one. */
  isOutdated?: boolean;
  disabled?: boolean;
  /** What becomes of a saved code that the list lacks. Unless "missing", it shows as the code and travels. */
  unlisted?: 'travels' | 'missing';
  /** Further keys of `extra` that follow from the option. */
  sends?: Record<string, { of(option: Of): unknown }['of']>;
  /** The key of `extra` for the option's English name. A saved code that the list lacks goes by the name saved there. */
  sendsNameAs?: string;
  /** Fields that lose their value when another option is chosen. */
  empties?: readonly string[];
  /** Its lines on the summary, when they are not its label with the option's name. */
  rows?(shown: { code: string; name: string; option?: Of }): Row[];
  /** For an option that decides in which of the method's currencies, or at what rates, the money goes. */
  terms?(option: Of): { currency?: string; rates?: readonly ConversionRate[] };
}

/** Travels without being asked. With `shown` it is a line of the form and of the summary. */
export interface ConstantField {
  kind: 'constant';
  name: string;
  value: unknown;
  shown?: { label: Words; value: string };
}

/** The button that fills the fields from the details of an earlier payment. */
export interface SavedField {
  kind: 'saved';
  /** The key by whose value the records are listed. */
  by: string;
  /** The fields that a record fills; all unless given. */
  fills?: readonly string[];
  /** Other records than the method's saved withdrawal details. */
  records?: readonly Extra[];
  filter?(record: Extra): boolean;
  getLabel?(record: Extra): string;
  disabled?: boolean;
}

/** A heading, a hint or a panel between the inputs. */
export interface Inset {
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

/** The label and placeholder that stand together in the providers' texts: `captions('bank')`. */
export const captions = (group: GroupOf<TextKey>): Captions => ({
  label: `paymentSystems:${group}.label`,
  placeholder: `paymentSystems:${group}.placeholder`,
});

/** Options that travel as they read. */
export const plainOptions = (names: readonly string[]) => names.map((name) => ({ code: name, name }));

/** The `rows` of a choice: its code, and its name where the list has it. */
export const codeAndListedName =
  (codeLabel: Words, nameLabel: Words) =>
  ({ code, name, option }: { code: string; name: string; option?: Option }): Row[] => [
    { label: say(codeLabel), value: code },
    ...(option ? [{ label: say(nameLabel), value: name }] : []),
  ];

export const matches =
  (pattern: RegExp, message: Words): Rule =>
  (typed) =>
    pattern.test(typed) ? undefined : say(message);

export const lettersAndDigits = matches(/^[a-zA-Z0-9]+$/, 'common:forms.errors.symbol_disallowed');

/** Within an Arabic sentence a leading plus would stand at the wrong end. */
const fromLeft = (format: string) => (isRTL ? `\u200E${format}` : format);

/** `format` is the picture of a good value that the message shows. */
export const inFormat =
  (check: { test(text: string): boolean }, format: string): Rule =>
  (typed, name) =>
    check.test(typed)
      ? undefined
      : translate('paymentSystems:errors.invalid_format', { name, format: fromLeft(format) });
