import type { BonusProgram } from '@/api';
import { dateKit } from '@/core/utils';
import {
  getBonusAmount,
  getPromocodeResultText,
  getRequiredLots,
  isBonusVisibleButNotStarted,
} from './bonuses';

test.each([
  ['voucherUsageLimitRiched', 'Voucher usage limit has been reached.'],
  ['voucherMetaMaintence', expect.stringContaining('temporarily unavailable.')],
  ['constructor', ''],
])('explains the promo code result %s', (result, text) =>
  expect(getPromocodeResultText(result)).toEqual(text),
);

const NOON = new Date(2025, 2, 14, 12);

afterEach(() => jest.useRealTimers());

test.each([
  [true, dateKit(NOON).endOf('day'), false],
  [true, dateKit(NOON).add(1, 'day').startOf('day'), true],
  [false, dateKit(NOON).add(1, 'month'), false],
])(
  'a programme counts as started from midnight of its first local day (%#)',
  (availableSoon, start, isToCome) => {
    jest.useFakeTimers({ now: NOON });
    expect(isBonusVisibleButNotStarted({ availableSoon, start: start.toISOString() })).toBe(isToCome);
  },
);

test.each([
  [{ currency: 'EUR', value: 100, valueUsd: 110 }, false, '€ 100.00'],
  [{ currency: 'EUR', value: 100, valueUsd: 110 }, true, '$ 110.00'],
  [{ value: 100, valueUsd: 0, amountInUsd: 5 }, false, '$ 0.00'],
])('formats the bonus amount of %j', (programme, inUsd, text) => {
  expect(getBonusAmount({ bonusProgram: programme as BonusProgram }, inUsd)).toBe(text);
});

test.each([
  [{ amountInUsd: 300, value: 1, workOffAmountPerLot: 7 }, 42.86],
  [{ amountInUsd: 0, value: 250, workOffAmountPerLot: 100 }, 2.5],
  [{ value: 250, workOffAmountPerLot: 0 }, 0],
  [{ value: 250 }, undefined],
])('calculates the required lots of %j', (programme, lots) => expect(getRequiredLots(programme)).toBe(lots));
