import { api } from '@/api';
import { queryClient } from '@/core/http/queryClient';

const { getLanguages, getLanguagesUrl } = api.def.user.language;

/** Refetches the list of languages. The response stays cached until the app ends, for the language pickers. */
export const fetchLanguages = (timeout: number) =>
  queryClient.fetchQuery({
    queryKey: [getLanguagesUrl],
    queryFn: () => getLanguages({ timeout }),
    staleTime: 0,
    gcTime: Number.POSITIVE_INFINITY,
    // `getCorrectBackenedData` already retries.
    retry: false,
  });
