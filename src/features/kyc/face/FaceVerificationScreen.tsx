import { useCallback, useEffect, useState } from 'react';
import { api } from '@/api';
import { env } from '@/core/env';
import { useAction } from '@/core/hooks';
import { isHandedIn, isOpen } from '@/core/kyc/steps';
import { analyticsLogEvent, showToastMessage, warn } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { liveness } from '@/platform/liveness';
import { LivenessError } from '@/platform/liveness/types';
import { Box, Icon, LoadingFailed, Text, UploadedImage } from '@/ui/kit';
import { CameraButton } from '../components/CameraButton';
import { Heading, KycPage, MainButton } from '../components/KycPage';
import { KycStep, refreshStatuses, type StepProps } from '../components/KycStep';
import { useStoredFile } from '../components/useStoredFile';

const { faceImage } = api.user.qform;

export const FaceVerificationScreen = () => (
  <KycStep kind="faceVerification">{(step) => <FaceVerifcationForm {...step} />}</KycStep>
);

function FaceVerifcationForm({ step }: StepProps) {
  const { t } = useTranslation('kyc');
  const { data: isStored = false } = faceImage.useIsUploadedQuery({ query: { staleTime: 0 } });
  const [taken, setTaken] = useState<{ data: string; isUploaded: boolean; failure?: unknown }>();
  const [isProcessing, setProcessing] = useState(false);
  const stored = useStoredFile(isStored && !taken ? faceImage.getSingleUrl : undefined);
  const shown = taken
    ? { uri: `data:image/png;base64,${taken.data}`, size: taken.data.length * 0.75 }
    : stored;

  const upload = useAction({
    name: 'IdentityForm - handleDocumentFileAdd',
    perform: (data: string) => {
      setTaken({ data, isUploaded: false });
      return faceImage.upload({ fileName: 'Selfie.png', data, type: 'image/png' });
    },
    invalidates: [faceImage.isUploadedUrl],
    onSuccess: (_, data) => {
      setTaken({ data, isUploaded: true });
      showToastMessage({ type: 'success', title: t('uploadedFileSuccess') });
    },
    onward: (_, data) => setTaken({ data, isUploaded: true }),
    onFailure: (failure, _, data) => {
      setTaken({ data, isUploaded: false, failure });
      showToastMessage({ type: 'error', title: t('uploadedFileError') });
      return true;
    },
  });

  const submit = useAction({
    name: 'IdentityForm',
    key: 'face',
    perform: async () => {
      if (step.id && !isHandedIn(step)) await api.user.kyc.object.of.proof.submitAndComplete(step.id);
      analyticsLogEvent('kyc_verification', { action: 'submit', verification_type: 'face' });
      await refreshStatuses();
    },
    onward: () => setProcessing(true),
    advice: true,
    // If the step has been submitted although the request failed, the next press must not submit it again.
    onFailure: () => refreshStatuses(),
  });

  return (
    <KycPage isBusy={upload.isBusy || submit.isBusy || stored.loading} isProcessing={isProcessing}>
      <Heading status={step.status}>{t('faceVerification')}</Heading>
      <Box gap="s10">
        <Text variant="secondary14-400">{t('portraitImage')}</Text>
        {env.LIVENESS_SERVICE_URL ? (
          <TakeSelfie
            title={t(shown.uri ? 'selfie.retakeSelfie' : 'selfie.takeSelfie')}
            disabled={!isOpen(step)}
            onTaken={upload.run}
          />
        ) : (
          <Text variant="secondary16-400">{t('common:error.new_kyc_error')}</Text>
        )}
        <UploadedImage {...shown} />
        {taken?.failure ? (
          <LoadingFailed isCompact error={taken.failure} onRetry={() => upload.run(taken.data)} />
        ) : null}
      </Box>
      {env.LIVENESS_SERVICE_URL ? <SelfieInstructions /> : null}
      {/* Only the displayed picture may go to review, not an earlier one that the backend still has. */}
      <MainButton disabled={taken ? !taken.isUploaded : !isStored} onPress={submit.run}>
        {t('identitySubmit')}
      </MainButton>
    </KycPage>
  );
}

interface TakeSelfieProps {
  title: string;
  disabled: boolean;
  onTaken: (data: string) => void;
}

function TakeSelfie({ title, disabled, onTaken }: TakeSelfieProps) {
  const { t } = useTranslation('kyc');
  const [isReady, setReady] = useState<boolean>();
  const prepare = useCallback(
    () =>
      liveness.prepare(env.LIVENESS_SERVICE_URL, env.LIVENESS_LICENSE).then(
        () => setReady(true),
        (error: unknown) => {
          warn('initializeReaderError:', error);
          setReady(false);
        },
      ),
    [],
  );
  useEffect(() => void prepare(), [prepare]);

  const check = useAction({
    name: 'TakeSelfie',
    perComponent: true,
    takesItsTime: true,
    perform: liveness.check,
    onSuccess: (data) => {
      if (data) onTaken(data);
    },
    onFailure: (failure) => {
      const complaint = failure instanceof LivenessError && failure.message;
      showToastMessage({ type: 'error', title: complaint || t('scanErrors.unknownError') });
      return true;
    },
  });

  if (isReady === false && !disabled) return <LoadingFailed onRetry={prepare} />;
  return <CameraButton title={title} disabled={disabled || !isReady} onPress={check.run} />;
}

function SelfieInstructions() {
  const { t } = useTranslation('kyc');
  return (
    <Box gap="s16">
      <Text variant="secondary18-600">{t('selfie.selfieSubtitle')}</Text>
      {([1, 2, 3] as const).map((number) => (
        <Box key={number} flexDirection="row" alignItems="center" gap="s16">
          <Icon name={`Selfie${number}`} width={44} />
          <Text flex={1} variant="secondary16-400">
            {t(`selfie.selfieText${number}`)}
          </Text>
        </Box>
      ))}
    </Box>
  );
}
