// Finds touch areas that overlap. The preview cannot show this, because react-native-web 0.21 ignores `hitSlop`.
import type { ReactTestInstance } from 'react-test-renderer';
import { type Box, layOut, treeOf, wordsOf } from './layout';

/** In dp. Texts are measured only roughly. */
const TOLERANCE = 8;
/** In dp. A view of this size is easy to press even if another touch area covers its edge. */
const FINGER = 40;

type Edges = { left: number; top: number; right: number; bottom: number };
interface Touchable {
  name: string;
  /** The closest parent that scrolls or lies above other views. Only touch areas in the same layer are compared. */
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

/**
 * Reports overlapping touch areas. Android gives a tap there to the later view, even if the finger was closer to the
 * first one.
 */
export function touchFaults(root: ReactTestInstance): string[] {
  const tree = treeOf(root);
  const all = touchablesIn(tree, layOut(tree));
  return all.flatMap((one, index) =>
    all.slice(index + 1).flatMap((later) => {
      if (one.layer !== later.layer || !one.isSmall || !later.reach) return [];
      const [a, b] = [one.area, later.area];
      const across = Math.min(a.right, b.right) - Math.max(a.left, b.left);
      const down = Math.min(a.bottom, b.bottom) - Math.max(a.top, b.top);
      const shared = Math.round(Math.min(across, down));
      return shared > TOLERANCE
        ? [`"${later.name}" covers ${shared} dp of the touch area of "${one.name}"`]
        : [];
    }),
  );
}
