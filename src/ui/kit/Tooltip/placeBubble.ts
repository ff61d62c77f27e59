import type { LayoutRectangle } from 'react-native';

export type Side = 'top' | 'bottom' | 'left' | 'right';

interface Size {
  width: number;
  height: number;
}

/** The distance between the anchor and the bubble. */
const GAP = 8;
/** The distance between the bubble and the edges of the window. */
const MARGIN = 12;

const OPPOSITE = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } as const;

const within = (at: number, length: number, total: number) =>
  Math.max(MARGIN, Math.min(at, total - length - MARGIN));

/**
 * Returns the bubble's upper left corner. The bubble lies on the `wished` side, or on the opposite side if it does
 * not fit there and the opposite side has more space.
 */
export function placeBubble(anchor: LayoutRectangle, bubble: Size, window: Size, wished: Side) {
  const room = {
    top: anchor.y - GAP - MARGIN - bubble.height,
    bottom: window.height - anchor.y - anchor.height - GAP - MARGIN - bubble.height,
    left: anchor.x - GAP - MARGIN - bubble.width,
    right: window.width - anchor.x - anchor.width - GAP - MARGIN - bubble.width,
  };
  const side = room[wished] < 0 && room[OPPOSITE[wished]] > room[wished] ? OPPOSITE[wished] : wished;
  const centred = {
    x: anchor.x + (anchor.width - bubble.width) / 2,
    y: anchor.y + (anchor.height - bubble.height) / 2,
  };
  const corner = {
    top: { x: centred.x, y: anchor.y - GAP - bubble.height },
    bottom: { x: centred.x, y: anchor.y + anchor.height + GAP },
    left: { x: anchor.x - GAP - bubble.width, y: centred.y },
    right: { x: anchor.x + anchor.width + GAP, y: centred.y },
  }[side];
  return {
    x: within(corner.x, bubble.width, window.width),
    y: within(corner.y, bubble.height, window.height),
  };
}
