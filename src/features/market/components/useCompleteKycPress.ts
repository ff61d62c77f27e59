import type { KycRecord } from '@/api';
import { askedSteps, useVerificationInfo } from '@/features/kyc';

/** Of a verification that has been handed in: the identity before all, else the first step that is asked for. */
export function stepToOpen(record?: KycRecord) {
  const steps = askedSteps(record);
  return (steps?.find(({ kind }) => kind === 'identity') ?? steps?.[0])?.kind;
}

/** The way to that part of the verification which stands between the person and a purchase. */
export function useCompleteKycPress() {
  const gate = useVerificationInfo();
  const { kycStatus, additionalStatus } = gate;

  const handleCompleteKycPress = () => {
    if (kycStatus === 'notVerified') gate.handleKycPress();
    else if (kycStatus === 'inReview' || kycStatus === 'rejected') {
      const kind = stepToOpen(gate.kycData);
      if (kind) gate.handleKycNotificationPress(kind);
    } else if (additionalStatus && additionalStatus !== 'verified') gate.handleAdditionalKycPress();
  };
  return { handleCompleteKycPress, isLoading: gate.isLoading };
}
