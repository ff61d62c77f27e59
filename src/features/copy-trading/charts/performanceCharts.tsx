import { lazy, type ReactNode, Suspense, useState } from 'react';
import { api, type CtYieldPoint } from '@/api';
import { dateKit } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, FilterByBottomSheet, QueryView, type Read, Spinner } from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { NoData } from '../components/emptyStates';
import { SectionHead } from '../components/lists';
import { barsRequest, LINE_PERIODS, type LinePeriod, lineRequest } from './series';

const YieldLine = lazy(async () => ({ default: (await import('./plots')).YieldLine }));
const YieldBars = lazy(async () => ({ default: (await import('./plots')).YieldBars }));

const PERIODS = Object.keys(LINE_PERIODS) as LinePeriod[];

/** A strategy's cumulative yield over a period. */
export function TradingPerformanceChart({ strategyId }: { strategyId: number }) {
  const { t } = useTranslation('copyTrading');
  const [period, setPeriod] = useState<LinePeriod>('allPeriods');
  const yields = api.user.ct.rating.useGetYieldChartQuery(lineRequest(strategyId, period), {
    query: { queryKey: ['linearChart', strategyId, period], staleTime: 0 },
  });
  const strategy = api.user.ct.rating.useGetSingleQuery(strategyId, {
    query: { queryKey: [strategyId], staleTime: 0 },
  });
  const color = Number(strategy.data?.cumulativeGrowth) >= 0 ? COLORS.mainGreen : COLORS.mainRed;

  return (
    <Box gap="s16">
      <SectionHead title={t('strategyDetails.tradingPerfomance')}>
        <FilterByBottomSheet
          options={PERIODS.map((value) => ({
            value,
            title: t(`strategyDetails.chartFilters.${LINE_PERIODS[value].title}`),
          }))}
          value={period}
          onChange={setPeriod}
        />
      </SectionHead>
      <ChartArea query={yields} height={220}>
        {(points) =>
          strategy.isLoading ? (
            <Spinner />
          ) : (
            <YieldLine key={period} points={points} dateFormat={LINE_PERIODS[period].format} color={color} />
          )
        }
      </ChartArea>
    </Box>
  );
}

/** A strategy's yield in each month or week of a year. */
export function TradingPerformanceBarChart({ strategyId }: { strategyId: number }) {
  const { t } = useTranslation('copyTrading');
  const thisYear = dateKit().year();
  const [year, setYear] = useState(thisYear);
  const [grouping, setGrouping] = useState<'month' | 'week'>('month');
  const yields = api.user.ct.rating.useGetYieldChartQuery(barsRequest(strategyId, year, grouping), {
    query: { queryKey: ['barChart', strategyId, year, grouping], staleTime: 0 },
  });

  return (
    <Box gap="s16">
      <SectionHead title={t('strategyDetails.tradingPerfomance')} />
      <Box flexDirection="row" flexWrap="wrap" gap="s8">
        <FilterByBottomSheet
          options={[thisYear, thisYear - 1].map((value) => ({ value, title: String(value) }))}
          value={year}
          onChange={setYear}
        />
        <FilterByBottomSheet
          options={[
            { value: 'month', title: t('strategyDetails.byMonth') },
            { value: 'week', title: t('strategyDetails.byWeek') },
          ]}
          value={grouping}
          onChange={setGrouping}
        />
      </Box>
      <ChartArea query={yields} height={300}>
        {(points) => <YieldBars key={`${year} ${grouping}`} points={points} />}
      </ChartArea>
    </Box>
  );
}

interface ChartAreaProps {
  query: Read<CtYieldPoint[]>;
  /**
   * The minimum height in every state (loading, chart, error), so that the page does not jump when a filter changes.
   */
  height: number;
  children: (points: CtYieldPoint[]) => ReactNode;
}

const ChartArea = ({ query, height, children }: ChartAreaProps) => (
  <Box minHeight={height} justifyContent="center">
    <Suspense fallback={<Spinner />}>
      <QueryView query={query} empty={<NoData />}>
        {children}
      </QueryView>
    </Suspense>
  </Box>
);
