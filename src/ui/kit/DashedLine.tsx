import type { ComponentProps } from 'react';
import Svg, { Line } from 'react-native-svg';
import { type ColorToken, useTheme } from '@/ui/theme';

interface DashedLineProps {
  width?: ComponentProps<typeof Svg>['width'];
  color?: ColorToken;
  dashWidth?: number;
  dashGap?: number;
}

export function DashedLine({ width = '100%', color = 'stroke', dashWidth, dashGap }: DashedLineProps) {
  const { colors } = useTheme();
  return (
    <Svg width={width} height={1}>
      <Line
        x1={0}
        y1={0}
        x2={width}
        y2={0}
        stroke={colors[color]}
        strokeWidth={1}
        strokeDasharray={[dashWidth || 4, dashGap || 2]}
      />
    </Svg>
  );
}
