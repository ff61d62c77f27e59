import { getAccountMetaLabel, isInvestorAccount } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Box, Icon, Text } from '@/ui/kit';
import { useTheme } from '@/ui/theme';
import type { OverviewCardProps } from './OverviewInfoCardItem';
import { type InfoRow, OverviewInfoCardItem } from './OverviewInfoCardItem';

export function PlatformInfoCard({ account, accountType }: OverviewCardProps) {
  const { t } = useTranslation('funds');
  const platform = getAccountMetaLabel(account.platform);
  const isRemoved = accountType?.accounts?.some(({ id, isRemoved }) => id === account.id && isRemoved);

  const rows: InfoRow[] = [{ label: 'Server name', value: account.server }];
  if (isInvestorAccount(account)) rows.push({ label: 'USF current rate', value: '1 USD = 10,000USF' });
  if (isRemoved) {
    rows.push({
      label: t('overview.accountStatus'),
      value: <RemovedNote>{t('overview.deletedFromPlatform', { platform })}</RemovedNote>,
    });
  }

  return (
    <OverviewInfoCardItem
      iconName="PlatformCircle"
      value={platform}
      label={t('overview.tradingPlatform')}
      additionalInfo={rows}
    />
  );
}

function RemovedNote({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" gap="s6" flexShrink={1}>
      <Icon name="ExclamationCircle" width={18} height={18} color={colors.warning} />
      <Text variant="secondary15-400" color="warning" flexShrink={1}>
        {children}
      </Text>
    </Box>
  );
}
