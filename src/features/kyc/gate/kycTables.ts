import type {
  DbQFormStatusEnumOptions,
  DbQSchemaObjectOfProofKindOptions,
  KycRecord,
  KycSettings,
  ObjectOfProof,
} from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';
import type { TextPath } from '@/i18n';
import type { IconName } from '@/ui/kit/Icon';

type Status = DbQFormStatusEnumOptions;

export const stepOf = (record: KycRecord | undefined, kind: ObjectOfProof['kind']) =>
  record?.objectsOfProof?.find((step) => step.kind === kind);

/** Whether the step is already submitted, so that sending it again would change nothing. */
export const isHandedIn = ({ status }: ObjectOfProof) => status === 'verified' || status === 'inReview';

/** Whether the user can still change the step. With an unknown status, such as "expired", the backend decides. */
export const isOpen = (step?: ObjectOfProof) => !!step && !isHandedIn(step);

/**
 * Whether the identity document also proves this step, as it may do for the address. The user then does not need to
 * complete the step.
 */
export const isProvedByIdentity = (record: KycRecord, step: ObjectOfProof) =>
  (isHandedIn(step) || (step.status ?? 'notVerified') === 'notVerified') &&
  Object.values(record.documentTypes ?? {}).some(
    ({ name, pages }) =>
      step.implicitDocumentTypes?.includes(name) && pages?.some(({ uploaded }) => uploaded),
  );

/** The steps of the verification in their order. */
const kycSteps = ['identity', 'address', 'questions', 'faceVerification'] as const;

export type StepKind = (typeof kycSteps)[number];

/**
 * Returns the first step that the user has to complete. If there is none, returns the first step in review, or else
 * the first step of the record.
 */
export function firstOpenStep(record: KycRecord): StepKind | undefined {
  const steps = kycSteps.flatMap((kind) => {
    const step = stepOf(record, kind);
    return step ? { ...step, kind } : [];
  });
  const first =
    steps.find((step) => !isHandedIn(step) && !isProvedByIdentity(record, step)) ??
    steps.find(({ status }) => status === 'inReview') ??
    steps[0];
  return first?.kind;
}

export const kindToScreen = {
  none: undefined,
  identity: MainStackScreens.ProveIdentity,
  address: MainStackScreens.ProveAddress,
  questions: MainStackScreens.ProveQuestions,
  faceVerification: MainStackScreens.FaceVerification,
} as const satisfies Record<DbQSchemaObjectOfProofKindOptions, string | undefined>;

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
