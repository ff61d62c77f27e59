import type { LucideIconData } from 'lucide-react-native';
import { createElement } from 'react';
import { Circle, Ellipse, Line, Path, Polygon, Polyline, Rect } from 'react-native-svg';
import { type Drawing, lazily } from './drawing';

const elements = {
  circle: Circle,
  ellipse: Ellipse,
  line: Line,
  path: Path,
  polygon: Polygon,
  polyline: Polyline,
  rect: Rect,
};

/**
 * Returns the shapes of a Lucide icon without the `Svg` that its component would render. Only `__iconData`, an
 * internal export of lucide-react-native 1.89, contains them.
 */
export const outline = ({ node }: LucideIconData) =>
  node.map(([tag, attributes], index) =>
    // Lucide only uses these seven elements, and their attributes have the same names in `react-native-svg`.
    createElement(elements[tag as keyof typeof elements] as typeof Path, { ...attributes, key: index }),
  );

/** A Lucide icon, drawn in one colour. Each icon is a separate module, which runs only when `icon` is called. */
export const line = (icon: () => LucideIconData, own?: Pick<Drawing, 'color' | 'directed'>) =>
  lazily(() => ({ width: 24, height: 24, shapes: outline(icon()), ...own }));
