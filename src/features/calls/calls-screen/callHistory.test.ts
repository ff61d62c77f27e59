import '@/i18n/runtime';
import type { CallRecord } from '@/api';
import { describeCall, groupCallsByDate } from './callHistory';

const ME = { email: 'me@brimora.example' };
const OTHER = { email: 'other@brimora.example' };
/** Returns a time in the time zone of the device. */
const at = (day: number, ...time: [number, number, number?]) =>
  new Date(2025, 2, day, time[0], time[1], time[2] ?? 0).toISOString();
const createdAt = at(5, 9, 5);

it.each<[Partial<CallRecord>, string]>([
  [{ from: OTHER, to: ME, endedAt: at(5, 9, 6) }, 'Incoming · Missed · at 09:05'],
  [{ from: ME, to: OTHER, endedAt: at(5, 9, 6, 2) }, 'Outgoing · at 09:05 · 1:02'],
  [{ from: OTHER, startedAt: createdAt, endedAt: at(5, 10, 7, 5) }, 'Incoming · at 09:05 · 1:02:05'],
  [{ from: ME, endedAt: at(5, 9, 0) }, 'Outgoing · at 09:05 · 0:00'],
  [{ from: ME, createdAt: undefined, endedAt: createdAt }, 'Outgoing'],
])('describes %j as "%s"', (record, line) => {
  expect(describeCall({ from: null, to: null, createdAt, ...record }, ME.email).line).toBe(line);
});

it("a call without a caller is not outgoing while the user's own address is unknown", () => {
  expect(describeCall({ from: null, to: OTHER }, undefined).isOutgoing).toBe(false);
});

it('groups calls by local day, in the order in which the days first occur', () => {
  jest.useFakeTimers({ now: new Date(at(7, 12, 0)) });
  const times = [at(7, 0, 30), at(5, 12, 0), at(6, 23, 30), at(7, 23, 30), undefined];
  const days = groupCallsByDate(times.map((createdAt) => ({ createdAt, from: ME, to: OTHER })));
  jest.useRealTimers();
  expect(days.map(({ key, data }) => [key, data.length])).toEqual([
    ['Today', 3],
    ['March 5, 2025', 1],
    ['Yesterday', 1],
  ]);
});
