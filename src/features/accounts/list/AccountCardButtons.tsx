import { useWindowDimensions } from 'react-native';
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

/** The buttons have equal widths. With large fonts each button is as wide as its label needs instead. */
const useWidth = () => (useWindowDimensions().fontScale > 1 ? { flexGrow: 1 } : { flex: 1 });

export function AccountCardButtons({ account, canTrade, onMenuPress }: AccountCardButtonsProps) {
  const { t } = useTranslation('home');
  const { handleDepositPress } = useDepositWithdrawalHandlers('dashboard');
  const width = useWidth();
  return (
    <Box flexDirection="row" flexWrap="wrap" gap="s10">
      {!account.isDemo && (
        <ButtonIcon
          iconName="DepositSmall"
          variant="accountButton"
          size="md"
          {...width}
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
        paddingHorizontal="sz10"
        accessibilityLabel={t('accounts.your_account')}
        onPress={onMenuPress}
      />
    </Box>
  );
}

function TradeTrigger({ onPress, disabled }: TradeTriggerProps) {
  const { t } = useTranslation('home');
  const width = useWidth();
  return (
    <ButtonIcon
      iconName="TrendingUp"
      variant="accountButton"
      size="md"
      {...width}
      disabled={disabled}
      onPress={onPress}
    >
      {t('tradeButtonText')}
    </ButtonIcon>
  );
}
