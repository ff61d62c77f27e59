import { useNavigation } from '@react-navigation/native';
import { api, type CtManagerStrategy } from '@/api';
import { useAction, useTermsFirst } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { formatDateUtc, formatUsd } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Button, InfoItem, Pill, Pressable, Text, useSheet } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { FiguresCard } from '../components/FiguresCard';
import { RemovalSheet } from '../components/RemovalSheet';
import { ShareStrategy } from '../components/ShareStrategy';
import { StrategyImage } from '../components/StrategyImage';
import { feeFigures, managersPart, withdrawalPolicyText } from '../terms';

const CARD = 'forMoneyManager.createdStrategyItem';

const STATUS_COLORS = {
  approved: 'greenTag',
  inReview: 'lightOrange',
  declined: 'dangerButtonBackground',
  notVerified: 'chipBackground',
} as const;

interface ManagerItemProps {
  item: CtManagerStrategy;
  /** `false` on the strategy's own screen, which closes after the strategy has been deleted. */
  showOpen?: boolean;
}

/** The card of a current strategy, as its manager sees it. */
export function ManagerItem({ item, showOpen = true }: ManagerItemProps) {
  const { t } = useTranslation('copyTrading');
  const { navigate } = useNavigation();
  const { rating } = api.user.ct;
  const rated = rating.useGetSingleQuery(item.id, { query: { queryKey: [item.id], staleTime: 0 } });

  const viewDetails = useAction({
    name: 'ViewOwnStrategy',
    key: item.id,
    perform: async () => rated.data ?? rating.getSingle(item.id),
    onward: (strategy) => navigate(MainStackScreens.StrategyDetails, { strategy, isManager: true }),
  });

  return (
    <FiguresCard
      head={<StrategyItemHeader item={item} showOpen={showOpen} />}
      figures={[
        { title: t(`${CARD}.connectedAccount`), value: String(item.login) },
        {
          title: t(`${CARD}.totalReceivedFee`),
          value: formatUsd(managersPart(item.totalReceivedCommission, item.totalAgentCommissionInUsd)),
        },
        { title: t(`${CARD}.investors`), value: String(item.numberOfActiveInvestors) },
        { title: t(`${CARD}.investorsBalance`), value: formatUsd(item.balanceOfActiveInvestors) },
      ]}
      moreFigures={[
        { title: t(`${CARD}.agentReward`), value: formatUsd(item.totalAgentCommissionInUsd) },
        { title: t(`${CARD}.withdrawalPolicy`), value: withdrawalPolicyText(item.withdrawalPolicy) },
        ...feeFigures(item.calc, (amount) => `${amount}$`),
        { title: t('coefficients'), value: item.coefficients.join(', ') },
        {
          title: t('forMoneyManager.showOpenTradesForInvestors'),
          value: t(
            `forMoneyManager.openTradesVisibility.${item.showOpenTradesForInvestors ? 'visible' : 'hidden'}`,
          ),
        },
      ]}
    >
      <Box flexDirection="row" gap="s12">
        <DeleteItemBottomSheet item={item} showOpen={showOpen} />
        {showOpen ? (
          <Button
            flex={1}
            variant="primary"
            size="sm"
            loading={viewDetails.isBusy}
            onPress={() => viewDetails.run()}
          >
            {t('forMoneyManager.viewDetails')}
          </Button>
        ) : null}
      </Box>
    </FiguresCard>
  );
}

export function StrategyItemHeader({ item, showOpen }: Required<ManagerItemProps>) {
  const { t } = useTranslation('copyTrading');
  const { navigate } = useNavigation();
  const status = item.status in STATUS_COLORS ? item.status : 'notVerified';
  return (
    <>
      <Pressable
        flex={1}
        flexDirection="row"
        alignItems="center"
        gap="s10"
        disabled={!showOpen}
        onPress={() => navigate(MainStackScreens.MyStrategyOverview, { strategy: item })}
      >
        <StrategyImage strategyId={item.id} size={RV(38)} />
        <Box flex={1}>
          <Text variant="secondary16-600" numberOfLines={2}>
            {item.name}
          </Text>
          <Text variant="secondary13-400">
            {t(`${CARD}.createdAt`)}{' '}
            <Text variant="secondary13-400">{formatDateUtc(item.createdAt, 'D MMM YYYY')}</Text>
          </Text>
        </Box>
      </Pressable>
      <Pill height={30} text={t(`${CARD}.statuses.${status}`)} backgroundColor={STATUS_COLORS[status]} />
      <ShareStrategy strategyId={item.id} />
    </>
  );
}

function DeleteItemBottomSheet({ item, showOpen }: Required<ManagerItemProps>) {
  const { t } = useTranslation('copyTrading');
  const { goBack } = useNavigation();
  const { manager } = api.user.ct;
  const sheet = useSheet();
  const open = useTermsFirst(manager.getAllUrl, () => sheet.current?.present());
  const archive = useAction({
    name: 'DeleteStrategy',
    key: item.id,
    perform: () => manager.archive(item.id),
    advice: true,
    invalidates: [manager.getAllUrl, api.user.meta.account.getAllUrl],
    onward: () => showOpen || goBack(),
  });

  // Here and not in the card, because the record may end before the response that leads the manager back.
  if (item.deletedAt) return null;
  return (
    <>
      <Button flex={1} variant="greyButton" size="sm" loading={open.isBusy} onPress={open.run}>
        {t('common:delete')}
      </Button>
      <RemovalSheet
        ref={sheet}
        title={t('forMoneyManager.deleteStrategy')}
        question={t('forMoneyManager.deleteStrategySubtitle')}
        confirmText={t('forMoneyManager.deleteStrategy')}
        action={archive}
        termsFrom={manager.getAllUrl}
        isUnderMaintenance={!item.metaServerEnabled || !item.investorMetaServersEnabled}
        maintenanceText="common:maintenanceAlerts.deleteStrategy"
      >
        {/* Deleting the strategy disconnects them, and they may have joined since the manager last saw the card. */}
        {item.numberOfActiveInvestors > 0 ? (
          <Box gap="s8" marginTop="s16">
            <InfoItem name={t(`${CARD}.investors`)} value={String(item.numberOfActiveInvestors)} />
            <InfoItem name={t(`${CARD}.investorsBalance`)} value={formatUsd(item.balanceOfActiveInvestors)} />
          </Box>
        ) : null}
      </RemovalSheet>
    </>
  );
}
