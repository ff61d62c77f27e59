import type { Ref } from 'react';
import type { MetaAccount } from '@/api';
import { copiesOnMt4, getShouldHideDeleteAccountButton, isInvestorAccount } from '@/core/utils';
import { useTranslation } from '@/i18n';
import type { BottomSheetRef } from '@/ui/kit';
import { MenuItemsBottomSheet } from '@/ui/sheets';
import type { UnitActions } from './useUnitActions';

interface ShowMoreItemsBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  account: MetaAccount;
  actions: UnitActions;
}

/** The actions for a trading account other than moving money. */
export function ShowMoreItemsBottomSheet({ ref, account, actions }: ShowMoreItemsBottomSheetProps) {
  const { t } = useTranslation('home');
  return (
    <MenuItemsBottomSheet
      ref={ref}
      header={t('accounts.your_account')}
      items={[
        actions.edit,
        actions.paymentHistory,
        actions.tradesHistory,
        {
          ...actions.openTrades,
          isVisible: isInvestorAccount(account) && account.investor?.showOpenTrades === true,
        },
        { ...actions.changePassword, isVisible: !copiesOnMt4(account) },
        {
          ...actions.delete,
          destructive: true,
          isVisible: !getShouldHideDeleteAccountButton(account),
        },
      ]}
    />
  );
}
