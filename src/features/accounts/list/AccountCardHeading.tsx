import type { MetaAccount } from '@/api';
import { getAccountMetaLabel } from '@/core/utils';
import { AccountTypeChip, Box, Pressable, SelfRebateTooltip, Text } from '@/ui/kit';
import { copiesOnMt4 } from '../copiesOnMt4';

interface AccountCardHeadingProps {
  account: MetaAccount;
  onPress: () => void;
}

export function AccountCardHeading({ account, onPress }: AccountCardHeadingProps) {
  const { type, platform, login, name } = account;
  return (
    <Pressable accessibilityRole="link" padding="s16" gap="s12" onPress={onPress}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Box flexDirection="row" alignItems="center" gap="s8">
          <AccountTypeChip accountType={type} />
          <SelfRebateTooltip item={account} selected={false} />
        </Box>
        {!copiesOnMt4(account) && (
          <Text variant="secondary16-500" color="metaPlatformText">
            {getAccountMetaLabel(platform)}
          </Text>
        )}
      </Box>
      <Box flexDirection="row" alignItems="baseline" gap="s10">
        <Text variant="primary24-600">{login}</Text>
        <Text variant="secondary16-400" color="grayTitles" numberOfLines={1} flexShrink={1}>
          {name}
        </Text>
      </Box>
    </Pressable>
  );
}
