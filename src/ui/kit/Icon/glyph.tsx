import type { LucideIconData } from 'lucide-react-native';
import { G } from 'react-native-svg';
import { outline } from './line';

interface Place {
  x: number;
  y: number;
  size: number;
  color?: string;
  /** The stroke width, in units of the surrounding drawing. */
  width?: number;
}

/** A Lucide icon as a part of another drawing. */
export const glyph = (icon: LucideIconData, { x, y, size, color, width = 2 }: Place) => {
  const scale = size / 24;
  return (
    <G
      transform={`translate(${x} ${y}) scale(${scale})`}
      strokeWidth={width / scale}
      strokeLinecap="round"
      strokeLinejoin="round"
      {...(color && { stroke: color })}
    >
      {outline(icon)}
    </G>
  );
};
