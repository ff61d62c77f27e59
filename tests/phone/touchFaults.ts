import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { type Box, layOut, treeOf, wordsOf } from './layout';

/** In dp. Texts are measured only roughly. */
const TOLERANCE = 2;

type Edges = { left: number; top: number; right: number; bottom: number };
type Touchable = { name: string; layer: Box; frame: Edges; area: Edges };

const overlap = (one: Edges, other: Edges) =>
  Math.min(
    Math.min(one.right, other.right) - Math.max(one.left, other.left),
    Math.min(one.bottom, other.bottom) - Math.max(one.top, other.top),
  );

/** Where the touch areas of two neighbours overlap, Android gives the tap to the later one, however near the first is. */
export function touchFaults(root: ReactTestInstance): string[] {
  const tree = treeOf(root);
  const frames = layOut(tree);
  const touchables: Touchable[] = [];
  const gather = (box: Box, left: number, top: number, layer: Box, within?: string) => {
    const { view, style, children } = box;
    const { x = 0, y = 0, width = 0, height = 0 } = frames.get(box) ?? {};
    const frame = { left: left + x, top: top + y, right: left + x + width, bottom: top + y + height };
    const { hitSlop, onClick, accessibilityLabel } = view.props;
    const slop = typeof hitSlop === 'number' ? { left: hitSlop, top: hitSlop, right: hitSlop, bottom: hitSlop } : hitSlop;
    const name = accessibilityLabel || wordsOf(view);
    if (onClick && width && height) {
      touchables.push({
        name,
        layer,
        frame,
        area: {
          left: frame.left - (slop?.left ?? 0),
          top: frame.top - (slop?.top ?? 0),
          right: frame.right + (slop?.right ?? 0),
          bottom: frame.bottom + (slop?.bottom ?? 0),
        },
      });
    }
    const ownLayer = style.position === 'absolute' || /Modal|RNSScreen|ScrollView/.test(String(view.type)) ? box : layer;
    for (const child of children) gather(child, frame.left, frame.top, ownLayer, name);
  };
  gather(tree, 0, 0, tree);
  return touchables.flatMap((one, place) =>
    touchables.slice(place + 1).flatMap((other) => {
      if (one.layer !== other.layer || overlap(one.frame, other.frame) > 0) return [];
      const shared = overlap(one.area, other.area);
      return shared > TOLERANCE ? [`"${one.name}" and "${other.name}" share ${Math.round(shared)} dp`] : [];
    }),
  );
}
void StyleSheet;
