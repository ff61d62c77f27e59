import { MainStackScreens } from '@/core/navigation/routes';
import { useTranslation } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { SteadyHeight } from '@/ui/kit/SteadyHeight';
import { lookOf } from '../gate/kycTables';
import { useVerificationInfo } from '../gate/useVerificationInfo';
import { KycBonusNotification, KycStepsNotification, Notification } from './Notification';

/** The notice for the current state of the user's verification. Renders nothing once the verification is complete. */
export function VerificationInfo({ screenName }: { screenName?: string }) {
  const { t } = useTranslation('common');
  const gate = useVerificationInfo();
  const { isVerified, kycStatus, additionalStatus, isExternalSumsub } = gate;
  const isDisabled = gate.isPending || gate.isLoadingKycSettings;

  if (!isVerified) {
    const opensAccount = screenName === MainStackScreens.AddAccountType;
    return (
      <Notification
        icon="Alert"
        title={t('verification_info.completeVerification')}
        subtitle={t(
          opensAccount
            ? 'verification_info.completeVerificationSubtitleAccount'
            : 'verification_info.completeVerificationSubtitleDeposit',
        )}
        onPress={gate.handleVerificationPress}
      />
    );
  }

  if (kycStatus === 'notVerified') {
    return (
      <Box>
        <Notification
          icon="Shield"
          title={t('verification_info.completeKyc')}
          subtitle={t('verification_info.completeKycSubtitle')}
          isDisabled={isDisabled}
          onPress={gate.handleKycPress}
        />
        <SteadyHeight name="KYC_BONUS" isLoading={gate.canUseBonusFlow === undefined}>
          {gate.canUseBonusFlow && (
            <Box marginTop="s10">
              <KycBonusNotification isDisabled={isDisabled} onPress={gate.handleBonusKycPress} />
            </Box>
          )}
        </SteadyHeight>
      </Box>
    );
  }

  if (kycStatus !== 'verified') {
    if (!isExternalSumsub)
      return <KycStepsNotification record={gate.kycData} onPress={gate.handleKycNotificationPress} />;
    const { icon, name, description } = lookOf(kycStatus);
    return (
      <Notification
        icon={icon}
        title={`${t('verification_info.kycVerification')}: ${t(name)}`}
        subtitle={t(description)}
        isDisabled={isDisabled}
        onPress={gate.handleSumSubPress}
      />
    );
  }

  if (!additionalStatus || additionalStatus === 'verified') return null;
  return (
    <Notification
      icon="Alert"
      title={t('verification_info.completeAdditionalKyc')}
      titleVariant="secondary13-400"
      onPress={gate.handleAdditionalKycPress}
    />
  );
}
