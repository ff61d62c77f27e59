import { useState } from 'react';
import { api, type CtInvestor } from '@/api';
import { useTerms } from '@/core/hooks';
import { formatDateUtc, formatUsd } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, FilterByBottomSheet, InfoItem, SearchInput, Separator, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { EmptyResult } from '../components/emptyStates';
import { CardsPage, SectionHead } from '../components/lists';
import { ShareStrategy } from '../components/ShareStrategy';
import { ActiveStrategyCard } from './ActiveStrategyCard';

/** The user's connections to strategies, current and past. */
export function InvestmentResults({ onFindStrategy }: { onFindStrategy: () => void }) {
  const { t } = useTranslation('copyTrading');
  const [search, setSearch] = useState('');
  const [period, setPeriod] = useState<'current' | 'past'>('current');
  const query = api.user.ct.investor.useGetAllQuery({ query: useTerms() });

  const shown = (query.data ?? []).filter(
    ({ manager, detachedAt }) =>
      Boolean(detachedAt) === (period === 'past') &&
      manager.toLowerCase().includes(search.trim().toLowerCase()),
  );

  return (
    <CardsPage
      query={query}
      path={api.user.ct.investor.getAllUrl}
      items={shown}
      header={
        <Box gap="s16" marginBottom="s4">
          <SearchInput placeholder={t('common:search')} value={search} onSearch={setSearch} />
          <SectionHead title={t('investmentResults.investments')}>
            <FilterByBottomSheet
              header={t('investmentResults.selectPeriod')}
              options={[
                { value: 'current', title: t('investmentResults.currentInvestments') },
                { value: 'past', title: t('investmentResults.pastInvestments') },
              ]}
              value={period}
              onChange={setPeriod}
            />
          </SectionHead>
        </Box>
      }
      empty={
        <EmptyResult
          title={t('investmentResults.noPastInvestment')}
          subtitle={t('investmentResults.noPastInvestmentSubtitle')}
          buttonText={t('tabs.available_strategies')}
          onPress={onFindStrategy}
        />
      }
      renderCard={(item) =>
        item.detachedAt ? (
          <PastStrategyItem item={item} detachedAt={item.detachedAt} />
        ) : (
          <ActiveStrategyCard item={item} />
        )
      }
    />
  );
}

const moment = (time: string) => formatDateUtc(time, 'DD.MM.YYYY HH:mm:ss');

function PastStrategyItem({ item, detachedAt }: { item: CtInvestor; detachedAt: string }) {
  const { t } = useTranslation('copyTrading');
  return (
    <Box backgroundColor="greyCards" borderRadius={RV(12)} padding="s16" gap="s12">
      <Box>
        <Text variant="secondary17-600">
          {item.login} <Text color="grayTitles">• {item.manager}</Text>
        </Text>
        <Text variant="secondary14-400">{t('common:units.account')}</Text>
      </Box>
      <Separator />
      <InfoItem name={t('investmentResults.connectedDate')} value={moment(item.attachedAt)} />
      <InfoItem name={t('investmentResults.disconnectedDate')} value={moment(detachedAt)} />
      <InfoItem name={t('investmentResults.netDeposit')} value={formatUsd(item.netDepositInUsd)} />
      <InfoItem name={t('investmentResults.paidFee')} value={formatUsd(item.paidFeeInUsd)} />
      <InfoItem
        name={t('strategyDetails.profit')}
        value={formatUsd(item.profitInUsd)}
        textColorValue="green"
      />
      <ShareStrategy variant="button" strategyId={item.managerId} />
    </Box>
  );
}
