import type { DbQFormStatusEnumOptions, DbQSchemaObjectOfProofKindOptions } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import type { TextPath } from '@/i18n';
import type { IconName } from '@/ui/kit/Icon';
import type { KycStatuses } from './getStatusesFromKycData';

type Status = DbQFormStatusEnumOptions;

/** The way through the verification: each step's status and the screen where it is done. */
export const kycSteps = [
  ['identityStatus', MainStackScreens.ProveIdentity],
  ['addressStatus', MainStackScreens.ProveAddress],
  ['questionsStatus', MainStackScreens.ProveQuestions],
  ['faceVerificationStatus', MainStackScreens.FaceVerification],
] as const satisfies [keyof KycStatuses, string][];

export const kindToScreen = {
  none: undefined,
  identity: MainStackScreens.ProveIdentity,
  address: MainStackScreens.ProveAddress,
  questions: MainStackScreens.ProveQuestions,
  faceVerification: MainStackScreens.FaceVerification,
} as const satisfies Record<DbQSchemaObjectOfProofKindOptions, string | undefined>;

export const statusToAnalytics: Record<Status, string> = {
  notVerified: 'not_verified',
  inReview: 'in_review',
  rejected: 'rejected',
  verified: 'verified',
};

export const statusToIconName: Record<Status, IconName> = {
  notVerified: 'Shield',
  inReview: 'Clock',
  rejected: 'XMarkCircle',
  verified: 'CheckCircle',
};

export const statusToTranslate: Record<Status, TextPath<'common'>> = {
  notVerified: 'statuses.not_verified',
  inReview: 'statuses.in_review',
  rejected: 'statuses.rejected',
  verified: 'statuses.verified',
};

export const statusToDescription: Record<Status, TextPath<'common'>> = {
  notVerified: 'verification_info.upload_documents',
  inReview: 'verification_info.wait_until_confirmation',
  rejected: 'verification_info.upload_documents_again',
  verified: 'verification_info.wait_until_confirmation',
};
