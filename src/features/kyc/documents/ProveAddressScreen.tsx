import { stepOf } from '@/core/kyc/steps';
import { analyticsLogEvent, setAnalyticsUserProps } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { Heading, KycPage, Subtitle } from '../components/KycPage';
import { KycStep, type StepProps, useGoOn } from '../components/KycStep';
import { RejectedMessage } from '../components/RejectedMessage';
import { DocumentPages, DocumentsRadioGroup, HandIn, KycSectionFields } from './ProofFields';
import { type ProofForm, useProofForm, useSubmitProof } from './useProofForm';

export const ProveAddressScreen = () => (
  <KycStep kind="address">{(step) => <AddressForm {...step} />}</KycStep>
);

function cityOf({ fields, values }: ProofForm['section']) {
  const field = fields.find(({ kind }) => kind === 'city');
  const city = field && values[field.name];
  return typeof city === 'string' ? city : undefined;
}

function AddressForm({ record, step, isRefreshing }: StepProps) {
  const { t } = useTranslation('kyc');
  const goOn = useGoOn();
  const form = useProofForm(record, step);

  const submit = useSubmitProof(form, {
    name: 'AddressForm',
    onSaved: (document_type) => {
      const city = cityOf(form.section);
      analyticsLogEvent('kyc_verification', {
        action: 'submit',
        verification_type: 'address',
        city,
        document_type,
      });
      setAnalyticsUserProps({ city: city ?? '' });
    },
    onward: () => goOn(stepOf(record, 'questions') && 'questions'),
  });

  return (
    <KycPage isBusy={isRefreshing || submit.isBusy}>
      <Heading status={step.status}>{t('proveAddress')}</Heading>
      {step.status === 'rejected' && <RejectedMessage reason={step.comment} />}
      <Subtitle>{t('proveAddressSubtitle')}</Subtitle>
      <DocumentsRadioGroup form={form} />
      <KycSectionFields form={form} />
      <DocumentPages form={form} />
      <HandIn form={form} submit={submit} isReady={form.section.isComplete} label={t('addressSubmit')} />
    </KycPage>
  );
}
