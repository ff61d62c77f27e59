import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator } from 'react-native';
import { api, type CtInvestor } from '@/api';
import { useAction } from '@/core/hooks';
import { queryClient } from '@/core/http/queryClient';
import { MainStackScreens } from '@/core/navigation/routes';
import { formatDateUtc, formatUsd } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { CT_COEFFICIENTS } from '@/ui/constants';
import { Box, Button, Disc, Pill, Pressable, Text, triggerHapticFeedback, useSheet } from '@/ui/kit';
import { type ColorToken, RV } from '@/ui/theme';
import { FiguresCard } from '../components/FiguresCard';
import { RemovalSheet } from '../components/RemovalSheet';
import { ShareStrategy } from '../components/ShareStrategy';
import { StrategyImage } from '../components/StrategyImage';
import { feeFigures, withdrawalPolicyText } from '../terms';

interface ActiveStrategyCardProps {
  item: CtInvestor;
  /** `false` on the connection's own screen, which closes after the user has disconnected. */
  showOpen?: boolean;
}

/** The card of a current connection: which strategy an account follows, at what risk, and with what result. */
export function ActiveStrategyCard({ item, showOpen = true }: ActiveStrategyCardProps) {
  const { t } = useTranslation('copyTrading');
  const { navigate } = useNavigation();
  const { investor } = api.user.ct;

  const open = useAction({
    name: 'OpenInvestment',
    key: item.id,
    perform: () => investor.getSingle(item.id),
    onward: (strategy) => navigate(MainStackScreens.ActiveStrategyDetails, { strategy }),
  });
  const refresh = useAction({
    name: 'RefreshInvestment',
    key: item.id,
    perform: () => investor.update(item.id),
    invalidates: [investor.getAllUrl, investor.getSingleUrl],
  });

  return (
    <FiguresCard
      head={
        <>
          <ActiveStrategyCardHeader
            item={item}
            isOpening={open.isBusy}
            onPress={showOpen ? () => open.run() : undefined}
          />
          {showOpen ? <ShareStrategy strategyId={item.managerId} /> : null}
        </>
      }
      figures={[
        {
          title: t('strategyDetails.profit'),
          value: formatUsd(item.profitWithoutCommissionInUsd),
          valueTextColor: 'green',
        },
        { title: t('investmentResults.netDeposit'), value: formatUsd(item.netDepositInUsd) },
        {
          title: t('investmentResults.equity'),
          value: formatUsd(item.equityInUsd),
          isUpdating: refresh.isBusy,
          onUpdate: () => {
            triggerHapticFeedback('impactMedium');
            refresh.run();
          },
        },
        { title: t('investmentResults.balance'), value: formatUsd(item.balanceInUsd) },
      ]}
      moreFigures={[
        { title: t('strategyDetails.minInvestment'), value: formatUsd(item.calc.minInvestment) },
        { title: t('investmentResults.paidPerfFee'), value: formatUsd(item.paidFeeInUsd) },
        { title: t('strategyDetails.widthdrawalPolicy'), value: withdrawalPolicyText(item.withdrawalPolicy) },
        ...feeFigures(item.calc),
      ]}
    >
      <Box flexDirection="row" gap="s12">
        <DisconnectBottomSheet item={item} showOpen={showOpen} />
        {showOpen ? (
          <Button flex={1} variant="primary" size="sm" loading={open.isBusy} onPress={() => open.run()}>
            {t('investmentResults.open')}
          </Button>
        ) : null}
      </Box>
    </FiguresCard>
  );
}

function DisconnectBottomSheet({ item, showOpen }: Required<ActiveStrategyCardProps>) {
  const { t } = useTranslation('copyTrading');
  const { goBack } = useNavigation();
  const { investor } = api.user.ct;
  const sheet = useSheet();
  const disconnect = useAction({
    name: 'DisconnectFromStrategy',
    key: item.id,
    perform: () => investor.detach(item.id),
    advice: t('common:commonToastsErrors.checkInvestments'),
    invalidates: [investor.getAllUrl, investor.getSingleUrl, api.user.meta.account.getAllUrl],
    onward: () => showOpen || goBack(),
  });

  const open = () => {
    sheet.current?.present();
    // The maintenance may have ended. Nothing waits for the response, so that the user can leave without it.
    const path = showOpen ? investor.getAllUrl : investor.getSingleUrl;
    queryClient.refetchQueries({ queryKey: [path], type: 'active' });
  };

  // Here and not in the card, because the record may end before the response that leads the user back.
  if (item.detachedAt) return null;
  return (
    <>
      <Button flex={1} variant="greyButton" size={showOpen ? 'sm' : 'md'} onPress={open}>
        {t('investmentResults.disconnect')}
      </Button>
      <RemovalSheet
        ref={sheet}
        title={t('investmentResults.disconnectTitle')}
        question={t('investmentResults.disconnectDescription')}
        confirmText={t('investmentResults.disconnect')}
        action={disconnect}
        isUnderMaintenance={!item.metaServerEnabled}
        maintenanceText="common:maintenanceAlerts.disconnectFromStrategy"
      />
    </>
  );
}

function riskColor(coefficient: number): ColorToken {
  if (coefficient === 1) return 'greenTag';
  return coefficient < 1 ? 'lightOrange' : 'red02';
}

interface ActiveStrategyCardHeaderProps {
  item: CtInvestor;
  isOpening: boolean;
  onPress?: () => void;
}

function ActiveStrategyCardHeader({ item, isOpening, onPress }: ActiveStrategyCardHeaderProps) {
  const { t } = useTranslation('copyTrading');
  const { coefficient } = item.params;
  const badge = t(CT_COEFFICIENTS[coefficient]?.badge ?? 'investmentResults.normalRisk');

  return (
    <Pressable
      flex={1}
      flexDirection="row"
      alignItems="center"
      gap="s10"
      disabled={!onPress}
      onPress={onPress}
    >
      {isOpening ? (
        <Disc size={RV(38)}>
          <ActivityIndicator />
        </Disc>
      ) : (
        <StrategyImage strategyId={item.managerId} size={RV(38)} />
      )}
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap="s8">
          <Text variant="secondary14-600" numberOfLines={2} flex={1}>
            {item.manager}
          </Text>
          <Pill
            height={30}
            text={item.pending ? 'Pending' : badge}
            backgroundColor={riskColor(coefficient)}
          />
        </Box>
        <Text variant="secondary14-400">{t('investmentResults.connectedAccount')}</Text>
        <Text variant="secondary14-400" color="mainForeground">
          {item.login} <Text variant="secondary14-400">on</Text>{' '}
          {formatDateUtc(item.attachedAt, 'D MMM YYYY')}
        </Text>
      </Box>
    </Pressable>
  );
}
