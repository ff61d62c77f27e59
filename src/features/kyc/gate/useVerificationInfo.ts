import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { api, type DbQFormFlowTypeOptions, type ObjectOfProof } from '@/api';
import { analyticsLogEvent } from '@/core/analytics/analytics';
import { useAction } from '@/core/hooks/useAction';
import { useRegulation } from '@/core/hooks/useRegulation';
import { invalidate, queryClient } from '@/core/http/queryClient';
import { kindToScreen, screenToContinue } from '@/core/kyc/steps';
import { MainStackScreens } from '@/core/navigation/routes';
import { kycOpeningEvent } from './kycTables';

/** Returns the state of the user's verification, and handlers that open its parts. */
export function useVerificationInfo() {
  const { navigate } = useNavigation();
  const { isVerified, kycStatus, additionalStatus } = useRegulation();
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const { email = false, phone = false, profile = false } = user?.confirmation ?? {};
  const query = { enabled: email && phone && profile };
  const { data: kycData, isLoading } = api.user.kyc.useGetSingleQuery({ query });
  const { data: settings, isLoading: isLoadingKycSettings } = api.user.kyc.useGetSettingsQuery({ query });
  const { data: rights } = api.user.rights.useGet_Query();
  const isExternalSumsub = settings?.processingKind === 'external';

  // When a review ends while the app is open, the user record changes first. The verification record must then be
  // refetched.
  const isOutdated = !!kycData && kycData.status !== kycStatus;
  useEffect(() => {
    if (isOutdated)
      queryClient.invalidateQueries({ queryKey: [api.user.kyc.getSingleUrl] }, { cancelRefetch: false });
  }, [isOutdated]);

  const logOpening = () => {
    analyticsLogEvent('kyc_verification', kycOpeningEvent(kycData, settings));
  };

  const findOpenStep = async () => {
    const record = await api.user.kyc.getSingle();
    queryClient.setQueryData([api.user.kyc.getSingleUrl], record);
    return screenToContinue(record);
  };

  const switchFlow = async (flowType: DbQFormFlowTypeOptions) => {
    await api.user.kyc.switchKycSchema(flowType);
    const renewed = await api.user.kyc.getSettings();
    queryClient.setQueryData([api.user.kyc.getSettingsUrl], renewed);
    queryClient.removeQueries({ queryKey: [api.user.kyc.getSingleUrl] });
    return renewed.processingKind === 'external'
      ? MainStackScreens.SumSubVerification
      : MainStackScreens.ProveIdentity;
  };

  const openKyc = useAction({
    name: 'useVerificationInfo',
    // All notices share this key, so the action is busy for each of them, on every screen.
    key: 'flow',
    perform: async (flowType: DbQFormFlowTypeOptions | 'begun') => {
      logOpening();
      if (flowType !== 'begun' && flowType !== settings?.currentKycFlowType) return switchFlow(flowType);
      return isExternalSumsub ? MainStackScreens.SumSubVerification : findOpenStep();
    },
    onward: (screen) => navigate(screen),
    // The backend may have switched the flow even though the request failed.
    onFailure: () => invalidate(api.user.kyc.getSettingsUrl),
  });

  return {
    isVerified,
    kycData,
    isLoading,
    kycStatus,
    additionalStatus,
    isPending: openKyc.isBusy,
    isLoadingKycSettings,
    isExternalSumsub,
    canUseBonusFlow: rights?.canUseKycForBonusFlowAsync,
    handleVerificationPress: () => {
      analyticsLogEvent('profile_verification', { action: 'open' });
      navigate(MainStackScreens.PersonalDetailsVerification);
    },
    handleKycPress: () => openKyc.run('regular'),
    /** Continues the verification that the user has begun. A change of the flow would end one that earns a bonus. */
    handleKycContinuePress: () => openKyc.run('begun'),
    handleBonusKycPress: () => openKyc.run('kycForBonus'),
    handleKycNotificationPress: (kind: ObjectOfProof['kind']) => {
      if (isExternalSumsub) return navigate(MainStackScreens.SumSubVerification);
      logOpening();
      const screen = kindToScreen[kind];
      if (screen) navigate(screen);
    },
    handleAdditionalKycPress: () => navigate(MainStackScreens.AdditionalKYC),
    handleSumSubPress: () => navigate(MainStackScreens.SumSubVerification),
  };
}
