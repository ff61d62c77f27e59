import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { startOn } from '../startOn';

const LISTED = [
  { id: 1, shortName: 'en-GB', fullName: 'English' },
  { id: 7, shortName: 'ar', fullName: 'العربية' },
];
const back = { 'common:back': 'from the backend' };

interface Answer {
  status?: number;
  hash?: string;
  texts?: unknown;
  /** The list of languages arrives only after the texts were requested. */
  listWaits?: boolean;
}

/** The test backend returns `answer` to every request for texts and records the requests. */
let answer: Answer;
let requests: IncomingMessage[];
let sendList: (() => void) | undefined;
const backend = createServer((request, response) => {
  response.setHeader('access-control-allow-origin', '*');
  response.setHeader('access-control-expose-headers', 'fx-responsehash');
  response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '');
  if (request.method === 'OPTIONS') return response.end();
  requests.push(request);
  if (request.url?.endsWith('getLanguages')) {
    const list = () => response.end(JSON.stringify(LISTED));
    if (!answer.listWaits || textRequests().length > 0) return list();
    sendList = list;
    return response;
  }
  sendList?.();
  if (answer.hash) response.setHeader('fx-responsehash', answer.hash);
  response.statusCode = answer.status ?? 200;
  return response.end(JSON.stringify(answer.texts));
});

beforeAll(async () => {
  await new Promise<void>((resolve) => backend.listen(0, resolve));
  const { port } = backend.address() as AddressInfo;
  Object.assign(globalThis, { settings: { API_URL: `http://localhost:${port}` } });
});
afterAll(() => backend.close());

function start(stored: Record<string, string | object>, backendAnswer: Answer) {
  answer = backendAnswer;
  requests = [];
  return {
    ...startOn(stored),
    ...(require('./getTranslations') as typeof import('./getTranslations')),
    ...(require('.') as typeof import('.')),
    ...(require('../setLanguage') as typeof import('../setLanguage')),
  };
}

const textRequests = () => requests.filter(({ url }) => url?.includes('getTranslations'));

test.each([
  ['ar', 7],
  ['en', 1],
])(
  'the start loads and stores new texts for %s, and does not send the session token',
  async (language, id) => {
    const session = { state: { fxToken: 'secret', pin: null }, version: 0 };
    const { GlobalStorageInstance, getTranslations, translate } = start(
      { AUTH: session, language },
      { hash: 'new', texts: back },
    );
    await getTranslations();
    expect(translate('common:back')).toBe('from the backend');
    expect(GlobalStorageInstance.getMap(language)).toEqual({
      fxResponsehash: 'new',
      translations: back,
      languageId: id,
    });
    expect(textRequests().map(({ url }) => url)).toEqual([
      `/api.def.user.language.getTranslations?area=mobile&languageId=${id}`,
    ]);
    expect(Object.keys(textRequests()[0]?.headers ?? {}).join()).not.toMatch(/fx-|x-client/);
  },
);

it.each([
  ['the id of the last download', 7, [7]],
  ['the id in the list, if it has changed', 9, [9, 7]],
])('the start requests the texts without waiting for the list of languages: %s', async (_, stored, ids) => {
  const { getTranslations, translate } = start(
    { language: 'ar', ar: { ...held, languageId: stored } },
    { hash: 'new', texts: back, listWaits: true },
  );
  await getTranslations();
  expect(textRequests().map(({ url }) => Number(url?.split('languageId=')[1]))).toEqual(ids);
  expect(translate('common:back')).toBe('from the backend');
});

const held = { fxResponsehash: 'held', translations: { 'common:back': 'held' } };
const malformed = { fxResponsehash: 5, translations: back };

const unusable = "Retrieving translations for the 'ar. Backend data for 'ar' has incorrect structure";
const purged = "The persisted data for the 'ar' has an incorrect structure. Purging incorrect data.";

test.each<[string, object, Answer, { sent?: string; shown: string; recorded?: string }]>([
  ['the same hash', held, { hash: 'held', texts: back }, { sent: 'held', shown: 'held' }],
  ['an error', held, { status: 500, hash: 'new', texts: back }, { sent: 'held', shown: 'held' }],
  ['no texts', held, { hash: 'new', texts: {} }, { sent: 'held', shown: 'held', recorded: unusable }],
  ['a list instead of texts', held, { hash: 'new', texts: ['?'] }, { sent: 'held', shown: 'held' }],
  ['no hash', held, { texts: back }, { sent: 'held', shown: 'held' }],
  [
    'a malformed stored record',
    malformed,
    { hash: 'new', texts: back },
    { shown: 'from the backend', recorded: purged },
  ],
])(
  'the start replaces stored texts only if the new ones are needed and valid: %s',
  async (_, stored, backendAnswer, { sent, shown, recorded }) => {
    const { getTranslations, translate } = start({ language: 'ar', ar: stored }, backendAnswer);
    await getTranslations();
    expect(textRequests().map(({ headers }) => headers['fx-responsehash'])).toEqual([sent]);
    expect(translate('common:back')).toBe(shown);
    if (recorded) expect(globalThis.device.errors.map(({ message }) => message)).toEqual([recorded]);
  },
);

test('the start completes even if the storage fails', async () => {
  const { getTranslations } = start({}, {});
  const read = jest.spyOn(Storage.prototype, 'getItem').mockImplementation(() => {
    throw new Error('no storage');
  });
  await expect(getTranslations()).resolves.toBeUndefined();
  read.mockRestore();
});

test.each<[string, string, Answer, number]>([
  ['an error', 'ar', { status: 500 }, 3],
  ['no texts', 'ar', { hash: 'new', texts: {} }, 1],
  ['no hash', 'ar', { texts: back }, 1],
  ['a language that the backend does not list', 'fr', { hash: 'new', texts: back }, 0],
])('a change of language fails on %s and changes nothing', async (_, code, backendAnswer, attempts) => {
  const { GlobalStorageInstance, downloadAndSaveLanguage } = start({}, backendAnswer);
  await expect(downloadAndSaveLanguage(code)).rejects.toThrow(
    `Failed to download translations for '${code}'`,
  );
  expect(textRequests()).toHaveLength(attempts);
  expect(requests).toHaveLength(Math.max(1, 2 * attempts));
  expect(GlobalStorageInstance.get('language')).toBe('en');
  expect(GlobalStorageInstance.getMap(code)).toBeNull();
});

test('a change to Arabic reuses stored texts that are up to date, and restarts the app from right to left', async () => {
  const { GlobalStorageInstance, setLanguage } = start({ ar: held }, { hash: 'held' });
  const { restart } = require('@/platform/restart') as typeof import('@/platform/restart');
  const restarted = new Promise<void>((resolve) => {
    jest.spyOn(restart, 'now').mockImplementation(async () => resolve());
  });
  await setLanguage('ar');
  await restarted;
  expect(GlobalStorageInstance.get('language')).toBe('ar');
  expect(GlobalStorageInstance.get('isRTL')).toBe('true');
  expect(GlobalStorageInstance.getMap('ar')).toEqual(held);
  expect(document.documentElement.dir).toBe('rtl');
});
