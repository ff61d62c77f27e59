import type { MetaAccount } from '@/api';
import { useDepositWithdrawalHandlers } from '@/core/hooks';
import { useTranslation } from '@/i18n';
import { Box, ButtonIcon } from '@/ui/kit';
import { TradeButton, type TradeTriggerProps } from '@/ui/sheets';

interface AccountCardButtonsProps {
  account: MetaAccount;
  canTrade: boolean;
  onMenuPress: () => void;
}

/** Equally wide, and in a row of its own when its word is longer than that. */
const WIDE = { flexGrow: 1, minWidth: '37%' } as const;

export function AccountCardButtons({ account, canTrade, onMenuPress }: AccountCardButtonsProps) {
  const { t } = useTranslation('home');
  const { handleDepositPress } = useDepositWithdrawalHandlers('dashboard');
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s10">
      {!account.isDemo && (
        <ButtonIcon
          iconName="DepositSmall"
          variant="accountButton"
          size="md"
          {...WIDE}
          onPress={() => handleDepositPress(account)}
        >
          {t('deposit')}
        </ButtonIcon>
      )}
      <TradeButton account={account} CustomTrigger={TradeTrigger} disabled={!canTrade} />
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
      {...WIDE}
      disabled={disabled}
      onPress={onPress}
    >
      {t('tradeButtonText')}
    </ButtonIcon>
  );
}
