import { useNavigation } from '@react-navigation/native';
import { api } from '@/api';
import { invalidate, queryClient } from '@/core/http/queryClient';
import { MainStackScreens } from '@/core/navigation/routes';
import { showToastMessage } from '@/core/notices/showToastMessage';
import { type FinancialUnit, isAccount } from '@/core/units/units';
import { translate } from '@/i18n/translate';
import { useRegulation } from './useRegulation';

type Operation = 'deposit' | 'withdrawal';

interface Check {
  /** `undefined` if the user has yet to choose or create the account. */
  unit?: FinancialUnit;
  successCallback: () => void;
  failureCallback?: () => void;
}

/**
 * Every deposit and withdrawal starts here. The hook checks whether the user may make it, and either opens the
 * payment or shows the reason for the refusal.
 */
export function useDepositWithdrawalHandlers(navigatedFrom: string, onPress?: () => void) {
  const { navigate } = useNavigation();
  const { canDeposit, canWithdraw, isUndecided, getError } = useRegulation();

  function refusalOf(operation: Operation, unit?: FinancialUnit) {
    const [isPermitted, flag] =
      operation === 'deposit'
        ? ([canDeposit, 'isDepositAllowed'] as const)
        : ([canWithdraw, 'isWithdrawalAllowed'] as const);
    // While the rights are loading, the payment screen opens anyway and waits for them itself.
    if (!isPermitted && !isUndecided(operation)) return getError(operation);
    return !unit || !isAccount(unit) || unit[flag]
      ? undefined
      : translate(`common:error.${operation}_not_allowed`);
  }

  function check(operation: Operation, { unit, successCallback, failureCallback }: Check) {
    const refusal = refusalOf(operation, unit);
    if (refusal === undefined) return successCallback();
    showToastMessage({ type: 'info', title: refusal });
    // The broker may have allowed the operation since, so that the next press can succeed.
    invalidate(api.def.user.user.getCurrentUserInfoUrl, api.user.meta.account.getAllUrl);
    // The rights are not marked as outdated. Otherwise a second press would open the payment, only to refuse it there.
    queryClient.refetchQueries({ queryKey: [api.user.rights.getUrl] }, { cancelRefetch: false });
    failureCallback?.();
  }

  const handlePress = (operation: Operation) => (unit?: FinancialUnit | null) => {
    if (!unit) return;
    check(operation, {
      unit,
      successCallback: () => navigate(MainStackScreens.Payment, { type: operation, unit, navigatedFrom }),
    });
    onPress?.();
  };

  return {
    check,
    depositAfterCheck: (deposit: Check) => check('deposit', deposit),
    handleDepositPress: handlePress('deposit'),
    handleWithdrawalPress: handlePress('withdrawal'),
  };
}
