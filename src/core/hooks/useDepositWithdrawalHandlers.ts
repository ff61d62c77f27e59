import { useNavigation } from '@react-navigation/native';
import { api } from '@/api';
import { queryClient } from '@/core/http/queryClient';
import { MainStackScreens } from '@/core/navigation/routes';
import { showToastMessage } from '@/core/notices/showToastMessage';
import { type FinancialUnit, isAccount } from '@/core/units/units';
import { translate } from '@/i18n/translate';
import { useRegulation } from './useRegulation';

interface DepositCheck {
  unit: FinancialUnit;
  successCallback: () => void;
  failureCallback?: () => void;
}

/** The one gate through which money enters and leaves: refuses with a notice, or opens the payment. */
export function useDepositWithdrawalHandlers(navigatedFrom: string, onPress?: () => void) {
  const { navigate } = useNavigation();
  const { canDeposit, canWithdraw, getError } = useRegulation();

  function depositRefusal(unit: FinancialUnit) {
    if (!canDeposit) return getError('deposit');
    const isAllowed = !isAccount(unit) || unit.isDepositAllowed;
    return isAllowed ? undefined : translate('common:error.deposit_not_allowed');
  }

  function withdrawalRefusal(unit: FinancialUnit) {
    if (!canWithdraw) return getError('withdrawal');
    const isAllowed = !isAccount(unit) || unit.isWithdrawalAllowed;
    return isAllowed ? undefined : translate('common:error.withdrawal_not_allowed');
  }

  function proceed(
    refusal: string | undefined,
    { successCallback, failureCallback }: Omit<DepositCheck, 'unit'>,
  ) {
    if (refusal === undefined) return successCallback();
    showToastMessage({ type: 'info', title: refusal });
    // Rights that could not be loaded are asked for again, for the next press.
    queryClient.refetchQueries({
      queryKey: [api.user.rights.getUrl],
      predicate: ({ state }) => state.status === 'error',
    });
    failureCallback?.();
  }

  const open = (type: 'deposit' | 'withdrawal', unit: FinancialUnit) => () =>
    navigate(MainStackScreens.Payment, { type, unit, navigatedFrom });

  return {
    depositAfterCheck: ({ unit, ...callbacks }: DepositCheck) => proceed(depositRefusal(unit), callbacks),
    handleDepositPress: (unit?: FinancialUnit | null) => {
      if (!unit) return;
      proceed(depositRefusal(unit), { successCallback: open('deposit', unit) });
      onPress?.();
    },
    handleWithdrawalPress: (unit?: FinancialUnit | null) => {
      if (!unit) return;
      proceed(withdrawalRefusal(unit), { successCallback: open('withdrawal', unit) });
      onPress?.();
    },
  };
}
