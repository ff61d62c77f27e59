import { DATE_VALUES } from './dateValues';

const bounds = (now: string) => {
  jest.setSystemTime(new Date(now));
  return Object.fromEntries(
    Object.entries(DATE_VALUES).map(([key, { from, to }]) => [
      key,
      `${from.toISOString()} ${to.toISOString()}`,
    ]),
  );
};
const days = (first: string, last: string) => `${first}T00:00:00.000Z ${last}T23:59:59.999Z`;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  [
    '2026-12-16T14:00:00Z',
    {
      all_period: days('1970-01-01', '2026-12-16'),
      today: days('2026-12-16', '2026-12-16'),
      yesterday: days('2026-12-15', '2026-12-15'),
      this_week: days('2026-12-14', '2026-12-20'),
      last_week: days('2026-12-07', '2026-12-13'),
      this_month: days('2026-12-01', '2026-12-31'),
      last_month: days('2026-11-01', '2026-11-30'),
    },
  ],
  ['2026-12-20T23:30:00Z', { this_week: days('2026-12-14', '2026-12-20') }],
  ['2026-12-21T00:30:00Z', { today: days('2026-12-21', '2026-12-21') }],
  ['2024-03-31T12:00:00Z', { last_month: days('2024-02-01', '2024-02-29') }],
])('are calculated from the current UTC day: %s', (now, expected) => {
  expect(bounds(now)).toMatchObject(expected);
});
