import Decimal from 'decimal.js';
import { ScrollView } from 'react-native';
import { api, type CtStrategy } from '@/api';
import { useParams } from '@/core/hooks';
import { formatUsd } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Screen, Text } from '@/ui/kit';
import { TradingPerformanceBarChart, TradingPerformanceChart } from '../charts/performanceCharts';
import { FiguresCard } from '../components/FiguresCard';
import { ShareInBar } from '../components/ShareStrategy';
import { feeFigures, withdrawalPolicyText } from '../terms';
import { HistoryOfPastTrades } from '../trades/tradeLists';
import { CardHeadInfo } from './CardHeadInfo';
import { ConnectToStrategyBottomSheet } from './ConnectToStrategyBottomSheet';

/** The public view of a strategy. Its own manager cannot connect to it. */
export function StrategyDetailsScreen() {
  const { t } = useTranslation('copyTrading');
  const { strategy: opened, isManager = false } = useParams('StrategyDetails');
  const query = api.user.ct.rating.useGetSingleQuery(opened.id, { query: { queryKey: [opened.id] } });
  const strategy = query.data ?? opened;

  return (
    <Screen title={t('details')} rightComponent={<ShareInBar strategyId={strategy.id} />}>
      <ScrollView key={strategy.id} showsVerticalScrollIndicator={false}>
        <Box gap="s24" paddingTop="s8" paddingBottom="s24">
          <StrategyHeadInfo item={strategy} isManager={isManager} />
          <TradingPerformanceChart strategyId={strategy.id} />
          <TradingPerformanceBarChart strategyId={strategy.id} />
          <HistoryOfPastTrades strategyId={strategy.id} />
        </Box>
      </ScrollView>
    </Screen>
  );
}

const inPercent = (fraction: number) =>
  Number.isFinite(fraction) ? `${new Decimal(fraction).times(100).toFixed(2)}%` : '–';

function StrategyHeadInfo({ item, isManager }: { item: CtStrategy; isManager: boolean }) {
  const { t } = useTranslation('copyTrading');
  return (
    <FiguresCard
      head={<CardHeadInfo item={item} size={46} nameVariant="primary20-600" />}
      figures={[
        { title: t('strategyDetails.drawdown'), value: inPercent(item.drawDown) },
        { title: t('strategyDetails.minInvestment'), value: formatUsd(item.params.minInvestment) },
        { title: t('strategyDetails.investorsFunds'), value: formatUsd(item.moneyInTrust) },
        { title: t('strategyDetails.investors'), value: String(item.numberOfActiveInvestors) },
      ]}
      moreFigures={[
        { title: t('strategyDetails.days'), value: String(item.params.days ?? '–') },
        { title: t('strategyDetails.widthdrawalPolicy'), value: withdrawalPolicyText(item.withdrawalPolicy) },
        ...feeFigures(item.params),
        ...(isManager ? [{ title: t('coefficients'), value: item.coefficients.join(', ') }] : []),
      ]}
    >
      <Text variant="secondary13-400">{t('strategyDetails.forexTradingDescription')}</Text>
      {isManager ? null : <ConnectToStrategyBottomSheet strategy={item} />}
    </FiguresCard>
  );
}
