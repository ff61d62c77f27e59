import { useNavigation } from '@react-navigation/native';
import type { Ref } from 'react';
import type { MetaAccount } from '@/api';
import { useDepositWithdrawalHandlers } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { getShouldHideDeleteAccountButton } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { type BottomSheetRef, useSheet } from '@/ui/kit';
import { MenuItemsBottomSheet } from '@/ui/sheets';
import { useTransfer } from '../useTransfer';

interface AccountActionsBottomSheetProps {
  ref?: Ref<BottomSheetRef>;
  account: MetaAccount;
  onOverviewPressed: () => void;
  onDelete: () => void;
}

/** The actions for a trading account other than trading and depositing. */
export function AccountActionsBottomSheet({
  ref,
  account,
  onOverviewPressed,
  onDelete,
}: AccountActionsBottomSheetProps) {
  const { t } = useTranslation('home');
  const { navigate } = useNavigation();
  const sheet = useSheet(ref);
  const dismiss = () => sheet.current?.dismiss();
  const { handleWithdrawalPress } = useDepositWithdrawalHandlers('dashboard', dismiss);
  const handleTransferPress = useTransfer(account, dismiss);

  return (
    <MenuItemsBottomSheet
      ref={sheet}
      header={t('accounts.your_account')}
      items={[
        { label: t('accounts.account_overview'), icon: 'InfoCircle', onPress: onOverviewPressed },
        {
          label: t('accounts.edit'),
          icon: 'PenInSquare',
          onPress: () => {
            navigate(MainStackScreens.EditAccount, { id: account.id });
            dismiss();
          },
        },
        {
          label: t('common:overview.account.withdraw'),
          icon: 'ArrowFromLineBottom',
          onPress: () => handleWithdrawalPress(account),
        },
        { label: t('common:overview.internal_transfer'), icon: 'Transfer', onPress: handleTransferPress },
        {
          label: t('common:overview.account.delete_account'),
          icon: 'Trash',
          destructive: true,
          isVisible: !getShouldHideDeleteAccountButton(account),
          onPress: onDelete,
        },
      ]}
    />
  );
}
