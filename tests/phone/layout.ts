/** Lays out the rendered views as a phone does. React Native 0.86 runs Yoga with all of its old quirks ("errata"). */
import { Dimensions, StyleSheet, type TextStyle } from 'react-native';
import type { ReactTestInstance as View } from 'react-test-renderer';
import * as Yoga from 'yoga-layout/load';

export type Frame = { x: number; y: number; width: number; height: number };
export type Frames = Map<Box, Frame>;
export type Box = { view: View; style: TextStyle; children: Box[] };

let yoga: Awaited<ReturnType<typeof Yoga.loadYoga>>;
export async function loadLayout() {
  yoga = await Yoga.loadYoga();
}

export const wordsOf = (part: View | string): string =>
  typeof part === 'string' ? part : part.children.map(wordsOf).join('');
export const isText = (view: View) => /^Text(Input)?$/.test(String(view.type));

/**
 * Returns the native views below `parent`. Each has the styles that its component adds on a phone, but not under
 * Jest.
 */
function boxesIn(parent: View, given?: TextStyle): Box[] {
  return parent.children.flatMap((view) => {
    if (typeof view === 'string') return [];
    if (typeof view.type !== 'string') return boxesIn(view, given);
    const { props } = view;
    const type: string = view.type;
    const isCovered = type === 'RNSScreen' && (props['aria-hidden'] || props.activityState === 0);
    if (isCovered || type === 'RCTRefreshControl') return [];
    const flexDirection = props.horizontal ? 'row' : 'column';
    const natives: Record<string, TextStyle> = {
      RCTScrollView: { flexGrow: 1, flexShrink: 1, flexDirection, overflow: 'scroll' },
      KeyboardProvider: { flex: 1 },
      Modal: StyleSheet.absoluteFill,
    };
    const content = type === 'RCTScrollView' ? [{ flexDirection }, props.contentContainerStyle] : undefined;
    const children = isText(view) || /^RNSVG/.test(type) ? [] : boxesIn(view, StyleSheet.flatten(content));
    return [{ view, style: StyleSheet.flatten([natives[type], given, props.style]), children }];
  });
}

const pascal = (name: string) => name.replace(/(?:^|-)(.)/g, (_, first) => first.toUpperCase());
/** Returns Yoga's constant for a style value, for example `SpaceBetween` for `space-between`. */
const pick = (among: object, name: unknown) => Reflect.get(among, pascal(String(name)));

/**
 * Returns the name of Yoga's setter for a style and its arguments, or `undefined` if the style does not affect the
 * layout.
 */
function settingFor(name: string, value: unknown): [string, ...unknown[]] | undefined {
  if (/^((min|max)?(width|height)|flex(Grow|Shrink|Basis)?|aspectRatio)$/i.test(name)) return [name, value];
  if (/^(top|bottom|left|right|start|end)$/.test(name)) return ['position', pick(Yoga.Edge, name), value];
  if (/^(row|column)?gap$/i.test(name)) return ['gap', pick(Yoga.Gutter, name.slice(0, -3) || 'all'), value];
  if (/^(display|overflow|flexDirection)$/.test(name)) return [name, pick(pick(Yoga, name), value)];
  if (name.startsWith('align')) return [name, pick(Yoga.Align, value)];
  if (name === 'justifyContent') return [name, pick(Yoga.Justify, value)];
  if (name === 'flexWrap') return [name, pick(Yoga.Wrap, value) ?? Yoga.Wrap.NoWrap];
  if (name === 'position') return ['positionType', pick(Yoga.PositionType, value)];
  const [, kind, edge] = /^(margin|padding|border(?=.*Width))(.*?)(?:Width)?$/.exec(name) ?? [];
  return kind ? [kind, pick(Yoga.Edge, edge || 'all'), value] : undefined;
}

/** The average width of a letter, as a share of the font size. */
export const LETTER = 0.52;

function measureOf({ view, style }: Box, letters: number): Yoga.MeasureFunction {
  const { allowFontScaling, maxFontSizeMultiplier } = view.props;
  const scale = allowFontScaling === false ? 1 : Math.min(letters, maxFontSizeMultiplier || letters);
  const fontSize = scale * (style.fontSize ?? 14);
  const lineHeight = style.lineHeight ? scale * style.lineHeight : 1.2 * fontSize;
  const paragraphs = wordsOf(view).split('\n');
  const widths = paragraphs.map(({ length }) => length * LETTER * fontSize);
  return (room, mode) => {
    const width = Math.min(Math.max(...widths), mode === Yoga.MeasureMode.Undefined ? Infinity : room);
    // Yoga returns the width slightly rounded, which must not break a text that only just fits.
    const linesOf = (line: number) => Math.ceil(line / Math.max(width, fontSize) - 0.01) || 1;
    const lines = widths.reduce((sum, line) => sum + linesOf(line), 0);
    return { width, height: Math.min(lines, view.props.numberOfLines || lines) * lineHeight };
  };
}

export function layOut(root: Box, errata = Yoga.Errata.All, letters = 1): Frames {
  const config = yoga.Config.create();
  config.setErrata(errata);
  const nodes = new Map<Box, Yoga.Node>();
  const build = (box: Box) => {
    const node = yoga.Node.create(config);
    nodes.set(box, node);
    for (const [name, value] of Object.entries(box.style)) {
      const [setter, ...values] = (value != null && settingFor(name, value)) || [];
      if (setter) Reflect.get(node, `set${pascal(setter)}`).apply(node, values);
    }
    if (isText(box.view)) node.setMeasureFunc(measureOf(box, letters));
    for (const [index, child] of box.children.entries()) node.insertChild(build(child), index);
    return node;
  };
  const top = build(root);
  top.calculateLayout(Dimensions.get('window').width, Dimensions.get('window').height);
  const frames: Frames = new Map();
  for (const [box, node] of nodes) {
    const { left: x, top: y, width, height } = node.getComputedLayout();
    frames.set(box, { x, y, width, height });
  }
  top.freeRecursive();
  config.free();
  return frames;
}

export const treeOf = (view: View): Box => ({ view, style: {}, children: boxesIn(view) });
const told = new WeakMap<View, string>();

/** Calls `onLayout` and `onContentSizeChange` with the sizes that a phone would report. */
export function tellSizes(root: View) {
  const frames = layOut(treeOf(root));
  for (const [{ view, children }, layout] of frames) {
    if (!view.props.onLayout || told.get(view) === JSON.stringify(layout)) continue;
    told.set(view, JSON.stringify(layout));
    const content = children[0] && frames.get(children[0]);
    view.props.onContentSizeChange?.(content?.width, content?.height);
    view.props.onLayout({ nativeEvent: { layout }, persist() {} });
  }
}

const everyBox = (box: Box): Box[] => [box, ...box.children.flatMap(everyBox)];
const FAR = 1000;

/** Scrolls all pages and lists far down, because some parts of a screen are only shown then. */
export function scrollDown(root: View) {
  for (const { view } of everyBox(treeOf(root))) {
    if (String(view.type) !== 'RCTScrollView' || view.props.horizontal) continue;
    const { width, height } = Dimensions.get('window');
    view.props.onScroll?.({
      nativeEvent: {
        contentOffset: { x: 0, y: FAR },
        contentSize: { width, height: height + FAR },
        layoutMeasurement: { width, height },
      },
      persist() {},
    });
  }
}
