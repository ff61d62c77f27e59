import type { ReactElement } from 'react';
import type { en } from './locales/en';

/** What the compiler knows of the texts: which keys there are, and what each one wants filled in. */

type Tables = typeof en;

export type Namespace = keyof Tables;

type PathsOf<Table> = {
  [Name in keyof Table & string]: Table[Name] extends string ? Name : `${Name}.${PathsOf<Table[Name]>}`;
}[keyof Table & string];

type Paths = { [Name in Namespace]: PathsOf<Tables[Name]> };

/** A key of one namespace without its name, as "alerts.cancel" in `common`. */
export type TextPath<Name extends Namespace> = Name extends Namespace
  ? Exclude<Paths[Name], `${string}_plural`>
  : never;

/** A full key, as "common:alerts.cancel". Its plural form is for the runtime alone to choose. */
export type TextKey = { [Name in Namespace]: `${Name}:${TextPath<Name>}` }[Namespace];

type TextAt<Table, Path> = Path extends keyof Table
  ? Table[Path]
  : Path extends `${infer Name}.${infer Rest}`
    ? Name extends keyof Table
      ? TextAt<Table[Name], Rest>
      : never
    : never;

/** The text under a full key and its plural form, if it has one. */
type TextOf<Key> = Key extends `${infer Name extends Namespace}:${infer Path}`
  ? TextAt<Tables[Name], Path | `${Path}_plural`>
  : never;

type HasPlural<Key> = Key extends `${infer Name extends Namespace}:${infer Path}`
  ? `${Path}_plural` extends Paths[Name]
    ? true
    : false
  : false;

/** Slots that the runtime fills by itself from the app's settings. */
export type SettingSlot = 'contactEmail' | 'copyTradingTermsUrl';

type SlotsOf<Text> = Text extends `${string}{{${infer Slot}}}${infer Rest}` ? Slot | SlotsOf<Rest> : never;

type TagsOf<Text> = Text extends `${string}</${infer Tag}>${infer Rest}` ? Tag | TagsOf<Rest> : never;

type Value = string | number;

type FullKey<Key extends string, Bound extends Namespace> = Key extends `${string}:${string}`
  ? Key
  : `${Bound}:${Key}`;

// Of several possible keys it is enough to serve one; a key of which nothing is known asks for nothing.

type ValuesOf<Key extends string, Bound extends Namespace> = TextKey extends Key
  ? Partial<Record<string, Value>>
  : Key extends string
    ? Record<Exclude<SlotsOf<TextOf<FullKey<Key, Bound>>>, SettingSlot>, Value> &
        (HasPlural<FullKey<Key, Bound>> extends true ? { count: number } : unknown)
    : never;

type ComponentsOf<Key extends string, Bound extends Namespace> = TextKey extends Key
  ? Partial<Record<string, ReactElement>>
  : Key extends string
    ? Record<TagsOf<TextOf<FullKey<Key, Bound>>>, ReactElement>
    : never;

type Arguments<Values> = object extends Values ? [values?: Values] : [values: Values];

type Property<Name extends string, Values> = object extends Values
  ? { [Own in Name]?: Values }
  : { [Own in Name]: Values };

/** Takes full keys and, bound to a namespace, the keys of that namespace by their path alone. */
export interface Lookup<Bound extends Namespace = never> {
  <Key extends TextKey | TextPath<Bound>>(key: Key, ...values: Arguments<ValuesOf<Key, Bound>>): string;
  readonly ns?: readonly [Bound, ...Namespace[]];
}

/** What a text with tags needs to be drawn: its key, the values of its slots, a component for each tag. */
export type RichText<Key extends string, Bound extends Namespace> = {
  i18nKey: Key;
  /** Lets the key be one of the lookup's own namespace. */
  t?: Lookup<Bound>;
} & (Key extends TextKey | TextPath<Bound> ? unknown : { i18nKey: TextKey | TextPath<Bound> }) &
  Property<'values', ValuesOf<Key, Bound>> &
  Property<'components', ComponentsOf<Key, Bound>>;
