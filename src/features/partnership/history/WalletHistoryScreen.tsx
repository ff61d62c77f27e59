import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { api, type WalletOperationsFilter } from '@/api';
import { useDebounceValue } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { DATE_VALUES } from '@/ui/constants';
import {
  Box,
  FetchingOverlay,
  FilterButton,
  Pagination,
  QueryView,
  Screen,
  SelectOptionBottomSheet,
  useSheet,
} from '@/ui/kit';
import { DateFilter, type DatePeriodOptions, type DateRangeSelection, RangeInput } from '@/ui/sheets';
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

const { all_period: _, ...PRESETS } = DATE_VALUES;
const WALLET_HISTORY_PERIOD_OPTIONS: DatePeriodOptions = {
  ...PRESETS,
  custom: { label: 'date_periods.custom', isCustom: true },
};
const FIRST_PERIOD = 'this_month';
const EARLIEST_DAY = new Date(2025, 0, 1);

const PAGE_SIZES = [10, 20, 50, 100] as const;
/** The delay after a change of the filter or period, so that several quick changes cause only one request. */
const SETTLING_MS = 500;

/** The report for the selected filter, period and page. A new filter or period starts at the first page. */
function useWalletHistory() {
  const [wanted, setWanted] = useState(() => {
    const { from, to } = DATE_VALUES[FIRST_PERIOD];
    const request: WalletOperationsFilter = { filter: 'all', from: from.toISOString(), to: to.toISOString() };
    return { request, page: 0, take: PAGE_SIZES[0] as number, delay: 0 };
  });
  const asked = useDebounceValue(wanted, wanted.delay);
  const { request, page, take } = asked;
  const report = api.user.wallet.report.operations.useGetRangeQuery(page * take, take, request, {
    query: { queryKey: [request, page, take], staleTime: 0, placeholderData: keepPreviousData },
  });

  return {
    ...wanted,
    report,
    isBehind: asked !== wanted || report.isPlaceholderData,
    choose: (change: Partial<WalletOperationsFilter>) =>
      setWanted((now) => ({ ...now, request: { ...now.request, ...change }, page: 0, delay: SETTLING_MS })),
    turn: (change: { page?: number; take?: number }) => setWanted((now) => ({ ...now, ...change, delay: 0 })),
  };
}

/** The daily history of the commission wallet. */
export function WalletHistoryScreen() {
  const { t } = useTranslation('settings');
  const { report, request, page, take, isBehind, choose, turn } = useWalletHistory();
  const cashback = api.user.partner.cashback.useIsEnabledQuery().data;
  const isRecipient = cashback?.isRecipient === true;
  const [showsRange, setShowsRange] = useState(false);

  const choosePeriod = ({ from, to, isCustom = false }: DateRangeSelection) => {
    setShowsRange(isCustom);
    if (from && to) choose({ from: from.toISOString(), to: to.toISOString() });
  };

  return (
    <Screen title={t('partnershipSection.walletHistory')} edgeToEdge>
      <ScrollView showsVerticalScrollIndicator={false}>
        <Box gap="s16" padding="s16">
          <Box flexDirection="row" flexWrap="wrap" gap="s8">
            <WalletHistoryFilter
              value={request.filter}
              offersCashback={cashback?.isDistributor === true}
              onChange={(filter) => choose({ filter })}
            />
            <DateFilter
              defaultValue={FIRST_PERIOD}
              options={WALLET_HISTORY_PERIOD_OPTIONS}
              headerStr={t('partnershipSection.walletHistoryPeriod')}
              onSelectDateRange={choosePeriod}
            />
          </Box>
          {showsRange ? (
            <RangeInput
              minDate={EARLIEST_DAY}
              onChange={(range) => choosePeriod({ ...range, isCustom: true })}
            />
          ) : null}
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
                  onChangePage={(page) => turn({ page })}
                  onChangeTake={(take) => turn({ take })}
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
  value: WalletOperationsFilter['filter'];
  offersCashback: boolean;
  onChange: (value: WalletOperationsFilter['filter']) => void;
}

function WalletHistoryFilter({ value, offersCashback, onChange }: WalletHistoryFilterProps) {
  const { t } = useTranslation('settings');
  const sheet = useSheet();
  const options = getFilteredWalletHistoryFilters(offersCashback).map((option) => ({
    value: option.value,
    title: t(`partnershipSection.walletHistoryTable.${option.text}`),
  }));
  const selected = options.find((option) => option.value === value);

  return (
    <>
      <FilterButton label={selected?.title ?? ''} onPress={() => sheet.current?.present()} />
      <SelectOptionBottomSheet
        ref={sheet}
        header={t('partnershipSection.walletHistoryCommissionType')}
        items={options}
        selectedOption={selected}
        onPressItem={(option) => onChange(option.value)}
      />
    </>
  );
}
