import type { GlobalNotification } from '@/api';

const GAP = 10;

export interface PlacedNotice extends GlobalNotification {
  /** Null until the card has been measured. */
  height: number | null;
  /** Below the top of the overlay. */
  offset: number;
}

/** The notices that the person has not dismissed, one below the other. */
export function placeNotices(
  notices: GlobalNotification[],
  closed: number[],
  heights: Partial<Record<number, number>>,
): PlacedNotice[] {
  let offset = 0;
  return notices
    .filter(({ id }) => !closed.includes(id))
    .map((notice) => {
      const height = heights[notice.id] ?? null;
      const placed = { ...notice, height, offset };
      if (height) offset += height + GAP;
      return placed;
    });
}
