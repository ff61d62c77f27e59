import axios from 'axios';
import { api } from '@/api';
import { env } from '@/core/env';
import { logError } from '@/core/errors/logError';
import { fetchLanguages } from './fetchLanguages';
import { isRecord } from './isRecord';
import { getCorrectPersistedLanguageData } from './persistedLanguage';

const REQUEST_TIMEOUT_MS = 10_000;
/** English has the id 1 at every backend, also where its short name is "en-GB". */
const FIXED_IDS: Record<string, number> = { en: 1 };
const HASH_HEADER = 'fx-responsehash';

export interface BackendTranslationsResult {
  /** Identifies the version of the texts: an equal hash means equal texts. */
  hashFromBackend?: string;
  data?: object;
  languageId?: number;
}

function requestTexts(languageId: number, hash: string | undefined) {
  // Not sent through the backend client, which would add the session token: the texts are public.
  return axios.get<unknown>(api.def.user.language.getTranslationsUrl, {
    baseURL: env.API_URL,
    params: { area: 'mobile', languageId },
    timeout: REQUEST_TIMEOUT_MS,
    headers: hash ? { [HASH_HEADER]: hash } : undefined,
  });
}

/** Returns `undefined` when the backend does not list the language. */
async function download(code: string, hash: string | undefined) {
  // A language keeps its id, so the splash screen need not wait for the list first.
  const expectedId = getCorrectPersistedLanguageData(code)?.languageId ?? FIXED_IDS[code];
  const early = expectedId ? requestTexts(expectedId, hash) : undefined;
  early?.catch(() => {}); // Its error counts where it is awaited.
  const languages = await fetchLanguages(REQUEST_TIMEOUT_MS);
  const languageId = languages.find(({ shortName }) => shortName === code)?.id || FIXED_IDS[code];
  if (!languageId) return undefined;
  const { headers, data } = await (early && languageId === expectedId
    ? early
    : requestTexts(languageId, hash));
  return { hashFromBackend: headers[HASH_HEADER] as string | undefined, data, languageId };
}

/** Downloads a language's texts. Never rejects: without usable texts, the result is an empty object. */
export async function getCorrectBackenedData(
  code: string,
  hash: string | undefined,
  attempts = 3,
): Promise<BackendTranslationsResult> {
  for (let attempt = 1; attempt <= attempts; attempt++) {
    try {
      const response = await download(code, hash);
      const data = isRecord(response?.data) ? response.data : undefined;
      if (response && (response.hashFromBackend === hash || (data && Object.keys(data).length > 0))) {
        return { ...response, data };
      }
      const message = response
        ? `Retrieving translations for the '${code}. Backend data for '${code}' has incorrect structure`
        : `The backend does not list the language '${code}'`;
      logError({ namespace: 'useGetTranslation', errorObject: new Error(message) });
      return {};
    } catch (failure) {
      logError({ namespace: 'useGetTranslation - download backend translations', errorObject: failure });
    }
  }
  return {};
}
