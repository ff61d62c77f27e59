import type { ReactNode } from 'react';
import { api, type CtDeal } from '@/api';
import type { PagedResult } from '@/core/http/types';
import { formatDate, formatMoney, groupByDay } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  Box,
  Pagination,
  type Paging,
  QueryView,
  type Read,
  Text,
  useExistingPage,
  usePaging,
} from '@/ui/kit';
import { NoData } from '../components/emptyStates';
import { ListLoading, SectionHead } from '../components/lists';
import { OpenTradesItem, TradeItem } from './tradeItems';

/** The page before stays visible below `ListLoading`. An empty one would claim that there are no trades at all. */
const keepPreviousRows = <Page extends PagedResult<unknown>>(page?: Page) =>
  page?.items.length ? page : undefined;

/**
 * The selected page of a trade list and the query options for it. `ownerId` is the id of a strategy or of a
 * connection.
 */
function useTradePaging(ownerId: number) {
  const paging = usePaging([5, 10, 15, 20]);
  const options = {
    query: { queryKey: [ownerId, paging.page, paging.take], staleTime: 0, placeholderData: keepPreviousRows },
  };
  return { ...paging, options };
}

/** The open positions of an account that follows a strategy. */
export function OpenTrades({ investorId }: { investorId: number }) {
  const { t } = useTranslation('copyTrading');
  const paging = useTradePaging(investorId);
  const query = api.user.ct.investor.deal.useGetPositionsQuery(
    paging.skip,
    paging.take,
    investorId,
    paging.options,
  );
  const sum = query.data?.summary && formatMoney(query.data.summary.profitSum);

  return (
    <Box gap="s16">
      <SectionHead title={t('investmentResults.openTrades')}>
        <Text variant="secondary16-400">
          {t('forMoneyManager.comissionsTable.profit')}: <Text color="green">{sum}</Text>
        </Text>
      </SectionHead>
      <TradePages query={query} paging={paging}>
        {(positions) => positions.map((position) => <OpenTradesItem key={position.id} position={position} />)}
      </TradePages>
    </Box>
  );
}

/** The closed deals of an account that follows a strategy. */
export function HistoryOfTrades({ investorId }: { investorId: number }) {
  const paging = useTradePaging(investorId);
  const query = api.user.ct.investor.deal.useGetRangeQuery(
    paging.skip,
    paging.take,
    { investorId },
    paging.options,
  );
  return <DealHistory query={query} paging={paging} />;
}

/** The closed deals of a strategy itself. */
export function HistoryOfPastTrades({ strategyId: managerId }: { strategyId: number }) {
  const paging = useTradePaging(managerId);
  const query = api.user.ct.manager.deal.useGetRangeQuery(
    paging.skip,
    paging.take,
    { managerId },
    paging.options,
  );
  return <DealHistory query={query} paging={paging} />;
}

interface Pages<Trade> {
  query: Read<PagedResult<Trade>> & { isPlaceholderData: boolean; isFetching: boolean };
  paging: Paging;
}

const openingDay = ({ params }: CtDeal) => formatDate(params.openTime, 'DD MMMM YYYY');

function DealHistory(pages: Pages<CtDeal>) {
  const { t } = useTranslation('copyTrading');
  return (
    <Box gap="s16">
      <SectionHead title={t('strategyDetails.historyOfPastTrades')} />
      <TradePages {...pages}>
        {(deals) =>
          groupByDay(deals, openingDay).map(({ key: day, data: dealsOfDay }) => (
            <Box key={day} gap="s12">
              <Text variant="secondary15-500" alignSelf="flex-start">
                {day}
              </Text>
              {dealsOfDay.map((deal) => (
                <TradeItem key={deal.id} item={deal} />
              ))}
            </Box>
          ))
        }
      </TradePages>
    </Box>
  );
}

function TradePages<Trade>({
  query,
  paging,
  children,
}: Pages<Trade> & { children: (trades: Trade[]) => ReactNode }) {
  useExistingPage(paging, query);
  return (
    <Box>
      <Box gap="s12">
        <QueryView query={query} empty={<NoData />} isEmpty={({ items }) => items.length === 0}>
          {({ items }) => children(items)}
        </QueryView>
        {query.isPlaceholderData ? <ListLoading /> : null}
      </Box>
      <Pagination
        {...paging.bar}
        pages={query.data ? Math.ceil(query.data.count / paging.take) : paging.page + 1}
      />
    </Box>
  );
}
