import { dateTexts } from './calendarDays';

afterEach(() => jest.restoreAllMocks());

it.each([
  ['en', 'March 2026'],
  ['th', 'มีนาคม 2026'],
  ['zh-tw', '2026年3月'],
])('names a month in %s, with its Gregorian year', (language, title) => {
  const { DateTimeFormat } = Intl;
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation((locale, parts) => {
    // Some phones ignore the requested calendar, and some use their own language instead of "zh-tw".
    const [code] = String(locale).split('-u-');
    return new DateTimeFormat(code === 'zh-tw' ? 'en' : code, parts);
  });
  expect(dateTexts(language).month(new Date(2026, 2, 5))).toBe(title);
});
