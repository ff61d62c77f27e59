import { dateKit } from '@/core/dates/dateKit';
import { ascending, daysLeftInMonth, parseLotsToWidthCoeff } from './levels';

it.each([
  [0, [1000, 50, 200, 500], 0],
  [25, [1000, 50, 200, 500], 0.125],
  [200, [1000, 50, 200, 500], 0.5],
  [350, [1000, 50, 200, 500], 0.625],
  [5000, [1000, 50, 200, 500], 1],
  [30, [120], 0.25],
  [0, [0, 100], 0.5],
  [10, [], 0],
])('%d lots with the levels %j fill %d of the bar', (lots, steps, share) => {
  const levels = ascending(steps.map((lotsInUsd, id) => ({ id, lotsInUsd, commissionInUsd: 0 })));
  expect(parseLotsToWidthCoeff(lots, levels)).toBeCloseTo(share);
});

// Clocks go forward in March, and back in October or November.
it.each([
  [new Date(2026, 2, 1, 23, 30), 30],
  [new Date(2026, 9, 1, 0, 0), 30],
  [new Date(2026, 10, 1, 0, 0), 29],
  [new Date(2028, 1, 28, 23, 59), 1],
  [new Date(2026, 11, 31, 0, 0), 0],
])('on %s, %d days of the month are left', (now, days) => {
  expect(daysLeftInMonth(dateKit(now))).toBe(days);
});
