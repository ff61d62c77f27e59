import { useTranslation as useRuntime } from 'react-i18next';
import type { Lookup, Namespace } from './texts';

interface UseTranslation {
  (): { t: Lookup };
  <Bound extends Namespace>(namespaces: Bound | readonly [Bound, ...Namespace[]]): { t: Lookup<Bound> };
}

/**
 * The `useTranslation` of react-i18next with typed keys. Its `t` is bound to the given namespace, or to the first one
 * of a list.
 */
export const useTranslation = useRuntime as unknown as UseTranslation; // react-i18next does not know the app's keys.
