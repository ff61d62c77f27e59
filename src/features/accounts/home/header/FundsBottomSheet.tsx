import { BottomSheetView } from '@gorhom/bottom-sheet';
import type { Ref } from 'react';
import { useTotalBalance } from '@/core/hooks';
import { formatMoney } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { BottomSheetCustom, type BottomSheetRef, Box, FundsButton } from '@/ui/kit';
import { useWalletRows } from '../../useWalletRows';

const WALLETS = {
  wallet: 'safe_wallet',
  localDepositor: 'local_depositor',
  internalWallet: 'common:units.internal_wallet',
} as const;

/** The parts that the total is made of. */
export function FundsBottomSheet({ ref }: { ref?: Ref<BottomSheetRef> }) {
  const { t } = useTranslation('funds');
  const { accountsBalance } = useTotalBalance();
  const wallets = useWalletRows();

  return (
    <BottomSheetCustom ref={ref} header="Funds">
      <BottomSheetView>
        <Box gap="s12" paddingHorizontal="s16" paddingBottom="s48">
          <FundsButton
            iconName="TrendingUp"
            iconColor="blue"
            balanceText={formatMoney(accountsBalance, { currency: 'USD' })}
            subtitle={t('trading_accounts')}
          />
          {wallets.map(({ name, look }) => (
            <FundsButton key={name} {...look} subtitle={t(WALLETS[name])} />
          ))}
        </Box>
      </BottomSheetView>
    </BottomSheetCustom>
  );
}
