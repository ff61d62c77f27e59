import { useNavigation } from '@react-navigation/native';
import { MainStackScreens } from '@/core/navigation/routes';
import { type FinancialUnit, isAccount, showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';

/**
 * Returns the press handler of "Transfer". The handler opens the transfer screen, or shows a message if the account
 * does not allow transfers.
 */
export function useTransfer(unit: FinancialUnit, onPress: () => void) {
  const { t } = useTranslation('common');
  const { navigate } = useNavigation();
  return () => {
    if (!isAccount(unit) || unit.canTransferFrom) navigate(MainStackScreens.InternalTransfer, { unit });
    else showToastMessage({ type: 'info', title: t('error.transfer_not_allowed') });
    onPress();
  };
}
