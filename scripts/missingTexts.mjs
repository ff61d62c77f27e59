// Lists the texts that the tables of the backend at API_URL lack, each with the languages in which it is missing. The
// app has the English texts itself.

import { en } from '../src/i18n/en.ts';
import { flattenObject } from '../src/i18n/flattenObject.ts';

const address = process.env.API_URL?.replace(/\/+$/, '');
const ask = async (question, method = 'GET') => {
  const response = await fetch(`${address}/api.def.user.language.${question}`, { method });
  if (!response.ok) throw new Error(`${question}: ${response.status}`);
  return response.json();
};

const names = Object.entries(en).flatMap(([namespace, table]) =>
  Object.keys(flattenObject(table)).map((key) => `${namespace}:${key}`),
);
const languages = (await ask('getLanguages', 'POST')).filter(({ shortName }) => !shortName.startsWith('en'));
const tables = await Promise.all(
  languages.map(async ({ id, shortName }) => {
    const texts = await ask(`getTranslations?area=mobile&languageId=${id}`);
    return { shortName, texts };
  }),
);
for (const name of names) {
  const lacking = tables.filter(({ texts }) => !(name in texts)).map(({ shortName }) => shortName);
  if (lacking.length > 0) console.log(name, ...lacking);
}
