import { startOn } from './startOn';

const start = (stored: Record<string, string | object> = {}) => ({
  ...startOn(stored),
  ...(require('./runtime') as typeof import('./runtime')),
});

const arabic = { fxResponsehash: '1', translations: { 'common:back': 'رجوع' } };

test('a new device starts in English, from left to right', () => {
  const { GlobalStorageInstance, isRTL, translate } = start();
  expect(GlobalStorageInstance.get('language')).toBe('en');
  expect(translate('common:languageSelection.title')).toBe('Select Language');
  expect([isRTL, document.documentElement.dir]).toEqual([false, 'ltr']);
});

test.each([
  ['ar', { ar: arabic }, 'رجوع', true],
  ['ar', {}, 'Back', true],
  ['ar', { ar: 'no record' }, 'Back', true],
  ['zh-tw', { 'zh-tw': { translations: { 'common:back': '返回' } } }, '返回', false],
  ['fr', { fr: { translations: [] } }, 'Back', false],
])('in "%s" with the stored texts %j, "back" is translated as %s', (language, stored, back, rightToLeft) => {
  const { isRTL, translate } = start({ language, ...stored });
  expect(translate('common:back')).toBe(back);
  expect(translate('common:delete')).toBe('Delete');
  expect([isRTL, document.documentElement.dir]).toEqual([rightToLeft, rightToLeft ? 'rtl' : 'ltr']);
});

test('English texts from the backend override the built-in ones by namespace and key', () => {
  const translations = {
    'common:back': 'Go back',
    'common:new: one': 'New',
    'other:back': 'Other',
    'common:': 'no key',
    ':back': 'no namespace',
    back: 'no colon',
    'common:more': { not: 'a text' },
    '__proto__:polluted': 'yes',
    'common:__proto__': 'yes',
  };
  const { i18nInstance, translate } = start({ language: 'en', en: { translations } });
  expect(translate('common:back')).toBe('Go back');
  expect(translate('common:more')).toBe('More');
  expect(i18nInstance.t('common:new: one')).toBe('New');
  expect(i18nInstance.exists('other:back')).toBe(false);
  expect('polluted' in {}).toBe(false);
});
