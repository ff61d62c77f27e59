import type { DbQFormStatusEnumOptions, KycRecord, KycSettings } from '@/api';
import { type StepKind, stepOf } from '@/core/kyc/steps';
import type { TextPath } from '@/i18n';
import type { IconName } from '@/ui/kit/Icon';

type Status = DbQFormStatusEnumOptions;

const statusToAnalytics: Record<Status, string> = {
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

/** How a notice shows a status. One that is added later has no name here, but the user can complete the step again. */
export const lookOf = (status: Status) => ({
  icon: statusToIconName[status] ?? statusToIconName.notVerified,
  name: statusToTranslate[status],
  description: statusToDescription[status] ?? statusToDescription.notVerified,
});

const spoken = (status?: DbQFormStatusEnumOptions) => (status && statusToAnalytics[status]) ?? 'unavailable';

/** Returns the parameters of the analytics event for opening the verification. */
export function kycOpeningEvent(record?: KycRecord, settings?: KycSettings) {
  const identityStatus = stepOf(record, 'identity')?.status;
  const spokenOf = (kind: StepKind) => {
    const step = stepOf(record, kind);
    return spoken(step && (step.status ?? 'notVerified'));
  };
  const isAuto = settings?.processingKind === 'auto';
  return {
    action: 'open',
    kyc_status_manual_docs: isAuto ? 'unavailable' : spoken(identityStatus),
    kyc_status_address: isAuto ? 'unavailable' : spokenOf('address'),
    kyc_status_auto_docs: isAuto ? spoken(identityStatus) : 'unavailable',
    kyc_status_face: isAuto ? spokenOf('faceVerification') : 'unavailable',
  };
}
