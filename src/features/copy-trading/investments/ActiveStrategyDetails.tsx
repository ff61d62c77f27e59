import { ScrollView } from 'react-native';
import { api } from '@/api';
import { useParams, usePullToRefresh, useTerms } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, OutdatedNotice, PullToRefresh, Screen } from '@/ui/kit';
import { TradingPerformanceChart } from '../charts/performanceCharts';
import { ShareInBar } from '../components/ShareStrategy';
import { HistoryOfTrades, OpenTrades } from '../trades/tradeLists';
import { ActiveStrategyCard } from './ActiveStrategyCard';

/** The screen of a current connection, with the yield of its strategy and the trades of its account. */
export function ActiveStrategyDetails() {
  const { t } = useTranslation('copyTrading');
  const { strategy: opened } = useParams('ActiveStrategyDetails');
  const query = api.user.ct.investor.useGetSingleQuery(opened.id, {
    // The route's params hold a record that has just been fetched. `initialData` is ignored while an older record is
    // cached, so `gcTime: 0` drops the record when the screen is unmounted.
    query: { queryKey: [opened.id], ...useTerms(), initialData: opened, gcTime: 0 },
  });
  const pull = usePullToRefresh(query.refetch);
  const connection = query.data ?? opened;

  return (
    <Screen title={t('details')} rightComponent={<ShareInBar strategyId={connection.managerId} />}>
      <ScrollView
        key={connection.id}
        showsVerticalScrollIndicator={false}
        refreshControl={<PullToRefresh {...pull} />}
      >
        <Box gap="s24" paddingTop="s8" paddingBottom="s24">
          <OutdatedNotice paths={[api.user.ct.investor.getSingleUrl]} />
          <ActiveStrategyCard item={connection} showOpen={false} />
          <TradingPerformanceChart strategyId={connection.managerId} />
          {connection.showOpenTrades ? <OpenTrades investorId={connection.id} /> : null}
          <HistoryOfTrades investorId={connection.id} />
        </Box>
      </ScrollView>
    </Screen>
  );
}
