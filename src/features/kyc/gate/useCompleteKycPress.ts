import type { KycRecord } from '@/api';
import { askedSteps } from '../notices/Notification';
import { useVerificationInfo } from './useVerificationInfo';

/**
 * Returns the step to open when the verification has already been submitted: the identity step, or else the first
 * required one.
 */
export function stepToOpen(record?: KycRecord) {
  const steps = askedSteps(record);
  return (steps?.find(({ kind }) => kind === 'identity') ?? steps?.[0])?.kind;
}

/**
 * Returns a handler that opens the part of the verification that the user still has to complete. With `flow`, the
 * documents are always asked for in this flow, otherwise in the one that the user has begun.
 */
export function useCompleteKycPress(flow?: 'regular') {
  const gate = useVerificationInfo();
  const { isVerified, kycStatus, additionalStatus } = gate;

  const handleCompleteKycPress = () => {
    if (!isVerified) gate.handleVerificationPress();
    else if (kycStatus === 'notVerified') flow ? gate.handleKycPress() : gate.handleKycContinuePress();
    else if (kycStatus !== 'verified')
      gate.handleKycNotificationPress(stepToOpen(gate.kycData) ?? 'identity');
    else if (additionalStatus && additionalStatus !== 'verified') gate.handleAdditionalKycPress();
  };
  return { handleCompleteKycPress, isLoading: gate.isLoading || gate.isLoadingKycSettings || gate.isPending };
}
