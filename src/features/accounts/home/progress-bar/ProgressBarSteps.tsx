import { useEffect, useState } from 'react';
import { useDepositWithdrawalHandlers, useRegulation } from '@/core/hooks';
import { useVerificationInfo } from '@/features/kyc';
import { type TextPath, useTranslation } from '@/i18n';
import { Box, Text } from '@/ui/kit';
import { useRealAccount } from '../useRealAccount';
import { ProgressBarStep, STEP_GAP } from './ProgressBarStep';

interface Step {
  name: 'verification' | 'kyc' | 'deposit';
  success: boolean;
  inProcess: boolean;
  onActionPress: () => void;
}

/**
 * The progress of a new client through verification, KYC and first deposit. Renders nothing once all steps are done.
 */
export function ProgressBarSteps() {
  const { t } = useTranslation('home');
  const { isFirstDepositMade } = useRegulation();
  const { isVerified, kycStatus, canUseBonusFlow, handleVerificationPress, handleKycPress } =
    useVerificationInfo();
  const isKycVerified = kycStatus === 'verified';
  const { handleDepositPress } = useDepositWithdrawalHandlers('progress-bar');
  const depositTarget = useRealAccount('isDepositAllowed');

  const [open, setOpen] = useState<Step['name']>('verification');
  useEffect(() => {
    if (isVerified) setOpen(isKycVerified ? 'deposit' : 'kyc');
  }, [isVerified, isKycVerified]);

  const steps: Step[] = [
    {
      name: 'verification',
      success: isVerified,
      inProcess: !isVerified,
      onActionPress: () => {
        if (!isVerified) handleVerificationPress();
      },
    },
    {
      name: 'kyc',
      success: isKycVerified,
      inProcess: isVerified && !isKycVerified,
      onActionPress: () => {
        if (isVerified && kycStatus === 'notVerified' && canUseBonusFlow === false) handleKycPress();
      },
    },
    {
      name: 'deposit',
      success: isFirstDepositMade,
      inProcess: isVerified && isKycVerified,
      onActionPress: () => {
        if (isVerified) handleDepositPress(depositTarget);
      },
    },
  ];
  const done = steps.filter(({ success }) => success).length;
  if (done === steps.length) return null;

  const text = (name: Step['name'], part: 'title' | 'subtitle') =>
    t(`progressBar.${name}.${part}` satisfies TextPath<'home'>);

  return (
    <Box paddingHorizontal="sz16" paddingTop="s16" gap="s8">
      <Text variant="secondary14-400" color="partnershipSecondColor" textAlign="left">
        {`${t('progressBar.profilePercent.title')}: `}
        <Text variant="secondary14-400" color="progressBarCompletedColor">
          {t('progressBar.profilePercent.percent', { percents: done * 33 })}
        </Text>
      </Text>
      <Box flexDirection="row" style={{ gap: STEP_GAP }}>
        {steps.map(({ name, ...step }, index) => (
          <ProgressBarStep
            key={name}
            {...step}
            title={text(name, 'title')}
            subtitle={text(name, 'subtitle')}
            isFirst={index === 0}
            expanded={open === name}
            setExpanded={() => setOpen(name)}
          />
        ))}
      </Box>
    </Box>
  );
}
