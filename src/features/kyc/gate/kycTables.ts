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

/** The person may still change what the step holds. */
export const isOpen = (step?: ObjectOfProof) => step?.status === 'notVerified' || step?.status === 'rejected';

/** Sending the step again would change nothing. */
export const isHandedIn = ({ status }: ObjectOfProof) => status === 'verified' || status === 'inReview';

/** An identity document may prove the address as well: then there is nothing to ask for. */
export const isProvedByIdentity = (record: KycRecord, step: ObjectOfProof) =>
  step.status !== 'rejected' &&
  Object.values(record.documentTypes ?? {}).some(
    ({ name, pages }) =>
      step.implicitDocumentTypes?.includes(name) && pages?.some(({ uploaded }) => uploaded),
  );

/** The way through the verification. */
const kycSteps = ['identity', 'address', 'questions', 'faceVerification'] as const;

export type StepKind = (typeof kycSteps)[number];

/** The first step that waits for the person, else one in review, else the first of all that the record has. */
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

const spoken = (status?: DbQFormStatusEnumOptions) => (status && statusToAnalytics[status]) ?? 'unavailable';

/** What analytics learns when somebody enters the verification. */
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
