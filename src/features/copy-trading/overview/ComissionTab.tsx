import { useMemo, useState } from 'react';
import type { CtManagerInvestor, CtManagerInvestorsPage, CtManagerStrategy } from '@/api';
import { formatUsd } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  Box,
  Card,
  ColumnTable,
  Disc,
  FetchingOverlay,
  FilterByBottomSheet,
  Icon,
  QueryView,
  Text,
} from '@/ui/kit';
import { DateFilter, type PeriodName, usePeriodDates } from '@/ui/sheets';
import { COLORS } from '@/ui/theme';
import { SectionHead } from '../components/lists';
import { managersPart } from '../terms';
import { useInvestors } from './queries';

const FEE_TITLES = {
  all: 'strategyDetails.connectToStrategySheet.allFees',
  performanceFee: 'strategyDetails.connectToStrategySheet.perf_fee',
  subscriptionFee: 'strategyDetails.connectToStrategySheet.subscription_fee',
  entryFee: 'strategyDetails.connectToStrategySheet.entry_fee',
} as const;

type Fee = keyof typeof FEE_TITLES;

const KINDS = ['performanceFee', 'subscriptionFee', 'entryFee'] as const;

/**
 * The fees that the investors have paid in a period. The kind of fee only selects the amounts in the table and is not
 * part of the request.
 */
export function ComissionTab({ strategy }: { strategy: CtManagerStrategy }) {
  const { t } = useTranslation('copyTrading');
  const [fee, setFee] = useState<Fee>('all');
  const [period, setPeriod] = useState<PeriodName>('all_period');
  const { from, to } = usePeriodDates(period);
  const query = useInvestors(
    useMemo(
      () => ({ managerId: strategy.id, type: 'all', hideEmptyFee: true, feeFromAt: from, feeToAt: to }),
      [strategy.id, from, to],
    ),
  );

  return (
    <>
      <Box paddingHorizontal="s16" gap="s16">
        <SectionHead title={t('forMoneyManager.commissions')} />
        <Box flexDirection="row" flexWrap="wrap" gap="s8">
          <FilterByBottomSheet
            header={t('strategyDetails.connectToStrategySheet.fee')}
            options={(['all', ...KINDS] as const).map((value) => ({ value, title: t(FEE_TITLES[value]) }))}
            value={fee}
            onChange={setFee}
          />
          <DateFilter value={period} onChange={setPeriod} />
        </Box>
      </Box>
      <QueryView query={query}>
        {({ summary, items }) => (
          <Box>
            {summary ? <FeesBlock summary={summary} /> : null}
            <FeesPaymentHistory investors={items} fee={fee} />
            <FetchingOverlay isVisible={query.isFetching && !query.isError} />
          </Box>
        )}
      </QueryView>
    </>
  );
}

function FeesBlock({ summary }: Pick<CtManagerInvestorsPage, 'summary'>) {
  const { t } = useTranslation('copyTrading');
  return (
    <Box paddingHorizontal="s16" marginTop="s16" gap="s12">
      {KINDS.map((kind) => (
        <Card key={kind} variant="overview" flexDirection="row" alignItems="center" gap="s12">
          <Disc size={40} backgroundColor="greenTag">
            <Icon name="TrendingUp" width={20} color={COLORS.mainGreen} />
          </Disc>
          <Box alignItems="flex-start">
            <Text variant="secondary17-600">{summary[kind].commissionInUsd}</Text>
            <Text variant="secondary14-400">{t(FEE_TITLES[kind])}</Text>
          </Box>
        </Card>
      ))}
    </Box>
  );
}

function FeesPaymentHistory({ investors, fee }: { investors: CtManagerInvestor[]; fee: Fee }) {
  const { t } = useTranslation('copyTrading');
  const heads = 'forMoneyManager.comissionsTable';
  const paid = (row: CtManagerInvestor) => (fee === 'all' ? row.paidFeeInUsd : row[fee].commissionInUsd);
  const toAgent = (row: CtManagerInvestor) =>
    fee === 'all' ? row.agentFeeInUsd : row[fee].agentCommissionInUsd;

  return (
    <ColumnTable
      title={t('forMoneyManager.feesPaymentHistory', { fee: t(FEE_TITLES[fee]) })}
      rows={investors}
      columns={[
        { label: '#', width: 120, cell: (row) => row.id },
        { label: t(`${heads}.investor`), width: 220, cell: (row) => `${row.email}\n${row.login}` },
        {
          label: t(`${heads}.profit`),
          width: 120,
          cell: (row) => formatUsd(row.profitWithoutCommissionInUsd),
        },
        { label: t(`${heads}.feeAmount`), width: 120, cell: (row) => formatUsd(paid(row)) },
        { label: t(`${heads}.partOfAgent`), width: 120, cell: (row) => formatUsd(toAgent(row)) },
        {
          label: t(`${heads}.partOfMM`),
          width: 120,
          cell: (row) => formatUsd(managersPart(paid(row), toAgent(row))),
        },
      ]}
    />
  );
}
