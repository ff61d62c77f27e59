import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet } from 'react-native';
import { api } from '@/api';
import { formatMoney } from '@/core/money/formatMoney';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Icon } from '@/ui/kit/Icon';
import { LoadingFailed } from '@/ui/kit/LoadingFailed';
import { Pagination } from '@/ui/kit/Pagination';
import { Text } from '@/ui/kit/Text';
import { RV } from '@/ui/theme';
import { OpenTradesItem } from './OpenTradesItem';

/** The open positions of an account that follows a strategy, page by page. */
export function OpenTrades({ investorId }: { investorId: number }) {
  const { t } = useTranslation('copyTrading');
  const [page, setPage] = useState(0);
  const [take, setTake] = useState(5);
  const { data, isFetching, isError, refetch } = api.user.ct.investor.deal.useGetPositionsQuery(
    page * take,
    take,
    investorId,
    { query: { queryKey: [investorId, page, take], staleTime: 0, placeholderData: keepPreviousData } },
  );
  const sum = data?.summary && formatMoney(data.summary.profitSum, { maxFractionDigits: 2 });

  return (
    <Box flex={1} gap="s12">
      <Box flexDirection="row" justifyContent="space-between" gap="s12" marginTop="s12">
        <Text variant="primary20-600">{t('investmentResults.openTrades')}</Text>
        <Text variant="secondary16-400">
          {t('forMoneyManager.comissionsTable.profit')}: <Text color="green">{sum}</Text>
        </Text>
      </Box>
      <Box flex={1}>
        <FlatList
          data={data?.items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <OpenTradesItem position={item} />}
          contentContainerStyle={{ gap: RV(12), flexGrow: 1 }}
          showsVerticalScrollIndicator={false}
          ListEmptyComponent={isError ? <LoadingFailed onRetry={refetch} /> : <NoTrades />}
        />
        {isFetching ? <ListLoading /> : null}
      </Box>
      <Pagination
        currentPage={page}
        pages={data ? Math.ceil(data.count / take) : 1}
        onChangePage={setPage}
        onChangeTake={setTake}
      />
    </Box>
  );
}

function NoTrades() {
  const { t } = useTranslation('copyTrading');
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap="s12">
      <Icon name="CopytradingEmpty" width={110} height={110} />
      <Text variant="secondary17-400" color="textSubtitle">
        {t('investmentResults.noData')}
      </Text>
    </Box>
  );
}

const ListLoading = () => (
  <Box
    style={StyleSheet.absoluteFill}
    alignItems="center"
    justifyContent="center"
    backgroundColor="mainBackground"
  >
    <ActivityIndicator size="large" />
  </Box>
);
