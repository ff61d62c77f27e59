import { useNavigation } from '@react-navigation/native';
import { memo, useRef, useState } from 'react';
import type { MetaAccount } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import { formatMoney, isDemoAccountDisabledBeforeContest } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  type BottomSheetRef,
  Box,
  MaintenanceAlert,
  Pressable,
  Separator,
  ShowMoreAndLessButton,
  Text,
} from '@/ui/kit';
import { AccountActionsBottomSheet, DeleteAccountBottomSheet } from '../account-actions';
import { ContestTradeDisabledCard } from '../components/ContestTradeDisabledCard';
import { AccountCardButtons } from './AccountCardButtons';
import { AccountCardCollapsedContent } from './AccountCardCollapsedContent';
import { AccountCardHeading } from './AccountCardHeading';

/** One trading account with all that can be done with it. */
export const AccountCard = memo(function AccountCard({ account }: { account: MetaAccount }) {
  const { t } = useTranslation('common');
  const { navigate } = useNavigation();
  const [expanded, setExpanded] = useState(false);
  const menu = useRef<BottomSheetRef>(null);
  const deletion = useRef<BottomSheetRef>(null);
  const { balance, currency, contest, metaServerEnabled } = account;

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
            alignItems="center"
            justifyContent="space-between"
            gap="s10"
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
        {contest && isDemoAccountDisabledBeforeContest(contest) && (
          <ContestTradeDisabledCard contestId={contest.id} contestName={contest.contestName} />
        )}
        {metaServerEnabled ? (
          <AccountCardButtons account={account} onMenuPress={() => menu.current?.present()} />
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
