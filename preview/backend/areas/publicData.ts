import { createHash } from 'node:crypto';
import * as flags from 'country-flag-icons/string/3x2';
import type { Country } from '@/api';
import type { Area } from '../area';
import { LANGUAGES, textsOf } from '../languages';

const countries: Country[] = (
  [
    ['United Kingdom', 'GB', '44'],
    ['Argentina', 'AR', '54'],
    ['Bangladesh', 'BD', '880'],
    ['Brazil', 'BR', '55'],
    ['Chile', 'CL', '56'],
    ['Colombia', 'CO', '57'],
    ['Egypt', 'EG', '20'],
    ['France', 'FR', '33'],
    ['Germany', 'DE', '49'],
    ['Ghana', 'GH', '233'],
    ['India', 'IN', '91'],
    ['Indonesia', 'ID', '62'],
    ['Jordan', 'JO', '962'],
    ['Kenya', 'KE', '254'],
    ['Malaysia', 'MY', '60'],
    ['Mexico', 'MX', '52'],
    ['Nigeria', 'NG', '234'],
    ['Pakistan', 'PK', '92'],
    ['Peru', 'PE', '51'],
    ['Philippines', 'PH', '63'],
    ['Saudi Arabia', 'SA', '966'],
    ['Singapore', 'SG', '65'],
    ['South Africa', 'ZA', '27'],
    ['Spain', 'ES', '34'],
    ['Taiwan', 'TW', '886'],
    ['Thailand', 'TH', '66'],
    ['United Arab Emirates', 'AE', '971'],
    ['Vietnam', 'VN', '84'],
  ] as const
).map(([name, alfa2, phoneCode], index) => ({ id: index + 1, name, alfa2, phoneCode }));

/** Data that is available without signing in. */
export const publicData: Area = {
  handlers: {
    'guest.country.getSnapshot': () => ({ countries }),
    'user.country.getAllIdNameItems': () => countries.map(({ id, name }) => ({ id, name })),
    'def.user.language.getLanguages': () => LANGUAGES,
  },

  resources: {
    'guest.country.getLogo': ({ params }) => {
      const code = countries.find(({ id }) => id === Number(params.id))?.alfa2;
      return {
        type: 'image/svg+xml',
        data: Object.entries(flags).find(([alfa2]) => alfa2 === code)?.[1] ?? '',
      };
    },
    'def.user.language.getTranslations': ({ params, header }) => {
      const data = JSON.stringify(textsOf(Number(params.languageId)));
      const hash = createHash('sha256').update(data).digest('hex');
      const known = header('fx-responsehash') === hash;
      return { type: 'application/json', data: known ? '{}' : data, headers: { 'fx-responsehash': hash } };
    },
  },
};
