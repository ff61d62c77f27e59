import { useState } from 'react';
import { ScrollView } from 'react-native';
import { api, type CtManagerStrategy, type CtStrategyInvestorRow } from '@/api';
import { useParams, useTerms } from '@/core/hooks';
import { formatUsd } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, ColumnTable, OutdatedNotice, Pagination, QueryView, Screen, Tabs, usePaging } from '@/ui/kit';
import { UNITS } from '@/ui/theme';
import { TradingPerformanceChart } from '../charts/performanceCharts';
import { NoData } from '../components/emptyStates';
import { ManagerItem } from '../manager/ManagerItem';
import { ComissionTab } from './ComissionTab';
import { InvestorsTab } from './InvestorsTab';
import { useManagedStrategy } from './queries';
import { SettingsTab } from './SettingsTab';

const TABS = [
  { id: 'overview', Content: OverviewTab },
  { id: 'investors', Content: InvestorsTab },
  { id: 'commission', Content: ComissionTab },
  { id: 'settings', Content: SettingsTab },
] as const;

const { manager } = api.user.ct;
const PATHS = [
  manager.getAllUrl,
  manager.getSingleUrl,
  manager.investor.getRangeUrl,
  manager.password.getRangeUrl,
  api.user.application.tryGetLastUrl,
];

/** The page of one strategy for its manager. */
export function MyStrategyOverview() {
  const { t } = useTranslation('copyTrading');
  const { strategy: opened } = useParams('MyStrategyOverview');
  // The record from the route's params goes out of date. The list is refetched, for example after an investor has
  // been disconnected.
  const { data: strategies } = api.user.ct.manager.useGetAllQuery({ query: useTerms() });
  const strategy = strategies?.find(({ id }) => id === opened.id) ?? opened;
  const [activeTab, setActiveTab] = useState(0);
  const { id, Content } = TABS[activeTab] ?? TABS[0];

  return (
    <Screen title={strategy.name} edgeToEdge>
      <Tabs
        tabs={TABS.map(({ id }) => ({ id, title: t(`forMoneyManager.myStrategyTabs.${id}`) }))}
        tabListStyle={{ paddingHorizontal: UNITS.s8, paddingTop: UNITS.s12 }}
        tabStyle={{ paddingHorizontal: UNITS.s8 }}
        tabGap={0}
        minTabWidth={0}
        activeTab={activeTab}
        onChangeTab={setActiveTab}
      />
      <ScrollView
        key={`${strategy.id} ${id}`}
        contentContainerStyle={{ paddingTop: UNITS.s16, paddingBottom: UNITS.s32 }}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <Box paddingHorizontal="s16">
          <OutdatedNotice paths={PATHS} />
        </Box>
        <Content strategy={strategy} />
      </ScrollView>
    </Screen>
  );
}

function OverviewTab({ strategy }: { strategy: CtManagerStrategy }) {
  const query = useManagedStrategy(strategy.id);
  return (
    <>
      <Box paddingHorizontal="s16">
        <ManagerItem item={strategy} showOpen={false} />
      </Box>
      <QueryView query={query}>
        {({ ctInvestors }) => (
          <>
            {ctInvestors ? <InvestorsTable investors={ctInvestors} /> : null}
            <Box paddingHorizontal="s16" marginTop="s24">
              <TradingPerformanceChart strategyId={strategy.id} />
            </Box>
          </>
        )}
      </QueryView>
    </>
  );
}

const PAGE_SIZES = [5, 10, 15, 20] as const;
/** Fits millions of dollars on one line. */
const AMOUNT_WIDTH = 120;

/** The backend returns all investors at once, so the pages of this table are cut here. */
function InvestorsTable({ investors }: { investors: CtStrategyInvestorRow[] }) {
  const { t } = useTranslation('copyTrading');
  const heads = 'forMoneyManager.investorsTable';
  const { page: wantedPage, take, bar } = usePaging(PAGE_SIZES);
  const pages = Math.ceil(investors.length / take);
  // The selected page may no longer exist after investors have left.
  const page = Math.max(Math.min(wantedPage, pages - 1), 0);

  return (
    <>
      <ColumnTable
        title={t('strategyDetails.investors')}
        rows={investors.slice(page * take, (page + 1) * take)}
        columns={[
          { label: t(`${heads}.account`), cell: (row) => row.login },
          { label: t(`${heads}.amount`), width: AMOUNT_WIDTH, cell: (row) => formatUsd(row.balanceInUsd) },
          { label: t(`${heads}.days`), cell: (row) => row.days },
          {
            label: t(`${heads}.profit`),
            width: AMOUNT_WIDTH,
            cell: (row) => formatUsd(row.realizedProfitInUsd),
          },
          {
            label: t(`${heads}.paidFee`),
            width: AMOUNT_WIDTH,
            cell: (row) => formatUsd(row.commissionInUsd),
          },
          {
            label: t(`${heads}.paidToAgent`),
            width: AMOUNT_WIDTH,
            cell: (row) => formatUsd(row.agentCommissionInUsd),
          },
          { label: t(`${heads}.agent`), cell: (row) => row.agent },
        ]}
        empty={<NoData picture="EmptyInvestors" text={t('forMoneyManager.emptyInvestors')} />}
      />
      {investors.length > PAGE_SIZES[0] ? (
        <Pagination paddingHorizontal="s16" pages={pages} {...bar} currentPage={page} />
      ) : null}
    </>
  );
}
