import { useMemo } from 'react';
import { api, DbQFormStatusEnumOptions, type UserInfo, type UserRights } from '@/api';
import { useUserInfo } from '@/core/stores/userInfo';
import { translate } from '@/i18n/translate';

const { notVerified, verified } = DbQFormStatusEnumOptions;

export interface RegulationState {
  regulation: 'SVG' | 'Mauritius';
  /** Of the identity verification; `additionalStatus` is that of the second set of documents. */
  kycStatus: DbQFormStatusEnumOptions;
  additionalStatus?: DbQFormStatusEnumOptions;
  /** The profile is confirmed. */
  isVerified: boolean;
  isInsider: boolean;
  hasAutoDemoAccountCreated: boolean;
  hasAutoRealAccountCreated: boolean;
  isFirstDepositMade: boolean;
  canOpenRealAccount: boolean;
  canDeposit: boolean;
  canWithdraw: boolean;
  /** Why the operation is refused. */
  getError(operation: 'deposit' | 'withdrawal'): string;
}

const NOBODY: RegulationState = {
  regulation: 'Mauritius',
  kycStatus: notVerified,
  additionalStatus: notVerified,
  isVerified: false,
  isInsider: false,
  hasAutoDemoAccountCreated: false,
  hasAutoRealAccountCreated: false,
  isFirstDepositMade: false,
  canOpenRealAccount: false,
  canDeposit: false,
  canWithdraw: false,
  getError: () => '',
};

function regulationOf(
  user: UserInfo,
  rights: Pick<UserRights, 'canDeposit' | 'canWithdraw'> & { haveFailed: boolean },
): RegulationState {
  const { canDepositWithoutKyc = false, canOpenRealAccountWithoutKyc = false } = user.regulation ?? {};
  const isVerified = user.confirmation.profile;
  const isKycPassed = user.status === verified;
  const isAdditionalKycClear = !user.additionalStatus || user.additionalStatus === verified;

  function refusal(operation: string) {
    const isWithdrawal = operation === 'withdrawal';
    if (!isVerified) return 'no_verification';
    if (!isKycPassed && (isWithdrawal || !canDepositWithoutKyc)) return 'no_kyc';
    if (!isAdditionalKycClear) return 'no_additional_kyc';
    if (rights.haveFailed) return 'rights_not_loaded';
    return isWithdrawal ? 'withdrawal_disabled' : 'deposit_disabled';
  }

  return {
    regulation: canDepositWithoutKyc && canOpenRealAccountWithoutKyc ? 'SVG' : 'Mauritius',
    kycStatus: user.status,
    additionalStatus: user.additionalStatus,
    isVerified,
    isInsider: user.isInsider,
    hasAutoDemoAccountCreated: user.hasAutoDemoAccountCreated,
    hasAutoRealAccountCreated: user.hasAutoRealAccountCreated,
    isFirstDepositMade: user.isFirstDepositMade,
    canOpenRealAccount: isVerified && (canOpenRealAccountWithoutKyc || isKycPassed),
    canDeposit:
      isVerified && rights.canDeposit && (canDepositWithoutKyc || isKycPassed) && isAdditionalKycClear,
    canWithdraw: isVerified && rights.canWithdraw && isKycPassed && isAdditionalKycClear,
    getError: (operation) => translate(`common:error.${refusal(operation)}`),
  };
}

/** What the signed-in person may do with money and accounts. Rights that are not loaded refuse. */
export function useRegulation(): RegulationState {
  const user = useUserInfo((state) => state.user);
  const { data: rights, errorUpdateCount } = api.user.rights.useGet_Query();
  // Also while they are asked for again.
  const haveFailed = !rights && errorUpdateCount > 0;
  const canDeposit = rights?.canDeposit ?? false;
  const canWithdraw = rights?.canWithdraw ?? false;
  return useMemo(
    () => (user?.confirmation ? regulationOf(user, { canDeposit, canWithdraw, haveFailed }) : NOBODY),
    [user, canDeposit, canWithdraw, haveFailed],
  );
}
