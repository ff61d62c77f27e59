import { useNavigation } from '@react-navigation/native';
import { api, type DbQFormFlowTypeOptions, type ObjectOfProof } from '@/api';
import { analyticsLogEvent } from '@/core/analytics/analytics';
import { useRegulation } from '@/core/hooks/useRegulation';
import { queryClient } from '@/core/http/queryClient';
import { MainStackScreens } from '@/core/navigation/routes';
import { processError } from '@/core/notices/processError';
import { getStatusesFromKycData } from './getStatusesFromKycData';
import { kycOpeningEvent } from './kycOpeningEvent';
import { kindToScreen, kycSteps } from './kycTables';

/** How far the person's verification has come, and the way to what is next. */
export function useVerificationInfo() {
  const { navigate, isFocused } = useNavigation();
  const { isVerified, kycStatus, additionalStatus } = useRegulation();
  const { data: user } = api.def.user.user.useGetCurrentUserInfoQuery();
  const { email = false, phone = false, profile = false } = user?.confirmation ?? {};
  const query = { enabled: email && phone && profile };
  const { data: kycData, isLoading } = api.user.kyc.useGetSingleQuery({ query });
  const { data: settings, isLoading: isLoadingKycSettings } = api.user.kyc.useGetSettingsQuery({ query });
  const { data: rights } = api.user.rights.useGet_Query();
  const { mutateAsync: switchKycSchema, isPending } = api.user.kyc.useSwitchKycSchemaMutation();
  const isExternalSumsub = settings?.processingKind === 'external';

  const logOpening = () => {
    analyticsLogEvent('kyc_verification', kycOpeningEvent(kycData, settings));
  };

  const findUnverifiedStep = async () => {
    const record = await api.user.kyc.getSingle();
    queryClient.setQueryData([api.user.kyc.getSingleUrl], record);
    const statuses = getStatusesFromKycData(record);
    const [, screen] = kycSteps.find(([status]) => statuses[status] !== 'verified') ?? kycSteps[0];
    return screen;
  };

  const switchFlow = async (flowType: DbQFormFlowTypeOptions) => {
    await switchKycSchema({ params: { flowType } });
    const renewed = await api.user.kyc.getSettings();
    queryClient.setQueryData([api.user.kyc.getSettingsUrl], renewed);
    queryClient.removeQueries({ queryKey: [api.user.kyc.getSingleUrl] });
    return renewed.processingKind === 'external'
      ? MainStackScreens.SumSubVerification
      : MainStackScreens.ProveIdentity;
  };

  const findScreen = (flowType: DbQFormFlowTypeOptions) => {
    if (settings?.currentKycFlowType !== flowType) return switchFlow(flowType);
    return isExternalSumsub ? MainStackScreens.SumSubVerification : findUnverifiedStep();
  };

  const openKyc = async (flowType: DbQFormFlowTypeOptions) => {
    logOpening();
    try {
      const screen = await findScreen(flowType);
      // A late answer finds the person elsewhere.
      if (isFocused()) navigate(screen);
    } catch (error) {
      processError(error);
    }
  };

  return {
    isVerified,
    kycData,
    isLoading,
    kycStatus,
    additionalStatus,
    isPending,
    isLoadingKycSettings,
    isExternalSumsub,
    canUseBonusFlow: rights?.canUseKycForBonusFlowAsync,
    handleVerificationPress: () => {
      analyticsLogEvent('profile_verification', { action: 'open' });
      navigate(MainStackScreens.PersonalDetailsVerification);
    },
    handleKycPress: () => openKyc('regular'),
    handleBonusKycPress: () => openKyc('kycForBonus'),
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
