import type { MetaAccount } from '@/api';
import { useDepositWithdrawalHandlers } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, ButtonIcon } from '@/ui/kit';
import { TradeButton, type TradeTriggerProps } from '@/ui/sheets';

interface AccountCardButtonsProps {
  account: MetaAccount;
  onMenuPress: () => void;
}

export function AccountCardButtons({ account, onMenuPress }: AccountCardButtonsProps) {
  const { t } = useTranslation('home');
  const { handleDepositPress } = useDepositWithdrawalHandlers('dashboard');
  return (
    <Box flexDirection="row" gap="s10">
      {!account.isDemo && (
        <ButtonIcon
          iconName="DepositSmall"
          variant="accountButton"
          size="md"
          flex={1}
          onPress={() => handleDepositPress(account)}
        >
          {t('deposit')}
        </ButtonIcon>
      )}
      <TradeButton
        account={account}
        CustomTrigger={TradeTrigger}
        disabled={account.contest?.disabledBeforeRunningContest}
      />
      <ButtonIcon
        iconName="VerticalDots"
        variant="accountButton"
        size="md"
        paddingHorizontal="sz12"
        accessibilityLabel={t('accounts.your_account')}
        onPress={onMenuPress}
      />
    </Box>
  );
}

function TradeTrigger({ onPress, disabled }: TradeTriggerProps) {
  const { t } = useTranslation('home');
  return (
    <ButtonIcon
      iconName="TrendingUp"
      variant="accountButton"
      size="md"
      flex={1}
      disabled={disabled}
      onPress={onPress}
    >
      {t('tradeButtonText')}
    </ButtonIcon>
  );
}
