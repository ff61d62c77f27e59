import { api } from '@/api';
import { queryClient } from '@/core/http/queryClient';

const { getLanguages, getLanguagesUrl } = api.def.user.language;

/** The backend's languages, asked for anew. The answer stays for the pickers of a language, for the whole run. */
export const fetchLanguages = (timeout: number) =>
  queryClient.fetchQuery({
    queryKey: [getLanguagesUrl],
    queryFn: () => getLanguages({ timeout }),
    staleTime: 0,
    gcTime: Number.POSITIVE_INFINITY,
    // Who asks waits for it, and decides on another try.
    retry: false,
  });
