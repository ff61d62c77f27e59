import { useNavigation } from '@react-navigation/native';
import { memo, useRef, useState } from 'react';
import type { MetaAccount } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { copiesOnMt4, formatMoney, getAccountMetaLabel, isInvestorAccount } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  AccountTypeChip,
  type BottomSheetRef,
  Box,
  CollapsibleContent,
  InfoItem,
  MaintenanceAlert,
  Pressable,
  SelfRebateTooltip,
  Separator,
  ShowMoreAndLessButton,
  Text,
} from '@/ui/kit';
import { DeleteAccountBottomSheet } from '@/ui/sheets';
import { ContestTradeDisabledCard } from '../components/ContestTradeDisabledCard';
import { useWaitsForContest } from '../components/useWaitsForContest';
import { AccountActionsBottomSheet } from './AccountActionsBottomSheet';
import { AccountCardButtons } from './AccountCardButtons';

export const AccountCard = memo(function AccountCard({ account }: { account: MetaAccount }) {
  const { t } = useTranslation('common');
  const { navigate } = useNavigation();
  const [expanded, setExpanded] = useState(false);
  const menu = useRef<BottomSheetRef>(null);
  const deletion = useRef<BottomSheetRef>(null);
  const { balance, currency, contest, metaServerEnabled } = account;
  const waitsForContest = useWaitsForContest(account);

  const toggle = () => setExpanded(!expanded);
  const handleOverviewPress = () => {
    menu.current?.dismiss();
    navigate(MainStackScreens.AccountOverview, { unit: account });
  };

  return (
    <Box borderRadius={16} borderWidth={1} borderColor="gray200" backgroundColor="mainBackground">
      <AccountCardHeading account={account} onPress={handleOverviewPress} />
      <Separator marginHorizontal="s16" />
      <Box padding="s16" gap="s16">
        <Box>
          <Pressable
            flexDirection="row"
            flexWrap="wrap"
            alignItems="center"
            justifyContent="space-between"
            columnGap="s10"
            paddingBottom="s16"
            hitSlop={10}
            aria-expanded={expanded}
            onPress={toggle}
          >
            <Text variant="secondary15-400" color="grayTitles">
              {`${t('overview.balance')}:`}
            </Text>
            <Text variant="secondary17-600" flexShrink={1} textAlign="right">
              {formatMoney(balance, { currency })}
            </Text>
          </Pressable>
          <AccountCardCollapsedContent account={account} expanded={expanded} />
          <ShowMoreAndLessButton expanded={expanded} onPress={toggle} />
        </Box>
        {contest && waitsForContest && (
          <ContestTradeDisabledCard contestId={contest.id} contestName={contest.contestName} />
        )}
        {metaServerEnabled ? (
          <AccountCardButtons
            account={account}
            canTrade={!waitsForContest}
            onMenuPress={() => menu.current?.present()}
          />
        ) : (
          <MaintenanceAlert translationKey="common:maintenanceAlerts.account" marginTop="0" />
        )}
      </Box>
      <AccountActionsBottomSheet
        ref={menu}
        account={account}
        onOverviewPressed={handleOverviewPress}
        onDelete={() => {
          menu.current?.dismiss();
          deletion.current?.present();
        }}
      />
      <DeleteAccountBottomSheet ref={deletion} account={account} />
    </Box>
  );
});

interface AccountCardHeadingProps {
  account: MetaAccount;
  onPress: () => void;
}

function AccountCardHeading({ account, onPress }: AccountCardHeadingProps) {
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

interface AccountCardCollapsedContentProps {
  account: MetaAccount;
  expanded: boolean;
}

function AccountCardCollapsedContent({ account, expanded }: AccountCardCollapsedContentProps) {
  const { t } = useTranslation('common');
  const { currency, leverage, credit, equity, platform } = account;
  return (
    <CollapsibleContent expanded={expanded} duration={100} gap="s12" paddingBottom="s16">
      <InfoItem name={t('overview.leverage')} value={`1:${leverage}`} />
      <InfoItem name={t('overview.credit')} value={formatMoney(credit, { currency })} />
      <InfoItem name={t('overview.equity')} value={formatMoney(equity, { currency })} />
      {!isInvestorAccount(account) && (
        <InfoItem name={t('overview.platform')} value={getAccountMetaLabel(platform)} />
      )}
    </CollapsibleContent>
  );
}
