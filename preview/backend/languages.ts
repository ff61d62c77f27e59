import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Language } from '@/api';
import { flattenObject } from '@/i18n/flattenObject';

export const LANGUAGES: Language[] = (
  [
    ['en', 'English'],
    ['ar', 'العربية'],
    ['es', 'Español'],
    ['id', 'Bahasa Indonesia'],
    ['ms', 'Bahasa Melayu'],
    ['pt', 'Português'],
    ['th', 'ไทย'],
    ['zh-tw', '繁體中文'],
    ['vi', 'Tiếng Việt'],
  ] as const
).map(([shortName, fullName], index) => ({ id: index + 1, shortName, fullName }));

const LOCALES = join(__dirname, '../../src/i18n/locales');

/**
 * Returns the texts of a language by their full keys, from the app's own translation files. The running app gets all
 * languages except English from the backend.
 */
export function textsOf(languageId: number): Record<string, string> {
  const code = LANGUAGES.find(({ id }) => id === languageId)?.shortName.replace('zh-', '') ?? 'en';
  const folder = join(LOCALES, code);
  const files = existsSync(folder) ? readdirSync(folder).filter((file) => file.endsWith('.json')) : [];
  const texts = files.flatMap((file) =>
    Object.entries(flattenObject(JSON.parse(readFileSync(join(folder, file), 'utf8')))).map(([key, text]) => [
      `${file.replace('.json', '')}:${key}`,
      text,
    ]),
  );
  return { 'common:languageCode': code, ...Object.fromEntries(texts) };
}
