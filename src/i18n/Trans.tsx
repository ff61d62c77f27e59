import type { ComponentType, ReactNode } from 'react';
import { Trans as RuntimeTrans } from 'react-i18next';
import type { Namespace, RichText } from './texts';
import { useTranslation } from './useTranslation';

type TransProps<Key extends string, Bound extends Namespace> = RichText<Key, Bound> & {
  /** Wraps the whole text. */
  parent?: ComponentType<{ children?: ReactNode }>;
};

/** A text whose tags are rendered by components: `<Trans i18nKey="…" components={{ green: <Text … /> }} />`. */
export function Trans<Key extends string, Bound extends Namespace = never>(props: TransProps<Key, Bound>) {
  const { t } = useTranslation(); // Re-renders on `languageChanged`, unlike the `Trans` of react-i18next 17.1.
  return <RuntimeTrans {...({ t, ...props } as object)} />;
}
