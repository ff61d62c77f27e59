import { useTranslation as useRuntime } from 'react-i18next';
import type { Lookup, Namespace } from './texts';

interface UseTranslation {
  (): { t: Lookup };
  <Bound extends Namespace>(namespaces: Bound | readonly [Bound, ...Namespace[]]): { t: Lookup<Bound> };
}

/** The lookup for a component, bound to one namespace or to the first of a list. */
export const useTranslation = useRuntime as unknown as UseTranslation; // The library's own types know no texts.
