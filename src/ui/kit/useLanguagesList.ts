import { api } from '@/api';

export interface LanguageOption {
  id: number;
  /** The flag that represents the language. `undefined` for a language that the app does not know. */
  iconName?: string;
  code: string;
  label: string;
}

export const LANGUAGE_FLAGS: Record<string, string> = {
  en: 'GB',
  ar: 'SA',
  id: 'ID',
  ms: 'MY',
  th: 'TH',
  vi: 'VN',
  es: 'ES',
  pt: 'PT-BR',
  'zh-tw': 'TW',
  ru: 'RU',
  fr: 'FR',
};

const ONCE_PER_RUN = { query: { staleTime: Infinity, gcTime: Infinity } };

/** Returns the backend's languages without the `excluded` codes. */
export function useLanguagesList(excluded: readonly string[] = []) {
  const query = api.def.user.language.useGetLanguagesQuery(ONCE_PER_RUN);
  const languages = (query.data ?? [])
    .filter(({ shortName }) => !excluded.includes(shortName))
    .map(
      ({ id, shortName, fullName }): LanguageOption => ({
        id,
        iconName: LANGUAGE_FLAGS[shortName],
        code: shortName,
        label: fullName,
      }),
    )
    .sort((one, other) => one.id - other.id);
  return { languages, isLoadingLanguages: query.isLoading, query };
}
