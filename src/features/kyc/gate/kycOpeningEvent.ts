import type { DbQFormStatusEnumOptions, KycRecord, KycSettings } from '@/api';
import { getStatusesFromKycData } from './getStatusesFromKycData';
import { statusToAnalytics } from './kycTables';

const spoken = (status?: DbQFormStatusEnumOptions) => (status && statusToAnalytics[status]) ?? 'unavailable';

/** What analytics learns when somebody enters the verification. */
export function kycOpeningEvent(record?: KycRecord, settings?: KycSettings) {
  const {
    identityStatus,
    addressStatus = 'notVerified',
    faceVerificationStatus,
  } = getStatusesFromKycData(record);
  const has = (kind: string) => record?.objectsOfProof?.some((step) => step.kind === kind) ?? false;
  const isAuto = settings?.processingKind === 'auto';
  return {
    action: 'open',
    kyc_status_manual_docs: isAuto ? 'unavailable' : spoken(identityStatus),
    kyc_status_address: !isAuto && has('address') ? spoken(addressStatus) : 'unavailable',
    kyc_status_auto_docs: isAuto ? spoken(identityStatus) : 'unavailable',
    kyc_status_face: isAuto && has('faceVerification') ? spoken(faceVerificationStatus) : 'unavailable',
  };
}
