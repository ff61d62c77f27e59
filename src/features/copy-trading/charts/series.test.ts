import { axisOf, barsRequest, dateLabels, lineRequest, resampled } from './series';

const upTo = (count: number) => Array.from({ length: count }, (_, index) => index);

test.each([
  [0, 0, []],
  [1, 1, [0]],
  [2, 20, [0, 0, 0]],
  [19, 38, [0, 0, 1]],
  [20, 20, [0, 1, 2]],
  [200, 200, [0, 1, 2]],
  [201, 101, [0, 2, 4]],
  [401, 134, [0, 3, 6]],
])('the small curve for %d yields has %d points', (count, length, beginning) => {
  const values = resampled(upTo(count));
  expect([values.length, values.slice(0, 3)]).toEqual([length, beginning]);
});

test.each([
  [1, []],
  [2, ['1 at 0', '2 at 10']],
  [10, ['1 at 0', '4 at 6', '7 at 12', '10 at 18']],
  [28, ['1 at 0', '8 at 7', '15 at 14', '22 at 21']],
])('the date labels of %d points are below their own values', (count, expected) => {
  const points = upTo(count).map((day) => ({ x: new Date(Date.UTC(2024, 2, day + 1)).toISOString(), y: 0 }));
  expect(dateLabels(points, 'D').map(({ text, index }) => `${text} at ${index}`)).toEqual(expected);
});

test.each([
  ['all zero', [0, 0], [-10, 10]],
  ['flat above zero', [5, 5], [0, 5]],
  ['flat below zero', [-5], [-5, 0]],
  ['above and below zero', [-12.6, 9], [-15, 10]],
  ['far from zero', [1331, 1340.55], [1330, 1342]],
  ['finer than the labels can show', [0.001, 0.002], [0, 0.01]],
])('the axis fits a series that is %s', (_, values, bounds) => {
  const { lowest, step, sections } = axisOf(values);
  expect([lowest, lowest + step * sections]).toEqual(bounds);
});

test('the line chart requests a period that ends now, the bar chart a year in UTC', () => {
  jest.useFakeTimers({ now: new Date('2024-01-20T10:00:00Z') });
  expect([lineRequest(7, 'allPeriods'), lineRequest(7, 'oneWeek'), barsRequest(7, 2024, 'week')]).toEqual([
    { id: 7, cumulative: true, timeFrame: 'month', from: '1970-01-01T00:00:00.000Z' },
    { id: 7, cumulative: true, timeFrame: 'day', from: '2024-01-13T10:00:00.000Z' },
    {
      id: 7,
      cumulative: false,
      timeFrame: 'week',
      from: '2023-12-31T23:59:59.000Z',
      to: '2024-12-31T23:59:59.000Z',
    },
  ]);
  jest.useRealTimers();
});
