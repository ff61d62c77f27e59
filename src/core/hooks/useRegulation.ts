import { useMemo } from 'react';
import { api, DbQFormStatusEnumOptions, type UserInfo, type UserRights } from '@/api';
import { useUserInfo } from '@/core/stores/userInfo';
import { translate } from '@/i18n/translate';

const { notVerified, verified } = DbQFormStatusEnumOptions;

type MoneyOperation = 'deposit' | 'withdrawal';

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
  /** Nothing refuses the operation but the person's rights, which are still being asked for. */
  isUndecided(operation: MoneyOperation): boolean;
  /** Why the operation is refused. */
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
  getError: () => '',
};

type Rights = Pick<UserRights, 'canDeposit' | 'canWithdraw'> | 'awaited' | 'failed';

function regulationOf(user: UserInfo, rights: Rights): RegulationState {
  const { canDepositWithoutKyc = false, canOpenRealAccountWithoutKyc = false } = user.regulation ?? {};
  const isVerified = user.confirmation.profile;
  const isKycPassed = user.status === verified;
  const isAdditionalKycClear = !user.additionalStatus || user.additionalStatus === verified;

  function refusal(operation: MoneyOperation) {
    const isWithdrawal = operation === 'withdrawal';
    if (!isVerified) return 'no_verification';
    if (!isKycPassed && (isWithdrawal || !canDepositWithoutKyc)) return 'no_kyc';
    if (!isAdditionalKycClear) return 'no_additional_kyc';
    if (rights === 'failed') return 'rights_not_loaded';
    const isPermitted = rights !== 'awaited' && rights[isWithdrawal ? 'canWithdraw' : 'canDeposit'];
    return isPermitted ? undefined : (`${operation}_disabled` as const);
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
    canDeposit: !refusal('deposit'),
    canWithdraw: !refusal('withdrawal'),
    isUndecided: (operation) => rights === 'awaited' && refusal(operation) === `${operation}_disabled`,
    getError: (operation) => translate(`common:error.${refusal(operation) ?? `${operation}_disabled`}`),
  };
}

/** What the signed-in person may do with money and accounts. Rights that are not loaded refuse. */
export function useRegulation(): RegulationState {
  const user = useUserInfo((state) => state.user);
  const { data, errorUpdateCount } = api.user.rights.useGet_Query();
  // They count as failed also while they are asked for again.
  const rights = data ?? (errorUpdateCount > 0 ? 'failed' : 'awaited');
  return useMemo(() => (user?.confirmation ? regulationOf(user, rights) : NOBODY), [user, rights]);
}
