import { useMemo } from 'react';
import { api, DbQFormStatusEnumOptions, type UserInfo, type UserRights } from '@/api';
import { useUserInfo } from '@/core/stores/userInfo';
import { translate } from '@/i18n/translate';

const { notVerified, verified } = DbQFormStatusEnumOptions;

type MoneyOperation = 'deposit' | 'withdrawal';

/** The reason for which an operation is refused, as the key of its text. */
export type Refusal =
  'no_verification' | 'no_kyc' | 'no_additional_kyc' | 'rights_not_loaded' | `${MoneyOperation}_disabled`;

export interface RegulationState {
  regulation: 'SVG' | 'Mauritius';
  /** The status of the identity verification. `additionalStatus` is the status of the second set of documents. */
  kycStatus: DbQFormStatusEnumOptions;
  additionalStatus?: DbQFormStatusEnumOptions;
  /** Whether the profile is confirmed. */
  isVerified: boolean;
  isInsider: boolean;
  hasAutoDemoAccountCreated: boolean;
  hasAutoRealAccountCreated: boolean;
  isFirstDepositMade: boolean;
  canOpenRealAccount: boolean;
  canDeposit: boolean;
  canWithdraw: boolean;
  /** Whether the operation is refused only because the user's rights are still loading, or have just become outdated. */
  isUndecided(operation: MoneyOperation): boolean;
  getRefusal(operation: MoneyOperation): Refusal | undefined;
  /** Returns the text that explains why the operation is refused. */
  getError(operation: MoneyOperation): string;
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
  isUndecided: () => false,
  getRefusal: () => undefined,
  getError: () => '',
};

type Rights = Pick<UserRights, 'canDeposit' | 'canWithdraw'> | 'awaited' | 'failed';

function regulationOf(user: UserInfo, rights: Rights, areRenewing: boolean): RegulationState {
  const { canDepositWithoutKyc = false, canOpenRealAccountWithoutKyc = false } = user.regulation ?? {};
  const isVerified = user.confirmation.profile;
  const isKycPassed = user.status === verified;
  const isAdditionalKycClear = !user.additionalStatus || user.additionalStatus === verified;

  function getRefusal(operation: MoneyOperation): Refusal | undefined {
    const isWithdrawal = operation === 'withdrawal';
    if (!isVerified) return 'no_verification';
    if (!isKycPassed && (isWithdrawal || !canDepositWithoutKyc)) return 'no_kyc';
    if (!isAdditionalKycClear) return 'no_additional_kyc';
    if (rights === 'failed') return 'rights_not_loaded';
    const isPermitted = rights !== 'awaited' && rights[isWithdrawal ? 'canWithdraw' : 'canDeposit'];
    return isPermitted ? undefined : `${operation}_disabled`;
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
    canDeposit: !getRefusal('deposit'),
    canWithdraw: !getRefusal('withdrawal'),
    isUndecided: (operation) =>
      (rights === 'awaited' || areRenewing) && getRefusal(operation) === `${operation}_disabled`,
    getRefusal,
    getError: (operation) => translate(`common:error.${getRefusal(operation) ?? `${operation}_disabled`}`),
  };
}

/**
 * Returns what the signed-in user may do with money and accounts. Deposits and withdrawals are refused until the
 * user's rights have loaded.
 */
export function useRegulation(): RegulationState {
  const user = useUserInfo((state) => state.user);
  const { data, errorUpdateCount, isFetching, isStale } = api.user.rights.useGet_Query();
  // After a failed request, the rights count as failed even while they are refetched.
  const rights = data ?? (errorUpdateCount > 0 ? 'failed' : 'awaited');
  // The end of a review changes the user's record first and the rights a moment later.
  const areRenewing = isFetching && isStale;
  return useMemo(
    () => (user?.confirmation ? regulationOf(user, rights, areRenewing) : NOBODY),
    [user, rights, areRenewing],
  );
}
