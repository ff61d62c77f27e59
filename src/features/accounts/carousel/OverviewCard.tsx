import { memo } from 'react';
import type { MetaAccount, Wallet } from '@/api';
import {
  copiesOnMt4,
  type FinancialUnit,
  getAccountMetaLabel,
  getUnitName,
  isAccount,
  isLocalDepositor,
  isWallet,
} from '@/core/utils';
import { AccountTypeChip, Icon, Pill, SelfRebateTooltip } from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import { inkOf, OverviewCardFrame } from './OverviewCardFrame';

interface OverviewCardProps {
  item: FinancialUnit;
  selected: boolean;
}

/** The small card of a wallet or a trading account. Renders nothing for other units. */
export const OverviewCard = memo(function OverviewCard({ item, selected }: OverviewCardProps) {
  if (isWallet(item)) return <OverviewWalletCard wallet={item} selected={selected} />;
  if (isAccount(item)) return <OverviewAccountCard account={item} selected={selected} />;
  return null;
});

interface OverviewAccountCardProps {
  account: MetaAccount;
  selected: boolean;
}

function OverviewAccountCard({ account, selected }: OverviewAccountCardProps) {
  const { colors } = useTheme();
  return (
    <OverviewCardFrame
      selected={selected}
      mark={
        <>
          {copiesOnMt4(account) ? (
            <Icon
              name="Money"
              width={RV(24)}
              height={RV(24)}
              color={colors[selected ? 'mainBackground' : 'grayTitles']}
            />
          ) : (
            <Pill
              flexShrink={0}
              paddingHorizontal="s10"
              paddingVertical="s3"
              text={getAccountMetaLabel(account.platform)}
              textVariant="secondary15-500"
              color="overviewCardText"
              backgroundColor="mainBackground"
            />
          )}
          <AccountTypeChip accountType={account.type} />
        </>
      }
      title={account.login}
      note={<SelfRebateTooltip item={account} selected={selected} />}
      amount={account.balance}
      currency={account.currency}
    />
  );
}

interface OverviewWalletCardProps {
  wallet: Wallet;
  selected: boolean;
}

function OverviewWalletCard({ wallet, selected }: OverviewWalletCardProps) {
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
