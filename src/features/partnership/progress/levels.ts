import type { Dayjs } from 'dayjs';
import type { MainIbSummary } from '@/api';

export type Level = MainIbSummary['levels'][number];

export const ascending = (levels: readonly Level[] | null | undefined) =>
  [...(levels ?? [])].sort((one, other) => one.lotsInUsd - other.lotsInUsd);

/**
 * Returns which part of the bar the lots fill, from 0 to 1. `levels` must be in ascending order, and each level takes
 * an equal part of the bar.
 */
export function parseLotsToWidthCoeff(lots: number, levels: readonly Level[]): number {
  if (levels.length === 0 || lots < 0) return 0;
  const reached = levels.filter(({ lotsInUsd }) => lotsInUsd <= lots).length;
  const next = levels[reached];
  if (!next) return 1;
  const start = levels[reached - 1]?.lotsInUsd ?? 0;
  return (reached + (lots - start) / (next.lotsInUsd - start)) / levels.length;
}

/** Counts calendar days, because a day on which the clocks change does not have 24 hours. */
export const daysLeftInMonth = (now: Dayjs) => now.daysInMonth() - now.date();
