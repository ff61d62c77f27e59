import { useLayoutEffect, useState } from 'react';
import type { Psp } from '@/api';
import { useLocalizable } from '@/core/hooks';
import { isPsp } from '@/core/utils';
import { translate, useTranslation } from '@/i18n';
import { Box, Card, ChevronDisc, CollapsibleContent, DashedLine, InfoItem, Pressable, Text } from '@/ui/kit';
import { RV } from '@/ui/theme';
import { PaymentMediaDropzone, usePhotoField } from '../components/PaymentMediaDropzone';
import { createPaymentSystem, onSuccess, type ResultProps } from './createPaymentSystem';
import { type Captions, captions, choice, constant, type Field, saved, text } from './fields';
import { QrPicture } from './QrPanel';
import type { Situation, SummaryProps } from './steps';

const DETAILS = [
  { param: 'accountName', label: 'account_name.label', canCopy: false },
  { param: 'bankName', label: 'bank.label', canCopy: false },
  { param: 'accountNumber', label: 'bankAccountNumber.label', canCopy: true },
  { param: 'ifscCode', label: 'ifscCode.label', canCopy: true },
  { param: 'branchAddress', label: 'brimoraDepositor.branch_address', canCopy: false },
  { param: 'upiId', label: 'brimoraDepositor.upi_id', canCopy: true },
] as const;

function HowToPayCollapsed({ paymentMethod: { params } }: { paymentMethod: Psp }) {
  const { t } = useTranslation('paymentSystems');
  const [isOpen, setIsOpen] = useState(true);
  const details = DETAILS.filter(({ param }) => params?.[param]);
  return (
    <Box>
      <Pressable
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        hitSlop={12}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text variant="secondary17-600">{t('brimoraDepositor.how_to_pay.title')}</Text>
        <ChevronDisc size={RV(18)} isExpanded={isOpen} />
      </Pressable>
      <CollapsibleContent expanded={isOpen} duration={100} gap="s16" paddingTop="s20">
        <Card variant="overview" gap="s12">
          <Text variant="secondary15-400">{t('brimoraDepositor.how_to_pay.step_1')}</Text>
          <Text variant="secondary15-400">{t('brimoraDepositor.how_to_pay.step_2')}</Text>
        </Card>
        {details.length > 0 && (
          <Card variant="overview" gap="s16">
            {details.map(({ param, label, canCopy }) => (
              <InfoItem key={param} name={t(label)} value={params?.[param]} canCopyValue={canCopy} />
            ))}
          </Card>
        )}
        {params?.qrCode?.data ? (
          <>
            <Text variant="secondary15-400" color="grayTitles" textAlign="center">
              {t('brimoraDepositor.or_scan_qr_code')}
            </Text>
            <Card alignSelf="center" padding="s4" backgroundColor="staticWhite">
              <QrPicture uri={`data:image/png;base64,${params.qrCode.data}`} />
            </Card>
          </>
        ) : null}
      </CollapsibleContent>
    </Box>
  );
}

/** The user pays outside the app. The deposit can only be sent with a photo that proves the payment. */
function ProofOfPayment({ paymentMethod, proof, setProof, setButtonDisabled }: SummaryProps) {
  const { t } = useTranslation('payments');
  const [isMissed, setIsMissed] = useState(false);
  const field = usePhotoField({ photo: proof, onChange: setProof, onBlur: () => setIsMissed(true) });
  useLayoutEffect(() => setButtonDisabled(!proof), [proof, setButtonDisabled]);

  const label = t('attach_confirmation');
  return (
    <>
      <DashedLine />
      {isPsp(paymentMethod) && <HowToPayCollapsed paymentMethod={paymentMethod} />}
      <PaymentMediaDropzone
        label={label}
        title="Click to upload"
        placeholder="PNG or JPG (max. 800x400px, 5MB)"
        field={field}
        error={isMissed && !proof ? t('common:forms.errors.field_required', { field: label }) : undefined}
      />
    </>
  );
}

function SuccessNote({ paymentType, paymentMethod }: ResultProps) {
  const localize = useLocalizable();
  const note = isPsp(paymentMethod) && localize(paymentMethod.params?.[`${paymentType}Success`]);
  return note ? (
    <Card backgroundColor="greenTag" borderColor="green">
      <Text variant="secondary15-400" color="darkGreenTag">
        {note}
      </Text>
    </Card>
  ) : null;
}

const typed = (label: () => string): Captions => ({
  label,
  placeholder: () => translate('common:forms.enter_field', { field: label() }),
});

/**
 * The method's parameters decide which fields the form has. `field1` and `field2` are sent together with their
 * captions.
 */
function useWithdrawalFields({ psp: { params } }: Situation): Field[] {
  const localize = useLocalizable();
  const ownFields = (['field1', 'field2'] as const).flatMap((name) => {
    const caption = params?.[name];
    return caption
      ? text(
          name,
          typed(() => localize(caption)),
          { optional: true, sends: { [`${name}Name`]: caption } },
        )
      : [];
  });
  const banks = params?.banksList?.map((code) => ({ code, name: code.trim() }));
  return [
    ...(params?.ifscCode
      ? [text('ifscCode', captions('ifscCode'), { optional: true, autoCapitalize: 'characters' })]
      : []),
    ...ownFields,
    banks
      ? choice('bankName', captions('bank'), banks)
      : text(
          'bankName',
          typed(() => translate('paymentSystems:bank.label')),
        ),
    text('bankAccountNumber', captions('bankAccountNumber')),
    saved('bankAccountNumber'),
    constant('isInternal', true),
  ];
}

const Complete = { AdditionalInfo: onSuccess(SuccessNote) };

/** Payments through the broker's own bank account. */
export const BrimoraDepository = createPaymentSystem({
  deposit: { PaymentSummary: { AdditionalInfo: ProofOfPayment }, Complete },
  withdrawal: { fields: useWithdrawalFields, validatingFields: ['bankName', 'bankAccountNumber'], Complete },
});
