import { memo } from 'react';
import { type FinancialUnit, isAccount, isWallet } from '@/core/utils';
import { OverviewAccountCard } from './OverviewAccountCard';
import { OverviewWalletCard } from './OverviewWalletCard';

interface OverviewCardProps {
  item: FinancialUnit;
  selected: boolean;
}

/** The small card of a wallet or a trading account; no other unit has one. */
export const OverviewCard = memo(function OverviewCard({ item, selected }: OverviewCardProps) {
  if (isWallet(item)) return <OverviewWalletCard wallet={item} selected={selected} />;
  if (isAccount(item)) return <OverviewAccountCard account={item} selected={selected} />;
  return null;
});
