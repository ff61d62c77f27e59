import { useId, useMemo } from 'react';
import { LinearGradient, Path, Stop, Svg } from 'react-native-svg';
import type { CtStrategy } from '@/api';
import { COLORS } from '@/ui/theme';
import { resampled } from './series';

export const CURVE_WIDTH = 76;
const HEIGHT = 44;
/** Keeps the line from being cut off at its highest and lowest points. */
const INSET = 2;

function curveOf(values: number[]) {
  if (values.length === 0) return undefined;
  const [low, high] = [Math.min(...values), Math.max(...values)];
  if (low === high) return { line: `M0 ${HEIGHT / 2}H${CURVE_WIDTH}` };

  const gap = CURVE_WIDTH / (values.length - 1);
  const heights = values.map((value) =>
    (INSET + ((high - value) / (high - low)) * (HEIGHT - 2 * INSET)).toFixed(1),
  );
  const line = heights
    .map((y, index) => {
      const [x, halfway] = [(index * gap).toFixed(1), ((index - 0.5) * gap).toFixed(1)];
      return index === 0 ? `M0 ${y}` : `C${halfway} ${heights[index - 1]} ${halfway} ${y} ${x} ${y}`;
    })
    .join('');
  return { line, area: `${line}V${HEIGHT}H0Z` };
}

/**
 * The growth curve in a list row. It is a bare SVG path, because a page has up to a hundred rows and the components
 * of react-native-gifted-charts 1.4 are heavy.
 */
export function AvailableStrategyChart({ item: { yieldChart, cumulativeGrowth } }: { item: CtStrategy }) {
  const shade = useId();
  const curve = useMemo(() => curveOf(resampled(yieldChart?.map(({ y }) => y) ?? [])), [yieldChart]);
  const color = cumulativeGrowth >= 0 ? COLORS.mainGreen : COLORS.mainRed;

  return (
    <Svg width={CURVE_WIDTH} height={HEIGHT}>
      <LinearGradient id={shade} x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0" stopColor={color} stopOpacity={0.13} />
        <Stop offset="1" stopColor={color} stopOpacity={0.01} />
      </LinearGradient>
      {curve?.area ? <Path d={curve.area} fill={`url(#${shade})`} /> : null}
      {curve ? <Path d={curve.line} fill="none" stroke={color} strokeWidth={1} /> : null}
    </Svg>
  );
}
