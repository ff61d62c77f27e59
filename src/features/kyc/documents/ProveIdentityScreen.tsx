import { useState } from 'react';
import { api, type KycDocumentType, type KycRecord } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { isOpen, type StepKind, stepOf } from '@/core/kyc/steps';
import { useUserInfo } from '@/core/stores/userInfo';
import { analyticsLogEvent, setAnalyticsUserProps } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { CountriesPickerBottomSheet, Spinner } from '@/ui/kit';
import { Heading, KycPage, Subtitle } from '../components/KycPage';
import { KycStep, type StepProps, useGoOn } from '../components/KycStep';
import { RejectedMessage } from '../components/RejectedMessage';
import { SumSubVerificationScreen } from '../outside-service/SumSubVerificationScreen';
import { DocumentPages, DocumentsRadioGroup, HandIn, KycSectionFields } from './ProofFields';
import { useProofForm, useSubmitProof } from './useProofForm';

export function ProveIdentityScreen() {
  const { data: settings, isLoading, isFetched } = api.user.kyc.useGetSettingsQuery();
  if (isLoading && !isFetched) {
    return (
      <KycPage>
        <Spinner />
      </KycPage>
    );
  }
  if (settings?.processingKind === 'external') return <SumSubVerificationScreen />;
  const Form = settings?.processingKind === 'auto' ? AutoProcessDocs : IdentityForm;
  return <KycStep kind="identity">{(step) => <Form {...step} />}</KycStep>;
}

/**
 * Returns the step that follows the identity step. Some identity documents also prove the address, so that the
 * address step is skipped.
 */
function stepAfter(record: KycRecord, document?: KycDocumentType): StepKind | undefined {
  const address = stepOf(record, 'address');
  const isProved =
    address?.status === 'verified' || address?.implicitDocumentTypes?.some((name) => name === document?.name);
  if (address && !isProved) return 'address';
  return stepOf(record, 'questions') && 'questions';
}

/** The form for documents that a reviewer checks. */
function IdentityForm({ record, step, isRefreshing }: StepProps) {
  const { t } = useTranslation('kyc');
  const goOn = useGoOn();
  const form = useProofForm(record, step);
  const { document, countryId } = form;
  const next = stepAfter(record, document);

  const submit = useSubmitProof(form, {
    name: 'IdentityForm',
    setsCountry: true,
    hasNextStep: !!next,
    onSent: (document_type) => {
      setAnalyticsUserProps({ country_id: String(countryId ?? '') });
      analyticsLogEvent('kyc_verification', {
        action: 'submit',
        verification_type: 'manual_documents',
        country_id: countryId,
        document_type,
      });
    },
    onward: () => goOn(next),
  });

  return (
    <KycPage isBusy={isRefreshing || submit.isBusy}>
      <Heading status={step.status}>{t('proveIdentity')}</Heading>
      {step.status === 'rejected' && <RejectedMessage reason={step.comment} />}
      <Subtitle>{t('proveIdentitySubtitle')}</Subtitle>
      <DocumentsRadioGroup form={form} />
      <CountriesPickerBottomSheet
        label={t('countryPickerInput.title')}
        placeholder={t('countryPickerInput.placeholder')}
        editable={form.isEditable}
        selectedCountryId={countryId}
        onCountrySelect={({ id }) => form.chooseCountry(id)}
      />
      <KycSectionFields form={form} />
      <DocumentPages form={form} />
      <HandIn form={form} submit={submit} isReady={form.section.isComplete} label={t('identitySubmit')} />
    </KycPage>
  );
}

/** The form for documents that the backend checks automatically. */
function AutoProcessDocs({ record, step, isRefreshing }: StepProps) {
  const { t } = useTranslation('kyc');
  const localize = useLocalizable();
  const goOn = useGoOn();
  const user = useUserInfo((state) => state.user);
  const form = useProofForm(record, step);
  const [isProcessing, setProcessing] = useState(false);

  const next = (['faceVerification', 'questions'] as const).find((kind) => stepOf(record, kind));
  const face = stepOf(record, 'faceVerification');
  const canGoOn = form.isEditable || (face ? isOpen(face) : step.status === 'inReview');
  const reasons = Object.values(record.rejectReasonsLocalized ?? {}).map((reason) => localize(reason));

  const submit = useSubmitProof(form, {
    name: 'IdentityFormAuto',
    data: { Personal: { 'Full Name': [user?.firstName, user?.lastName].join(' ') } },
    setsCountry: true,
    hasNextStep: !!next,
    onSaved: (document_type) =>
      analyticsLogEvent('kyc_verification', {
        action: 'submit',
        verification_type: 'automatic_documents',
        document_type,
      }),
    onward: (wasSent) => (wasSent && !next ? setProcessing(true) : goOn(next)),
  });

  return (
    <KycPage isBusy={isRefreshing || submit.isBusy} isProcessing={isProcessing}>
      <Heading status={step.status}>{t('proveIdentity')}</Heading>
      {step.status === 'rejected' && record.rejectReasonsLocalized && (
        <RejectedMessage isAutomatic reason={reasons.join(', ') || step.comment} />
      )}
      <Subtitle>{t('proveIdentitySubtitle')}</Subtitle>
      <DocumentsRadioGroup form={form} />
      <DocumentPages form={form} isAutomatic />
      <HandIn form={form} submit={submit} isReady={canGoOn} label={t('identitySubmit')} />
    </KycPage>
  );
}
