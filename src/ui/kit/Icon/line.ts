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

export const outline = ({ node }: LucideIconData) =>
  node.map(([tag, attributes], index) =>
    // The set draws with these seven elements only, and with attributes that go by the same names here.
    createElement(elements[tag as keyof typeof elements] as typeof Path, { ...attributes, key: index }),
  );

/** An icon of the open set, drawn in one colour. Each is a module, which runs only when `icon` is called. */
export const line = (icon: () => LucideIconData, own?: Pick<Drawing, 'color' | 'directed'>) =>
  lazily(() => ({ width: 24, height: 24, shapes: outline(icon()), ...own }));
