import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Language } from '@/api';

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

type Table = { [key: string]: string | Table };

const flat = (table: Table, path: string): [string, string][] =>
  Object.entries(table).flatMap(([key, value]) =>
    typeof value === 'string' ? [[path + key, value] as [string, string]] : flat(value, `${path}${key}.`),
  );

/** The texts of a language by full key: the app's own tables, which it never reads itself. */
export function textsOf(languageId: number): Record<string, string> {
  const code = LANGUAGES.find(({ id }) => id === languageId)?.shortName.replace('zh-', '') ?? 'en';
  const folder = join(LOCALES, code);
  const files = existsSync(folder) ? readdirSync(folder).filter((file) => file.endsWith('.json')) : [];
  const texts = files.flatMap((file) =>
    flat(JSON.parse(readFileSync(join(folder, file), 'utf8')), `${file.replace('.json', '')}:`),
  );
  return { 'common:languageCode': code, ...Object.fromEntries(texts) };
}
