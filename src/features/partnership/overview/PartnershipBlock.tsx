import { useNavigation } from '@react-navigation/native';
import Decimal from 'decimal.js';
import { useState } from 'react';
import { api, type PartnerReportSummary } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { formatUsd, formatWithCode } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Icon, LoadingFailed, OutdatedNotice, Pressable, QueryView, Separator, Text } from '@/ui/kit';
import { DateFilter, type PeriodName, SwitchOption, usePeriodDates } from '@/ui/sheets';
import { UNKNOWN } from '../figures';
import { CardIcon, CardTitle, PartnershipCard, RowBlockCell, TextLink } from '../parts';
import { SecuritiesInfo } from './SecuritiesInfo';
import { WithdrawToWallet } from './WithdrawToWallet';

/** The partner's earnings in a period, and the commission that is available for withdrawal. */
export function PartnershipBlock() {
  const { t } = useTranslation('settings');
  const [period, setPeriod] = useState<PeriodName>('today');
  const [showOnlyAssignedAccounts, setOnlyAssigned] = useState(false);
  const filter = { showOnlyAssignedAccounts, ...usePeriodDates(period) };
  const summary = api.user.partner.report.summary.useGetSummaryQuery(filter, {
    query: { queryKey: [filter], staleTime: 0 },
  });
  const wallet = api.user.wallet.useQuerySingleQuery(
    { type: 'commission' },
    { query: { queryKey: ['commission'], staleTime: 0 } },
  );
  // The backend returns `null` for a partner who has no commission wallet because they have never earned a
  // commission.
  const balance = wallet.data === null ? 0 : wallet.data?.balanceInUsd;

  return (
    <PartnershipCard>
      <Box flexDirection="row" alignItems="center" gap="s12">
        <CardIcon name="Chart" />
        <CardTitle>{t('partnershipSection.partnershipOverview')}</CardTitle>
      </Box>
      <DateFilter
        value={period}
        CustomFilterButton={FilterButton}
        onChange={(chosen) => {
          setPeriod(chosen);
          wallet.refetch();
        }}
      />
      {summary.isError && !summary.data ? (
        <LoadingFailed error={summary.error} onRetry={() => summary.refetch()} />
      ) : (
        <Results summary={summary.data} />
      )}
      <SwitchOption
        label={t('partnershipSection.onlyAssignedAccounts')}
        textProps={{ variant: 'secondary15-400' }}
        value={showOnlyAssignedAccounts}
        onChangeValue={(isOn) => {
          setOnlyAssigned(isOn);
          wallet.refetch();
        }}
      />
      <Separator />
      <OutdatedNotice paths={[api.user.wallet.querySingleUrl]} />
      <QueryView query={wallet} waiting={<AvailableForWithdrawal />}>
        {() => <AvailableForWithdrawal walletBalance={balance} />}
      </QueryView>
      <WithdrawToWallet availableToWithdraw={balance} />
    </PartnershipCard>
  );
}

const FilterButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    justifyContent="center"
    paddingVertical="s10"
    paddingHorizontal="s36"
    borderWidth={1}
    borderRadius={10}
    borderColor="partnershipCardBorder"
    onPress={onPress}
  >
    <Text variant="secondary15-500" textAlign="center" numberOfLines={1}>
      {label}
    </Text>
    <Box position="absolute" end={12}>
      <Icon name="ChevronDownSmall" width={16} />
    </Box>
  </Pressable>
);

/** The captions are shown even while the figures load, so that the card keeps its height. */
function Results({ summary }: { summary?: PartnerReportSummary }) {
  const { t } = useTranslation('settings');
  const securities = summary?.securities ?? [];
  const total = (figure: 'commissionEarned' | 'totalVolumeInLotsUsd') =>
    Decimal.sum(0, ...securities.map((security) => security[figure] ?? 0)).toNumber();
  const help = t('partnershipSection.commissionedEarnedTooltip');

  return (
    <>
      <Box flexDirection="row" gap="s12">
        <RowBlockCell
          value={summary ? formatUsd(total('commissionEarned')) : UNKNOWN}
          description={t('partnershipSection.commissionedEarned')}
          help={help}
        />
        <RowBlockCell
          value={summary ? String(summary.numberClientOfReferrals ?? 0) : UNKNOWN}
          description={t('partnershipSection.referredClients')}
        />
      </Box>
      <Box flexDirection="row" gap="s12">
        <RowBlockCell
          value={summary ? String(summary.numberAccountOfReferrals ?? 0) : UNKNOWN}
          description={t('partnershipSection.referredAccount')}
        />
        <RowBlockCell
          value={
            <SecuritiesInfo tradedVolume={summary && total('totalVolumeInLotsUsd')} securities={securities} />
          }
          description={t('partnershipSection.tradedVolume')}
          help={help}
        />
      </Box>
    </>
  );
}

function AvailableForWithdrawal({ walletBalance }: { walletBalance?: number }) {
  const { t } = useTranslation('settings');
  const { navigate } = useNavigation();
  return (
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="s8">
      <Text variant="secondary15-400" color="partnershipSecondColor">
        {t('partnershipSection.availableForWithdrawal')}
      </Text>
      <TextLink variant="secondary16-600" onPress={() => navigate(MainStackScreens.WalletHistory)}>
        {formatWithCode(walletBalance, 'USD')}
      </TextLink>
    </Box>
  );
}
