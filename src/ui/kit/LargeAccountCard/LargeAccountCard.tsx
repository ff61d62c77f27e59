import { useWindowDimensions } from 'react-native';
import { formatWithCode } from '@/core/money/formatMoney';
import { getAccountMetaLabel, getWithdrawable } from '@/core/units/accountRules';
import { type FinancialUnit, isAccount } from '@/core/units/units';
import { useTranslation } from '@/i18n';
import { AccountTypeChip } from '../AccountTypeChip';
import { Box } from '../Box';
import { OnLight } from '../OnLight';
import { SelfRebateTooltip } from '../SelfRebateTooltip';
import { Separator } from '../Separator';
import { Text } from '../Text';
import { LargeAccountCardInfo } from './LargeAccountCardInfo';

/** The wide card of a trading account. Renders nothing for other financial units. */
export function LargeAccountCard({ item }: { item: FinancialUnit }) {
  const { t } = useTranslation('funds');
  const { width } = useWindowDimensions();
  if (!isAccount(item)) return null;

  const money = (amount: number) => formatWithCode(amount, item.currency);

  return (
    <Box width={width - 32} backgroundColor="card" padding="s16" borderRadius={12}>
      <OnLight>
        <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="space-between" gap="s10">
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="s10">
            <Text variant="secondary17-600">{item.login}</Text>
            <SelfRebateTooltip item={item} selected={false} />
            <AccountTypeChip accountType={item.type} />
          </Box>
          {item.platform === 'meta5' && (
            <Text variant="secondary16-500" color="metaPlatformText">
              {getAccountMetaLabel(item.platform)}
            </Text>
          )}
        </Box>
        <Separator marginVertical="s16" />
        <Box gap="s12">
          <LargeAccountCardInfo label={t('overview.tradingAccounts.balance')} value={money(item.balance)} />
          <LargeAccountCardInfo
            label={t('overview.tradingAccounts.availableForWithdrawal')}
            value={money(getWithdrawable(item))}
          />
        </Box>
      </OnLight>
    </Box>
  );
}
