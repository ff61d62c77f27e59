import { dateTexts } from './calendarDays';

afterEach(() => jest.restoreAllMocks());

it.each([
  ['en', 'March 2026'],
  ['th', 'มีนาคม 2026'],
])('uses Gregorian years in %s, even if the phone ignores the requested calendar', (language, title) => {
  const { DateTimeFormat } = Intl;
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation((_, parts) => new DateTimeFormat(language, parts));
  expect(dateTexts(language).month(new Date(2026, 2, 5))).toBe(title);
});
