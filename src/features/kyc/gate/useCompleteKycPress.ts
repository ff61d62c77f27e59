import type { KycRecord } from '@/api';
import { askedSteps } from '../notices/Notification';
import { useVerificationInfo } from './useVerificationInfo';

/** Of a verification that has been handed in: the identity before all, else the first step that is asked for. */
export function stepToOpen(record?: KycRecord) {
  const steps = askedSteps(record);
  return (steps?.find(({ kind }) => kind === 'identity') ?? steps?.[0])?.kind;
}

/** The way to that part of the verification which stands between the person and what they want. */
export function useCompleteKycPress() {
  const gate = useVerificationInfo();
  const { isVerified, kycStatus, additionalStatus } = gate;

  const handleCompleteKycPress = () => {
    if (!isVerified) gate.handleVerificationPress();
    else if (kycStatus === 'notVerified') gate.handleKycPress();
    else if (kycStatus !== 'verified')
      gate.handleKycNotificationPress(stepToOpen(gate.kycData) ?? 'identity');
    else if (additionalStatus && additionalStatus !== 'verified') gate.handleAdditionalKycPress();
  };
  return { handleCompleteKycPress, isLoading: gate.isLoading || gate.isLoadingKycSettings || gate.isPending };
}
