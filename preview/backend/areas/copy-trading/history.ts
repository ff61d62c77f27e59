import Decimal from 'decimal.js';
import type { CtDeal, CtPosition, CtYieldChartRequest, CtYieldPoint } from '@/api';
import { dateKit } from '@/core/dates/dateKit';
import { HOUR_MS } from '../../seeding';

/** The figures from which a strategy's past is calculated. The past is therefore the same at each start. */
export interface Track {
  id: number;
  days: number;
  /** The growth over all `days`, in per cent. */
  growth: number;
  /** How far the value can move away from the trend in one day, as a fraction. */
  swing: number;
}

const rounded = (value: number, digits = 2) => new Decimal(value).toDecimalPlaces(digits).toNumber();

/** Returns a number from -1 to 1 that looks random, but is always the same for the same arguments. */
function chance(id: number, index: number) {
  const mixed = Math.sin(id * 12.9898 + index * 78.233) * 43_758.5453;
  return 2 * (mixed - Math.floor(mixed)) - 1;
}

/** Returns what one dollar, invested at the start, was worth at the start and at the end of each day since then. */
function dailyWorth({ id, days, growth, swing }: Track) {
  const walk = [0];
  for (let day = 1; day <= days; day++) walk.push((walk[day - 1] ?? 0) + swing * chance(id, day));
  const trend = (Math.log(1 + growth / 100) - (walk[days] ?? 0)) / (days || 1);
  return walk.map((strayed, day) => Math.exp(strayed + trend * day));
}

/** Returns the largest fall from a previous high, as a fraction. */
export function drawDownOf(track: Track) {
  let [high, deepest] = [1, 0];
  for (const worth of dailyWorth(track)) {
    high = Math.max(high, worth);
    deepest = Math.max(deepest, 1 - worth / high);
  }
  return rounded(deepest, 4);
}

/**
 * Returns the points of a yield chart. Cumulative yields are in per cent since the start, and the yields of single
 * periods are fractions.
 */
export function yieldsOf(
  track: Track,
  { timeFrame, cumulative, from, to }: Omit<CtYieldChartRequest, 'id'>,
): CtYieldPoint[] {
  const worths = dailyWorth(track);
  const now = dateKit.utc();
  const start = now.subtract(track.days, 'day');
  const worthAt = (moment: number) => {
    const age = Math.min(Math.max((moment - start.valueOf()) / (24 * HOUR_MS), 0), track.days);
    const [before = 1, after = before] = worths.slice(Math.floor(age));
    return before + (after - before) * (age % 1);
  };

  const points: CtYieldPoint[] = [];
  const last = to && now.isAfter(to) ? dateKit.utc(to) : now;
  const first = start.isAfter(from) ? start : dateKit.utc(from).add(1, 'second');
  if (track.days === 0 || first.isAfter(last)) return points;
  const span = timeFrame === 'week' ? 'isoWeek' : timeFrame;
  for (let at = first.startOf(span); !at.isAfter(last); at = at.add(1, timeFrame)) {
    const worth = worthAt(at.add(1, timeFrame).valueOf());
    const y = cumulative ? rounded((worth - 1) * 100) : rounded(worth / worthAt(at.valueOf()) - 1, 4);
    points.push({ x: at.toISOString(), y });
  }
  return points;
}

const MARKETS = [
  { symbol: 'EURUSD', price: 1.0842, digits: 5, lot: 100_000 },
  { symbol: 'XAUUSD', price: 2386.4, digits: 2, lot: 100 },
  { symbol: 'GBPUSD', price: 1.2715, digits: 5, lot: 100_000 },
] as const;

const HOURS_BETWEEN_DEALS = 11;

/** Returns the closed deals of the last `days` days, the newest first. `size` scales the lots. */
export function dealsOf({ id, growth }: Track, days: number, size = 1, now = Date.now()): CtDeal[] {
  const count = Math.min(Math.floor((days * 24) / HOURS_BETWEEN_DEALS), 64);
  return Array.from({ length: count }, (_, index) => {
    const { symbol, price, digits, lot } = MARKETS[(id + index) % MARKETS.length] ?? MARKETS[0];
    const side = chance(id, -index) > 0 ? 1 : -1;
    const volume = Math.max(rounded((0.6 + 0.4 * chance(id + 1, index)) * size), 0.01);
    const openPrice = rounded(price * (1 + 0.01 * chance(id + 2, index)), digits);
    const won = 0.002 * (chance(id + 3, index) + 0.4 * Math.sign(growth));
    const closePrice = rounded(openPrice * (1 + side * won), digits);
    const closed = now - (1 + index * HOURS_BETWEEN_DEALS) * HOUR_MS;
    return {
      id: id * 1000 + count - index,
      params: {
        symbol,
        direction: side > 0 ? 'buy' : 'sell',
        volume,
        openTime: new Date(closed - 3.4 * HOUR_MS).toISOString(),
        openPrice,
        closeTime: new Date(closed).toISOString(),
        closePrice,
        profit: rounded((closePrice - openPrice) * side * volume * lot),
      },
    };
  });
}

export const openPositionsOf = (track: Track, size: number): CtPosition[] =>
  dealsOf({ ...track, id: track.id + 500 }, 3, size).map(({ id, params }) => ({
    id,
    symbol: params.symbol,
    type: params.direction === 'buy' ? 'buy' : 'sell',
    size: params.volume,
    price: params.openPrice,
    profit: params.profit,
    openTime: params.openTime,
  }));
