import { useId } from 'react';
import { type ColorValue, StyleSheet } from 'react-native';
import Svg, { LinearGradient, Rect, Stop } from 'react-native-svg';

interface Point {
  x: number;
  y: number;
}

export interface GradientBorderProps {
  borderWidth: number;
  borderRadius?: number;
  gradientProps: { colors: readonly ColorValue[]; start?: Point; end?: Point };
}

interface SizedProps extends GradientBorderProps {
  width: number;
  height: number;
}

/** A ring along the edge of its box, filled with a gradient that runs over the whole box. */
export function GradientBorder({ width, height, borderWidth, borderRadius = 0, gradientProps }: SizedProps) {
  const gradient = useId();
  const { colors, start = { x: 0.5, y: 0 }, end = { x: 0.5, y: 1 } } = gradientProps;
  const radius = Math.max(0, Math.min(borderRadius, width / 2, height / 2) - borderWidth / 2);

  return (
    // `style` is a list, because the browser half of react-native-svg 15.15 types it as one.
    <Svg width={width} height={height} style={[StyleSheet.absoluteFill]} pointerEvents="none">
      <LinearGradient
        id={gradient}
        gradientUnits="userSpaceOnUse"
        x1={start.x * width}
        y1={start.y * height}
        x2={end.x * width}
        y2={end.y * height}
      >
        {colors.map((color, index) => {
          const offset = index / Math.max(1, colors.length - 1);
          return <Stop key={offset} offset={offset} stopColor={color} />;
        })}
      </LinearGradient>

      <Rect
        x={borderWidth / 2}
        y={borderWidth / 2}
        width={Math.max(0, width - borderWidth)}
        height={Math.max(0, height - borderWidth)}
        rx={radius}
        ry={radius}
        fill="none"
        stroke={`url(#${gradient})`}
        strokeWidth={borderWidth}
      />
    </Svg>
  );
}
