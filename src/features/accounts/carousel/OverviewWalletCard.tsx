import type { Wallet } from '@/api';
import { getUnitName, isLocalDepositor } from '@/core/utils';
import { Icon } from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import { inkOf, OverviewCardFrame } from './OverviewCardFrame';

interface OverviewWalletCardProps {
  wallet: Wallet;
  selected: boolean;
}

export function OverviewWalletCard({ wallet, selected }: OverviewWalletCardProps) {
  const { colors } = useTheme();
  return (
    <OverviewCardFrame
      selected={selected}
      mark={
        <Icon
          name={isLocalDepositor(wallet) ? 'Bank' : 'Wallet'}
          width={RV(24)}
          height={RV(24)}
          color={colors[inkOf(selected)]}
        />
      }
      title={getUnitName(wallet)}
      amount={wallet.balanceInUsd}
      currency="USD"
    />
  );
}
