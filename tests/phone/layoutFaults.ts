// Finds layout faults that the preview cannot show. In a browser the layout has none of Yoga's old quirks, there are
// no system bars, and the font size never grows.
import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';
import { Errata } from 'yoga-layout/load';
import { type Box, type Frame, type Frames, isText, LETTER, layOut, treeOf, wordsOf } from './layout';

/** In dp. Smaller differences are invisible, and texts are measured only roughly. */
const TOLERANCE = 8;

/** Font scales. Many users choose the first one, and a few choose the second, which is the largest of the system. */
const LARGE = 1.3;
const LARGEST = 2;

const show = (frame?: Frame) => `${frame?.width}×${frame?.height} at ${frame?.x},${frame?.y}`;

/** Reports the views whose size or position on Android differs from that in a browser. */
function* quirks(box: Box, android: Frames, browser: Frames, parent = box): Generator<string> {
  // Only absolute views are compared by position. Any other view moves only if a view before it has another size.
  const differs = (one: Box) =>
    (['width', 'height', ...(one.style.position === 'absolute' ? ['x', 'y'] : [])] as (keyof Frame)[]).some(
      (side) => Math.abs((android.get(one)?.[side] ?? 0) - (browser.get(one)?.[side] ?? 0)) > TOLERANCE,
    );
  // If exactly one child differs as well, that child is the cause and is reported instead.
  if (differs(box) && box.children.filter(differs).length !== 1) {
    const what = `${box.view.type} by "${(wordsOf(box.view) || wordsOf(parent.view)).slice(0, 50)}"`;
    yield `${what} is ${show(android.get(box))} on Android, ${show(browser.get(box))} in a browser`;
  } else for (const child of box.children) yield* quirks(child, android, browser, box);
}

/** Reports the views that leave room for a system bar although they do not reach it. */
function* wastedInsets(box: Box, frames: Frames, parentTop = 0): Generator<string> {
  const { y = 0, height = 0 } = frames.get(box) ?? {};
  const top = parentTop + y;
  const bottom = Dimensions.get('window').height - top - height;
  const insets = initialWindowMetrics?.insets;
  const isWasted =
    (box.style.paddingTop === insets?.top && top > TOLERANCE) ||
    (box.style.paddingBottom === insets?.bottom && bottom > TOLERANCE);
  if (isWasted && height > 0)
    yield `"${wordsOf(box.view).slice(0, 50)}" leaves room for a system bar that is not there`;
  for (const child of box.children) yield* wastedInsets(child, frames, top);
}

/** The part of an amount that must stay on one line. A text can continue on the next line only after a space. */
const AMOUNT = /[^ ]*\d\.\d\d/;

/**
 * Whether an amount has too little room at the scale `LARGE`, so that it would be cut or broken between its digits.
 */
function isBroken(box: Box, large: Frames): boolean {
  const { view, style } = box;
  if (!isText(view) || view.props.adjustsFontSizeToFit || view.props.allowFontScaling === false) return false;
  const { length } = AMOUNT.exec(wordsOf(view))?.[0] ?? '';
  return length * LETTER * LARGE * (style.fontSize ?? 14) > (large.get(box)?.width ?? 0) + TOLERANCE;
}

/**
 * Reports what has no room for large fonts. At `LARGE` these are amounts, and at `LARGEST` texts that stick out of
 * their parent at a side, or out of a button at the bottom.
 */
function* outgrown(parent: Box, usual: Frames, large: Frames, largest: Frames): Generator<string> {
  const { horizontal, accessibilityRole } = parent.view.props;
  const sticksOut = (child: Box, frames: Frames) => {
    const { x = 0, y = 0, width = 0, height = 0 } = frames.get(child) ?? {};
    const room = frames.get(parent);
    const across = horizontal ? 0 : Math.max(-x, x + width - (room?.width ?? 0));
    const down = accessibilityRole ? y + height - (room?.height ?? 0) : 0;
    return Math.max(across, down) > TOLERANCE;
  };
  for (const child of parent.children) {
    const isOutside = sticksOut(child, largest) && !sticksOut(child, usual);
    if ((isOutside && wordsOf(child.view)) || isBroken(child, large))
      yield `"${wordsOf(child.view).slice(0, 50)}" has no room for large letters in "${wordsOf(parent.view).slice(0, 50)}"`;
    else yield* outgrown(child, usual, large, largest);
  }
}

export function layoutFaults(root: ReactTestInstance): string[] {
  const tree = treeOf(root);
  const android = layOut(tree);
  return [
    ...quirks(tree, android, layOut(tree, Errata.None)),
    ...wastedInsets(tree, android),
    ...outgrown(tree, android, layOut(tree, Errata.All, LARGE), layOut(tree, Errata.All, LARGEST)),
  ];
}
