/** The only file that imports react-native-gifted-charts. It is loaded lazily, with the first chart that is shown. */
import { I18nManager, useWindowDimensions, View } from 'react-native';
import { BarChart, CurveType, LineChart } from 'react-native-gifted-charts';
import type { CtYieldPoint } from '@/api';
import { formatDay } from '@/core/utils';
import { LeftToRight } from '@/platform/left-to-right';
import { Box, Text } from '@/ui/kit';
import { COLORS, FONT_FAMILIES, UNITS } from '@/ui/theme';
import { type Axis, axisOf, dateLabels, stretched } from './series';

const DATE_WIDTH = 56;
const BAR_ROOM = 55;

const LABEL = { color: COLORS.greyPlaceholder, fontFamily: FONT_FAMILIES.secondary, fontSize: 10 };
const SMALL_LABEL = { ...LABEL, fontSize: 8 };

const GRID = {
  rulesType: 'dashed',
  rulesThickness: 0.5,
  rulesColor: COLORS.grey5,
  xAxisColor: COLORS.grey5,
  yAxisThickness: 0,
  yAxisTextStyle: LABEL,
  endSpacing: 0,
} as const;

/**
 * On a right-to-left system, react-native-gifted-charts 1.4 mirrors the line, so the axis and the dates must follow
 * the system's direction. Otherwise all of them stay left to right.
 */
const Direction = I18nManager.isRTL ? View : LeftToRight;

const percent = (value: number) => `${value.toFixed(2).replace(/^-(?=0\.00)/, '')}%`;

/**
 * The axis labels and the widths of a chart. The axis is as wide as its longest label, and the plot takes the rest of
 * the screen's width between the margins.
 */
function useFrame({ lowest, step, sections }: Axis) {
  const yAxisLabelTexts = Array.from({ length: sections + 1 }, (_, line) => percent(lowest + line * step));
  const yAxisLabelWidth = 6 + 6.5 * Math.max(...yAxisLabelTexts.map(({ length }) => length));
  return {
    yAxisLabelTexts,
    yAxisLabelWidth,
    width: useWindowDimensions().width - 2 * UNITS.s16 - yAxisLabelWidth,
  };
}

interface YieldLineProps {
  points: CtYieldPoint[];
  dateFormat: string;
  color: string;
}

/** A chart of the cumulative yield, which the backend sends in per cent. */
export function YieldLine({ points, dateFormat, color }: YieldLineProps) {
  const yields = points.map(({ y }) => y);
  // A line needs at least two points.
  const values = yields.length === 1 ? [...yields, ...yields] : stretched(yields);
  const { lowest, step, sections } = axisOf(values);
  const frame = useFrame({ lowest, step, sections });
  const spacing = frame.width / (values.length - 1);

  return (
    <Direction>
      <LineChart
        {...GRID}
        {...frame}
        yAxisTextStyle={SMALL_LABEL}
        // By default, the axis of react-native-gifted-charts 1.4 begins at zero, so the values are shifted by
        // `lowest`.
        data={values.map((value) => ({ value: value - lowest }))}
        maxValue={sections * step}
        noOfSections={sections}
        height={180}
        spacing={spacing}
        initialSpacing={0}
        xAxisLabelsHeight={0}
        disableScroll
        hideDataPoints
        curved
        curveType={CurveType.QUADRATIC}
        thickness={1}
        color={color}
        areaChart={values.some((value) => value !== 0)}
        startFillColor={color}
        endFillColor={color}
        startOpacity={0.13}
        endOpacity={0.01}
      />
      {/*
       * Own labels, because those of react-native-gifted-charts 1.4 are only as wide as the distance between two
       * points.
       */}
      <Box height={16} marginTop="s8">
        {dateLabels(points, dateFormat).map(({ index, text }) => (
          <Text
            key={index}
            numberOfLines={1}
            textAlign="center"
            style={[
              SMALL_LABEL,
              {
                position: 'absolute',
                width: DATE_WIDTH,
                start:
                  frame.yAxisLabelWidth +
                  Math.min(index * spacing - DATE_WIDTH / 2, frame.width - DATE_WIDTH),
              },
            ]}
          >
            {text}
          </Text>
        ))}
      </Box>
    </Direction>
  );
}

/**
 * A chart of the yield of each period, which the backend sends as a fraction of 1. The bars scroll sideways beside
 * their axis.
 */
export function YieldBars({ points }: { points: CtYieldPoint[] }) {
  const bars = points.map(({ x, y }) => ({
    value: y * 100,
    label: formatDay(x, 'D.MM.YY'),
    frontColor: y < 0 ? COLORS.barChartRed : COLORS.barChartGreen,
  }));
  const { lowest, step, sections } = axisOf([0, ...bars.map(({ value }) => value)]);
  const below = Math.round(-lowest / step);
  const above = Math.max(sections - below, 1);
  const stepHeight = 250 / (above + below);
  const frame = useFrame({ lowest, step, sections: above + below });

  const widest = 8 * useWindowDimensions().width;
  const room = Math.min(Math.max(points.length * BAR_ROOM, frame.width), widest) / points.length;
  const barWidth = Math.min(room * 0.6, 32);

  return (
    <Direction>
      <BarChart
        {...GRID}
        {...frame}
        // The empty bar centres the others in their room. `initialSpacing` of react-native-gifted-charts 1.4 is applied
        // twice in a browser and once on Android.
        data={[{ value: 0, barWidth: (room - barWidth) / 2, spacing: 0 }, ...bars]}
        initialSpacing={0}
        maxValue={above * step}
        noOfSections={above}
        noOfSectionsBelowXAxis={below}
        height={above * stepHeight}
        barWidth={barWidth}
        spacing={room - barWidth}
        endSpacing={8}
        rulesLength={frame.width}
        xAxisLength={frame.width}
        xAxisLabelTextStyle={LABEL}
        xAxisLabelsAtBottom
        // In a browser, the chart is a little wider than its bars.
        disableScroll={points.length * BAR_ROOM <= frame.width}
        nestedScrollEnabled
        disablePress
      />
    </Direction>
  );
}
