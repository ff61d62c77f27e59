import type { DbQSchemaObjectOfProofKindOptions, KycRecord, KycSettings, ObjectOfProof } from '@/api';
import { MainStackScreens } from '@/core/navigation/routes';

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
 * the first one that is not verified: the identity document was then not enough to prove it.
 */
export function firstOpenStep(record: KycRecord): StepKind | undefined {
  const steps = kycSteps.flatMap((kind) => {
    const step = stepOf(record, kind);
    return step ? { ...step, kind } : [];
  });
  const first =
    steps.find((step) => !isHandedIn(step) && !isProvedByIdentity(record, step)) ??
    steps.find(({ status }) => status === 'inReview') ??
    steps.find(({ status }) => status !== 'verified') ??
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

/** Returns the screen on which the user continues the verification. */
export function screenToContinue(record?: KycRecord, settings?: KycSettings) {
  if (settings?.processingKind === 'external') return MainStackScreens.SumSubVerification;
  return kindToScreen[(record && firstOpenStep(record)) ?? 'identity'];
}
