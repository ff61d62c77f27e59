import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTotalBalance } from '@/core/hooks';
import { useUserInfo } from '@/core/stores/userInfo';
import { formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, Box, FundsButton } from '@/ui/kit';

/** The parts that the total is made of. */
export function FundsBottomSheet({ ref }: { ref?: Ref<BottomSheetRef> }) {
  const { t } = useTranslation('funds');
  const { accountsBalance, walletBalance, localDepositorBalance, internalWalletBalance } = useTotalBalance();
  const isLd = useUserInfo((state) => state.user?.isLd);
  const money = (amount: number) => formatMoney(amount, { currency: 'USD' });

  return (
    <BottomSheetCustom ref={ref} header="Funds">
      <BottomSheetView>
        <Box gap="s12" paddingHorizontal="s16" paddingBottom="s48">
          <FundsButton
            iconName="TrendingUp"
            iconColor="blue"
            balanceText={money(accountsBalance)}
            subtitle={t('trading_accounts')}
          />
          <FundsButton
            iconName="Wallet"
            iconColor="green"
            balanceText={money(walletBalance)}
            subtitle={t('safe_wallet')}
          />
          {isLd && (
            <FundsButton
              iconName="Bank"
              iconColor="grayTitles"
              balanceText={money(localDepositorBalance)}
              subtitle={t('local_depositor')}
            />
          )}
          {internalWalletBalance !== 0 && (
            <FundsButton
              iconName="Wallet"
              iconColor="grayTitles"
              balanceText={money(internalWalletBalance)}
              subtitle={t('common:units.internal_wallet')}
            />
          )}
        </Box>
      </BottomSheetView>
    </BottomSheetCustom>
  );
}
