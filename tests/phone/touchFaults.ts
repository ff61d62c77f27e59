// A browser has no touch areas beyond a view's own edge.
import type { ReactTestInstance } from 'react-test-renderer';
import { type Box, layOut, treeOf, wordsOf } from './layout';

/** In dp. Texts are measured only roughly. */
const TOLERANCE = 8;
/** What is larger than a finger can do without an edge of it. */
const FINGER = 40;

type Edges = { left: number; top: number; right: number; bottom: number };
interface Touchable {
  name: string;
  /** What scrolls or lies over something else has neighbours of its own. */
  layer: Box;
  isSmall: boolean;
  reach?: Partial<Edges>;
  area: Edges;
}

function touchablesIn(
  box: Box,
  frames: ReturnType<typeof layOut>,
  layer = box,
  left = 0,
  top = 0,
): Touchable[] {
  const { view, style, children } = box;
  const { x = 0, y = 0, width = 0, height = 0 } = frames.get(box) ?? {};
  const [startX, startY] = [left + x, top + y];
  const { onClick, hitSlop, accessibilityLabel } = view.props;
  const reach =
    typeof hitSlop === 'number' ? { left: hitSlop, top: hitSlop, right: hitSlop, bottom: hitSlop } : hitSlop;
  const area = {
    left: startX - (reach?.left ?? 0),
    top: startY - (reach?.top ?? 0),
    right: startX + width + (reach?.right ?? 0),
    bottom: startY + height + (reach?.bottom ?? 0),
  };
  const isSmall = Math.min(width, height) < FINGER;
  const own = { name: accessibilityLabel || wordsOf(view), layer, isSmall, reach, area };
  const isLayer = style.position === 'absolute' || /Modal|Screen|ScrollView/.test(String(view.type));
  return [
    ...(onClick && width && height ? [own] : []),
    ...children.flatMap((child) => touchablesIn(child, frames, isLayer ? box : layer, startX, startY)),
  ];
}

/** Where touch areas overlap, Android gives the tap to the later view, however near the finger was to the first. */
export function touchFaults(root: ReactTestInstance): string[] {
  const tree = treeOf(root);
  const all = touchablesIn(tree, layOut(tree));
  return all.flatMap((one, place) =>
    all.slice(place + 1).flatMap((later) => {
      if (one.layer !== later.layer || !one.isSmall || !later.reach) return [];
      const [a, b] = [one.area, later.area];
      const across = Math.min(a.right, b.right) - Math.max(a.left, b.left);
      const down = Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top);
      const shared = Math.round(Math.min(across, down));
      return shared > TOLERANCE ? [`"${later.name}" takes ${shared} dp of the touches on "${one.name}"`] : [];
    }),
  );
}
