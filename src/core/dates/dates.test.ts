/*
 * Checks how backend times and calendar days are read and formatted, how durations are cut to
 * whole units, and how the clock is compared with a daily range. Tests that depend on the current
 * time set a fake clock first, and the hook restores the real one afterwards.
 */
import { dateKit } from './dateKit';
import { formatDurationMs, secToTime } from './durations';
import { formatDate, formatDateUtc, formatDay } from './formatDate';
import { isNowInsideDayTimeRange, subtractYearsFromNow } from './now';

afterEach(() => jest.useRealTimers());

it.each([
  '2024-03-01T23:30:00Z',
  '2024-03-01T23:30:00',
  '2024-03-01T23:30:00.1234567',
  '2024-03-02T01:30:00+02:00',
  Date.UTC(2024, 2, 1, 23, 30),
])('reads %s as the same moment in UTC', (date) => {
  expect(formatDateUtc(date, 'DD.MM.YYYY HH:mm')).toBe('01.03.2024 23:30');
  expect(Math.floor(dateKit(date).unix() / 60)).toBe(Date.UTC(2024, 2, 1, 23, 30) / 60_000);
});

it('formats a calendar day as the same day in every time zone', () => {
  // A day without a time is read in the same zone in which it is formatted, so no offset can move
  // it to a neighbouring day.
  expect(formatDateUtc('2024-03-01', 'DD.MM.YYYY')).toBe('01.03.2024');
  expect(formatDate('2024-03-01', 'DD.MM.YYYY')).toBe('01.03.2024');
  expect(formatDay('2024-03-01T00:00:00Z', 'DD.MM.YYYY')).toBe('01.03.2024');
});

it('formats durations', () => {
  expect(secToTime(360_000)).toBe('100:00:00');
  // The hidden hour is lost: 3700 % 3600 leaves 100 seconds, which is 01:40.
  expect(secToTime(3700, { showHours: false })).toBe('01:40');
  expect(formatDurationMs(-500)).toBe('00:00');
  expect(formatDurationMs(3_725_999)).toBe('62:05');
});

it('subtracts years from 29 February to 1 March if the target year has no leap day', () => {
  jest.useFakeTimers({ now: new Date(2024, 1, 29, 12) });
  expect(subtractYearsFromNow(18).toISOString()).toBe('2006-03-01T00:00:00.000Z');
});

// When the start lies after the end, one of the two conditions is enough. From 22:00 to 20:30,
// 02:00 counts because it is before the end, but 21:00 is neither after the start nor before the
// end.
it.each([
  ['15:00', 15, true],
  ['20:29', 15, true],
  ['20:30', 15, false],
  ['02:00', 15, false],
  // These ranges run over midnight.
  ['02:00', 22, true],
  ['21:00', 22, false],
])('%s is inside the daily range from %i:00 to 20:30: %s', (time, hour, isInside) => {
  jest.useFakeTimers({ now: new Date(`2024-03-01T${time}:00Z`) });
  expect(isNowInsideDayTimeRange({ start: { hour }, end: { hour: 20, minute: 30 }, isUtc: true })).toBe(
    isInside,
  );
});
