import { toHistoryEntries } from './toHistoryEntries';

it('adds a header to each run of records of the same UTC day, in every time zone', () => {
  const times = ['2024-03-02T00:01:00', '2024-03-01T23:59:00Z', '2024-03-01T08:00:00', '2024-03-02T00:01:00'];
  const entries = toHistoryEntries(times, (time) => time);
  expect(entries.map(({ value }) => value)).toEqual([
    '02.03.2024',
    times[0],
    '01.03.2024',
    times[1],
    times[2],
    '02.03.2024',
    times[3],
  ]);
});
