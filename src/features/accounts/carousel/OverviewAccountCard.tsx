import type { MetaAccount } from '@/api';
import { getAccountMetaLabel } from '@/core/utils';
import { AccountTypeChip, Box, Icon, SelfRebateTooltip, Text } from '@/ui/kit';
import { RV, useTheme } from '@/ui/theme';
import { copiesOnMt4 } from '../copiesOnMt4';
import { OverviewCardFrame } from './OverviewCardFrame';

interface OverviewAccountCardProps {
  account: MetaAccount;
  selected: boolean;
}

export function OverviewAccountCard({ account, selected }: OverviewAccountCardProps) {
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
            <Box
              paddingHorizontal="s10"
              paddingVertical="s3"
              borderRadius={RV(40)}
              backgroundColor="mainBackground"
            >
              <Text variant="secondary15-500" color="overviewCardText">
                {getAccountMetaLabel(account.platform)}
              </Text>
            </Box>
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
