import type { ReactElement } from 'react';
import type { en } from './en';

/**
 * These types derive the text keys and their placeholders from the English tables, so that the compiler checks every
 * use.
 */

type Tables = typeof en;

export type Namespace = keyof Tables;

type PathsOf<Table> = {
  [Name in keyof Table & string]: Table[Name] extends string ? Name : `${Name}.${PathsOf<Table[Name]>}`;
}[keyof Table & string];

type Paths = { [Name in Namespace]: PathsOf<Tables[Name]> };

/** A key without its namespace, such as "alerts.cancel" of `common`. */
export type TextPath<Name extends Namespace> = Name extends Namespace
  ? Exclude<Paths[Name], `${string}_plural`>
  : never;

/**
 * A full key, such as "common:alerts.cancel". Keys that end in `_plural` are left out, because the runtime chooses
 * them by `count`.
 */
export type TextKey = { [Name in Namespace]: `${Name}:${TextPath<Name>}` }[Namespace];

type TextAt<Table, Path> = Path extends keyof Table
  ? Table[Path]
  : Path extends `${infer Name}.${infer Rest}`
    ? Name extends keyof Table
      ? TextAt<Table[Name], Rest>
      : never
    : never;

/** The text under a full key and, if there is one, its plural form. */
type TextOf<Key> = Key extends `${infer Name extends Namespace}:${infer Path}`
  ? TextAt<Tables[Name], Path | `${Path}_plural`>
  : never;

type HasPlural<Key> = Key extends `${infer Name extends Namespace}:${infer Path}`
  ? `${Path}_plural` extends Paths[Name]
    ? true
    : false
  : false;

/** Placeholders that the runtime fills from the app's settings. */
export type SettingSlot = 'contactEmail' | 'copyTradingTermsUrl';

type SlotsOf<Text> = Text extends `${string}{{${infer Slot}}}${infer Rest}` ? Slot | SlotsOf<Rest> : never;

type TagsOf<Text> = Text extends `${string}</${infer Tag}>${infer Rest}` ? Tag | TagsOf<Rest> : never;

type Value = string | number;

type FullKey<Key extends string, Bound extends Namespace> = Key extends `${string}:${string}`
  ? Key
  : `${Bound}:${Key}`;

// A union of keys requires the values of only one of them. A key that is typed as any `TextKey` requires none.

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

/** Accepts full keys and, if bound to a namespace, the keys of that namespace without its name. */
export interface Lookup<Bound extends Namespace = never> {
  <Key extends TextKey | TextPath<Bound>>(key: Key, ...values: Arguments<ValuesOf<Key, Bound>>): string;
  readonly ns?: readonly [Bound, ...Namespace[]];
}

/** What it takes to render a text with tags: its key, the values of its placeholders and a component for each tag. */
export type RichText<Key extends string, Bound extends Namespace> = {
  i18nKey: Key;
  /** If `t` is bound to a namespace, `i18nKey` can be one of its keys without the namespace. */
  t?: Lookup<Bound>;
} & (Key extends TextKey | TextPath<Bound> ? unknown : { i18nKey: TextKey | TextPath<Bound> }) &
  Property<'values', ValuesOf<Key, Bound>> &
  Property<'components', ComponentsOf<Key, Bound>>;
