import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { api, type CtManagerStrategy } from '@/api';
import { useTerms } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { useListResetKey } from '@/core/stores/listResets';
import { formatUsd } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, Card, Disc, FilterByBottomSheet, Icon, InfoItem, Separator, Text } from '@/ui/kit';
import { COLORS, RV } from '@/ui/theme';
import { EmptyResult, NoData } from '../components/emptyStates';
import { CardsPage, SectionHead } from '../components/lists';
import { ManagerItem } from './ManagerItem';

/** The strategies that the user manages or has managed. */
export const ForMoneyManager = () => (
  <ManagedStrategies key={useListResetKey(api.user.ct.manager.getAllUrl)} />
);

function ManagedStrategies() {
  const { t } = useTranslation('copyTrading');
  const { navigate } = useNavigation();
  const [period, setPeriod] = useState<'current' | 'past'>('current');
  const query = api.user.ct.manager.useGetAllQuery({ query: useTerms() });
  const strategies = query.data ?? [];
  const create = () => navigate(MainStackScreens.CreateStrategy);

  const header = (
    <Box gap="s20" marginBottom="s4">
      <CreateStrategyHeader
        isStrategiesListEmpty={strategies.every(({ deletedAt }) => deletedAt)}
        onPressCreate={create}
      />
      <SectionHead title={t('forMoneyManager.myStrategies')}>
        <FilterByBottomSheet
          staysOpen
          header={t('forMoneyManager.selectStrategies')}
          options={[
            { value: 'current', title: t('forMoneyManager.currentStrategies') },
            { value: 'past', title: t('forMoneyManager.pastStrategies') },
          ]}
          value={period}
          onChange={setPeriod}
        />
      </SectionHead>
    </Box>
  );

  return (
    <CardsPage
      query={query}
      path={api.user.ct.manager.getAllUrl}
      items={strategies.filter(({ deletedAt }) => Boolean(deletedAt) === (period === 'past'))}
      header={strategies.length > 0 ? header : undefined}
      empty={
        strategies.length > 0 ? (
          <NoData text={t(`forMoneyManager.${period === 'past' ? 'emptyListPast' : 'emptyListCurrent'}`)} />
        ) : (
          <EmptyResult
            title={t('forMoneyManager.title')}
            subtitle={t('forMoneyManager.subtitle')}
            buttonText={t('forMoneyManager.createStrategy')}
            onPress={create}
          />
        )
      }
      renderCard={(item) => (item.deletedAt ? <PastStrategyItem item={item} /> : <ManagerItem item={item} />)}
    />
  );
}

interface CreateStrategyHeaderProps {
  isStrategiesListEmpty: boolean;
  onPressCreate: () => void;
}

function CreateStrategyHeader({ isStrategiesListEmpty, onPressCreate }: CreateStrategyHeaderProps) {
  const { t } = useTranslation('copyTrading');
  const button = (
    <Button variant="primary" size="sm" textProps={{ paddingHorizontal: 's10' }} onPress={onPressCreate}>
      {t('forMoneyManager.createStrategy')}
    </Button>
  );
  if (!isStrategiesListEmpty) return <Box alignItems="flex-start">{button}</Box>;
  return (
    <Card variant="overview" alignItems="center" gap="s8">
      <Disc size={36} backgroundColor="greenTag">
        <Icon name="Plus" width={24} color={COLORS.mainGreen} />
      </Disc>
      <Text variant="secondary17-600">{t('forMoneyManager.createNewStrategy')}</Text>
      <Text variant="secondary14-400" textAlign="center" marginBottom="s8">
        {t('forMoneyManager.createNewStrategySubtitle')}
      </Text>
      {button}
    </Card>
  );
}

function PastStrategyItem({ item }: { item: CtManagerStrategy }) {
  const { t } = useTranslation('copyTrading');
  const { percentage, partnerShareInPercentage } = item.calc.performanceFee;
  return (
    <Box backgroundColor="greyCards" borderRadius={RV(12)} padding="s16" gap="s12">
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Box>
          <Text variant="secondary17-600">{item.login}</Text>
          <Text variant="secondary14-400">{t('investmentResults.connectedAccount')}</Text>
        </Box>
        <Text variant="secondary17-600-green">{formatUsd(item.totalReceivedCommission)}</Text>
      </Box>
      <Separator />
      <InfoItem name={t('forMoneyManager.pastStrategy.perfomanceFee')} value={`${percentage}%`} />
      <InfoItem name={t('forMoneyManager.pastStrategy.agentReward')} value={`${partnerShareInPercentage}%`} />
    </Box>
  );
}
