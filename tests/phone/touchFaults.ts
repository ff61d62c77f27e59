// Finds touch areas that overlap, and presses that only close the keyboard. The preview cannot show either, because
// react-native-web 0.21 ignores `hitSlop` and has no on-screen keyboard.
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

const nameOf = (view: ReactTestInstance): string => view.props.accessibilityLabel || wordsOf(view);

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
  const { onClick, hitSlop } = view.props;
  const reach =
    typeof hitSlop === 'number' ? { left: hitSlop, top: hitSlop, right: hitSlop, bottom: hitSlop } : hitSlop;
  const area = {
    left: startX - (reach?.left ?? 0),
    top: startY - (reach?.top ?? 0),
    right: startX + width + (reach?.right ?? 0),
    bottom: startY + height + (reach?.bottom ?? 0),
  };
  const isSmall = Math.min(width, height) < FINGER;
  const own = { name: nameOf(view), layer, isSmall, reach, area };
  const isLayer = style.position === 'absolute' || /Modal|Screen|ScrollView/.test(String(view.type));
  return [
    ...(onClick && width && height ? [own] : []),
    ...children.flatMap((child) => touchablesIn(child, frames, isLayer ? box : layer, startX, startY)),
  ];
}

const isCover = ({ view, style }: Box) =>
  style.position === 'absolute' || /Modal|Screen/.test(String(view.type));
const allIn = (box: Box, isPart = (_: Box) => true): Box[] =>
  box.children.flatMap((child) => (isPart(child) ? [child, ...allIn(child, isPart)] : []));

/** While the keyboard is open, a scroll view takes the first press for itself unless it is told otherwise. */
function lostPresses(tree: Box): string[] {
  return [tree, ...allIn(tree).filter(isCover)].flatMap((cover) => {
    const parts = allIn(cover, (box) => !isCover(box));
    if (!parts.some(({ view }) => String(view.type) === 'TextInput' && view.props.editable !== false))
      return [];
    return parts
      .filter(({ view }) => String(view.type) === 'RCTScrollView' && !view.props.keyboardShouldPersistTaps)
      .flatMap((list) => allIn(list).find(({ view }) => view.props.onClick) ?? [])
      .map(({ view }) => `While the keyboard is open, a press on "${nameOf(view)}" only closes it`);
  });
}

/**
 * Reports presses that are lost, and overlapping touch areas. Android gives a tap there to the later view, even if the
 * finger was closer to the first one.
 */
export function touchFaults(root: ReactTestInstance): string[] {
  const tree = treeOf(root);
  const all = touchablesIn(tree, layOut(tree));
  const covered = all.flatMap((one, index) =>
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
  return [...covered, ...lostPresses(tree)];
}
