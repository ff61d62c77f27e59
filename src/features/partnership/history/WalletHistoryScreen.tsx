import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { api, type WalletOperationsFilter } from '@/api';
import { useDebounceValue } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import {
  Box,
  FetchingOverlay,
  FilterByBottomSheet,
  OutdatedNotice,
  Pagination,
  QueryView,
  Screen,
} from '@/ui/kit';
import { DateFilter, type Period, type PeriodName, RangeInput, usePeriodDates } from '@/ui/sheets';
import { DownloadCSVButton, WalletHistorySummary, WalletHistoryTable } from './report';

const WALLET_HISTORY_FILTER_OPTIONS = [
  { value: 'all', text: 'allCommissions' },
  { value: 'rebate', text: 'rebates' },
  { value: 'cashback', text: 'cashbacks' },
  { value: 'additionalCommission', text: 'addComission' },
  { value: 'withdrawal', text: 'withdrawalToWallet' },
] as const;

const getFilteredWalletHistoryFilters = (withCashback: boolean) =>
  WALLET_HISTORY_FILTER_OPTIONS.filter(({ value }) => withCashback || value !== 'cashback');

const PERIODS: PeriodName[] = ['today', 'yesterday', 'this_week', 'last_week', 'this_month', 'last_month'];
const FIRST_PERIOD = 'this_month';
const EARLIEST_DAY = new Date(2025, 0, 1);

const PAGE_SIZES = [10, 20, 50, 100] as const;
/** The delay after a change of the filter or period, so that several quick changes cause only one request. */
const FILTER_DEBOUNCE_MS = 500;

type OperationsFilter = WalletOperationsFilter['filter'];

interface Selection {
  filter: OperationsFilter;
  period: Period;
  page: number;
  take: number;
  delay: number;
}

/** The report for the selected filter, period and page. A new filter or period starts at the first page. */
function useWalletHistory() {
  const [selection, setSelection] = useState<Selection>({
    filter: 'all',
    period: FIRST_PERIOD,
    page: 0,
    take: PAGE_SIZES[0],
    delay: 0,
  });
  const debounced = useDebounceValue(selection, selection.delay);
  const { filter, period, page, take } = debounced;
  const request = { filter, ...usePeriodDates(period) };
  const report = api.user.wallet.report.operations.useGetRangeQuery(page * take, take, request, {
    query: { queryKey: [request, page, take], staleTime: 0, placeholderData: keepPreviousData },
  });

  const isBehind = debounced !== selection || report.isPlaceholderData;
  const changePage = (change: { page?: number; take?: number }) =>
    setSelection((now) => ({ ...now, ...change, delay: 0 }));
  // A new day can begin a period that has fewer pages.
  if (!isBehind && page > 0 && report.data && page * take >= report.data.count) changePage({ page: 0 });

  return {
    ...selection,
    report,
    isBehind,
    changeFilter: (change: { filter?: OperationsFilter; period?: Period }) =>
      setSelection((now) => ({ ...now, ...change, page: 0, delay: FILTER_DEBOUNCE_MS })),
    changePage,
  };
}

/** The daily history of the commission wallet. */
export function WalletHistoryScreen() {
  const { t } = useTranslation('settings');
  const { report, filter, page, take, isBehind, changeFilter, changePage } = useWalletHistory();
  const cashback = api.user.partner.cashback.useIsEnabledQuery().data;
  const isRecipient = cashback?.isRecipient === true;
  /** "Custom" keeps the period before it until the user has picked a range. */
  const [selected, setSelected] = useState<PeriodName | 'custom'>(FIRST_PERIOD);

  return (
    <Screen title={t('partnershipSection.walletHistory')} edgeToEdge>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box gap="s16" padding="s16">
          <Box flexDirection="row" flexWrap="wrap" gap="s8">
            <WalletHistoryFilter
              value={filter}
              offersCashback={cashback?.isDistributor === true}
              onChange={(filter) => changeFilter({ filter })}
            />
            <DateFilter
              value={selected}
              options={PERIODS}
              headerStr={t('partnershipSection.walletHistoryPeriod')}
              onChange={(period) => {
                setSelected(period);
                changeFilter({ period });
              }}
              onCustom={() => setSelected('custom')}
            />
          </Box>
          {selected === 'custom' ? (
            <RangeInput minDate={EARLIEST_DAY} onChange={(range) => changeFilter({ period: range })} />
          ) : null}
          <OutdatedNotice paths={[api.user.wallet.report.operations.getRangeUrl]} />
        </Box>
        <QueryView query={report}>
          {({ summary, items, count }) => (
            <Box paddingBottom="s32">
              <Box gap="s16" paddingHorizontal="s16">
                {summary ? <WalletHistorySummary summary={summary} isRecipient={isRecipient} /> : null}
                {items ? <DownloadCSVButton data={items} isRecipient={isRecipient} /> : null}
              </Box>
              <WalletHistoryTable data={items ?? []} isRecipient={isRecipient} />
              {items?.length ? (
                <Pagination
                  paddingHorizontal="s16"
                  pages={Math.ceil(count / take)}
                  currentPage={page}
                  take={take}
                  takeValues={PAGE_SIZES}
                  onChangePage={(page) => changePage({ page })}
                  onChangeTake={(take) => changePage({ take })}
                />
              ) : null}
              <FetchingOverlay isVisible={isBehind} />
            </Box>
          )}
        </QueryView>
      </ScrollView>
    </Screen>
  );
}

interface WalletHistoryFilterProps {
  value: OperationsFilter;
  offersCashback: boolean;
  onChange: (value: OperationsFilter) => void;
}

function WalletHistoryFilter({ value, offersCashback, onChange }: WalletHistoryFilterProps) {
  const { t } = useTranslation('settings');
  return (
    <FilterByBottomSheet
      staysOpen
      header={t('partnershipSection.walletHistoryCommissionType')}
      options={getFilteredWalletHistoryFilters(offersCashback).map((option) => ({
        value: option.value,
        title: t(`partnershipSection.walletHistoryTable.${option.text}`),
      }))}
      value={value}
      onChange={onChange}
    />
  );
}
