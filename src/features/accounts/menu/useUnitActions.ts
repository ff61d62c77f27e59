import { useNavigation } from '@react-navigation/native';
import type { MetaAccount } from '@/api';
import { useDepositWithdrawalHandlers } from '@/core/hooks';
import { MainStackScreens } from '@/core/navigation/routes';
import { type FinancialUnit, isAccount } from '@/core/utils';
import { useTranslation } from '@/i18n';
import type { MenuItem } from '@/ui/sheets';
import { useTransfer } from '../useTransfer';

interface Sheets {
  /** The sheet with the further actions of an account. */
  more: { present(): void; dismiss(): void };
  deletion: { present(): void };
}

/**
 * Returns all actions that the overview offers for a unit. Every action that leads elsewhere also closes the `more`
 * sheet.
 */
export function useUnitActions(unit: FinancialUnit, { more, deletion }: Sheets) {
  const { t } = useTranslation('funds');
  const { navigate } = useNavigation();
  const { handleDepositPress, handleWithdrawalPress } = useDepositWithdrawalHandlers('account', more.dismiss);
  const handleTransferPress = useTransfer(unit, more.dismiss);

  const forAccount = (open: (account: MetaAccount) => void) => () => {
    if (isAccount(unit)) open(unit);
    more.dismiss();
  };

  return {
    deposit: {
      icon: 'ArrowToLineBottom',
      label: t('transaction.types.deposit'),
      onPress: () => handleDepositPress(unit),
    },
    withdrawal: {
      icon: 'ArrowFromLineBottom',
      label: t('transaction.types.withdrawal'),
      onPress: () => handleWithdrawalPress(unit),
    },
    transfer: { icon: 'Transfer', label: t('transaction.types.transfer'), onPress: handleTransferPress },
    more: { icon: 'VerticalDots', label: t('common:more'), onPress: more.present },
    edit: {
      icon: 'PenInSquare',
      label: t('home:accounts.edit'),
      onPress: forAccount(({ id }) => navigate(MainStackScreens.EditAccount, { id, type: 'name' })),
    },
    paymentHistory: {
      icon: 'ClockBackward',
      label: t('payment_history'),
      onPress: forAccount((account) => navigate(MainStackScreens.PaymentHistory, { unit: account })),
    },
    tradesHistory: {
      icon: 'TrendingBackward',
      label: t('trades_history'),
      onPress: forAccount((account) => navigate(MainStackScreens.TradesHistory, { unit: account })),
    },
    openTrades: {
      icon: 'TrendingBackward',
      label: t('open_trades'),
      onPress: forAccount((account) => navigate(MainStackScreens.OpenTrades, { unit: account })),
    },
    changePassword: {
      icon: 'Lock',
      label: t('editAccount:changePassword'),
      onPress: forAccount(({ id }) => navigate(MainStackScreens.EditAccount, { id, type: 'password' })),
    },
    delete: {
      icon: 'Trash',
      label: t('common:overview.account.delete_account'),
      onPress: () => {
        more.dismiss();
        deletion.present();
      },
    },
  } satisfies Record<string, MenuItem>;
}

export type UnitActions = ReturnType<typeof useUnitActions>;
