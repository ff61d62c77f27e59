import { useNavigation } from '@react-navigation/native';
import Toast from 'react-native-toast-message';
import { api, type KycRecord, type KycSettings } from '@/api';
import { invalidate, queryClient } from '@/core/http/queryClient';
import { screenToContinue } from '@/core/kyc/steps';
import { navigationRef } from '@/core/navigation/navigationRef';
import { MainStackScreens } from '@/core/navigation/routes';
import { showToastMessage, type ToastButton } from '@/core/notices/showToastMessage';
import { mayLeadOn } from '@/core/stores/deeplinks';
import { type FinancialUnit, isAccount } from '@/core/units/units';
import type { TextKey } from '@/i18n/texts';
import { translate } from '@/i18n/translate';
import { type Refusal, useRegulation } from './useRegulation';

type Operation = 'deposit' | 'withdrawal';

const { kyc } = api.user;

/** The notices on the home screen have loaded both responses. */
const kycScreen = () =>
  screenToContinue(
    queryClient.getQueryData<KycRecord>([kyc.getSingleUrl]),
    queryClient.getQueryData<KycSettings>([kyc.getSettingsUrl]),
  );

/** What the user can do after a refusal: the label of the button for it, and the screen that it opens. */
const WAYS_ON: Partial<Record<Refusal, { label: TextKey; open: () => void }>> = {
  no_verification: {
    label: 'common:verification_info.completeVerification',
    open: () => navigationRef.navigate(MainStackScreens.PersonalDetailsVerification),
  },
  no_kyc: {
    label: 'common:verification_info.completeKyc',
    open: () => navigationRef.navigate(kycScreen()),
  },
  no_additional_kyc: {
    label: 'kyc:additionalKYC',
    open: () => navigationRef.navigate(MainStackScreens.AdditionalKYC),
  },
};

function buttonFor(refusal?: Refusal): ToastButton | undefined {
  const way = refusal && WAYS_ON[refusal];
  return (
    way && {
      buttonText: translate(way.label),
      onButtonPress: () => {
        Toast.hide();
        if (mayLeadOn()) way.open();
      },
    }
  );
}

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
  const { canDeposit, canWithdraw, isUndecided, getRefusal, getError } = useRegulation();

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
    showToastMessage({ type: 'info', title: refusal, ...buttonFor(getRefusal(operation)) });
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
