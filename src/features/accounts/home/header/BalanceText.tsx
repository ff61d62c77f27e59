import { type Ref, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { useTotalBalance } from '@/core/hooks';
import { formatMoney, formatUsd, getCurrencySign } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  type BottomSheetRef,
  Box,
  FundsButton,
  Icon,
  Pressable,
  SheetContent,
  Text,
} from '@/ui/kit';
import { COLORS } from '@/ui/theme';
import { useWalletRows } from '../../useWalletRows';

const FONT_SIZE = 30;
/** The width of the avatar, the bell and the currency sign, which stand beside the amount. */
const NEIGHBOURS = 188;
/** The width of a digit in relation to the font size. */
const DIGIT_WIDTH = 0.56;

/** The user's total balance. A press opens a sheet with the balances that it consists of. */
export function BalanceText() {
  const { t } = useTranslation('home');
  const sheet = useRef<BottomSheetRef>(null);
  const { totalBalance } = useTotalBalance();
  const amount = formatMoney(totalBalance);
  const room = useWindowDimensions().width - NEIGHBOURS;
  const fontSize = Math.min(FONT_SIZE, room / (amount.length * DIGIT_WIDTH));

  return (
    <>
      <Pressable alignItems="center" onPress={() => sheet.current?.present()}>
        <Box flexDirection="row" alignItems="center" gap="s4">
          <Text
            variant="primary30-400"
            color="mainBackground"
            numberOfLines={1}
            // The computed font size already uses the whole available width.
            allowFontScaling={false}
            style={{ fontSize, lineHeight: 1.23 * fontSize }}
          >
            <Text variant="primary20-400" color="mainBackground" allowFontScaling={false}>
              {`${getCurrencySign('USD')} `}
            </Text>
            {amount}
          </Text>
          <Icon name="ChevronDownSmall" color={COLORS.white} />
        </Box>
        <Text variant="secondary14-400" color="totalFundsText">
          {t('totalFunds')}
        </Text>
      </Pressable>
      <FundsBottomSheet ref={sheet} />
    </>
  );
}

const WALLETS = {
  wallet: 'safe_wallet',
  localDepositor: 'local_depositor',
  internalWallet: 'common:units.internal_wallet',
} as const;

function FundsBottomSheet({ ref }: { ref?: Ref<BottomSheetRef> }) {
  const { t } = useTranslation('funds');
  const { accountsBalance } = useTotalBalance();
  const wallets = useWalletRows();

  return (
    <BottomSheetCustom ref={ref} header="Funds">
      <SheetContent gap="s12" paddingBottom="s48">
        <FundsButton
          iconName="TrendingUp"
          iconColor="blue"
          balanceText={formatUsd(accountsBalance)}
          subtitle={t('trading_accounts')}
        />
        {wallets.map(({ name, look }) => (
          <FundsButton key={name} {...look} subtitle={t(WALLETS[name])} />
        ))}
      </SheetContent>
    </BottomSheetCustom>
  );
}
