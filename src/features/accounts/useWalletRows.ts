/*
 * Gathers the wallet balances and the user's role into rows that are ready to draw. A row is shown
 * or hidden by its own rule, and the flag is removed from what is returned.
 */
import { useTotalBalance } from '@/core/hooks';
import { useUserInfo } from '@/core/stores/userInfo';
import { formatUsd } from '@/core/utils';

/** Returns the balances of the user's wallets in US dollars. Wallets that the user does not have are left out. */
export function useWalletRows() {
  const { walletBalance, localDepositorBalance, internalWalletBalance } = useTotalBalance();
  const isLocalDepositor = useUserInfo((state) => state.user?.isLd === true);

  // The local depositor row depends on the user's role, so it appears even with a balance of 0.
  // The internal wallet row depends on its balance: 0 or undefined hides it.
  const rows = [
    { name: 'wallet', iconName: 'Wallet', iconColor: 'green', balance: walletBalance, isShown: true },
    {
      name: 'localDepositor',
      iconName: 'Bank',
      iconColor: 'grayTitles',
      balance: localDepositorBalance,
      isShown: isLocalDepositor,
    },
    {
      name: 'internalWallet',
      iconName: 'Wallet',
      iconColor: 'grayTitles',
      balance: internalWalletBalance,
      isShown: Boolean(internalWalletBalance),
    },
  ] as const;
  return rows
    .filter(({ isShown }) => isShown)
    .map(({ name, iconName, iconColor, balance }) => ({
      name,
      look: { iconName, iconColor, balanceText: formatUsd(balance) },
    }));
}
