import type { DbQFormStatusEnumOptions, KycRecord, ObjectOfProof } from '@/api';

export interface KycStatuses {
  identityStatus?: DbQFormStatusEnumOptions;
  addressStatus?: DbQFormStatusEnumOptions;
  questionsStatus?: DbQFormStatusEnumOptions;
  faceVerificationStatus: DbQFormStatusEnumOptions;
}

/** How each step stands. A step that the record lacks has no status, save for the face. */
export function getStatusesFromKycData(record?: KycRecord): KycStatuses {
  const statusOf = (kind: ObjectOfProof['kind']) =>
    record?.objectsOfProof?.find((step) => step.kind === kind)?.status;
  return {
    identityStatus: statusOf('identity'),
    addressStatus: statusOf('address'),
    questionsStatus: statusOf('questions'),
    faceVerificationStatus: statusOf('faceVerification') ?? 'notVerified',
  };
}
