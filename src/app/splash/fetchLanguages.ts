import { api } from '@/api';
import { queryClient } from '@/core/http/queryClient';

const { getLanguages, getLanguagesUrl } = api.def.user.language;

/** The pickers of a language then have their list, for the whole run. */
export function fetchLanguages(): void {
  queryClient.prefetchQuery({
    queryKey: [getLanguagesUrl],
    queryFn: () => getLanguages(),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: Number.POSITIVE_INFINITY,
  });
}
