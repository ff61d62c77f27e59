import { Fragment, useState } from 'react';
import { Keyboard } from 'react-native';
import { api, type KycRecord, type ObjectOfProof } from '@/api';
import { useLocalizable, usePullToRefresh, useRegulation } from '@/core/hooks';
import { isHandedIn } from '@/core/kyc/steps';
import { useTranslation } from '@/i18n';
import {
  Box,
  COLORS,
  Icon,
  InputLock,
  LoadingOverlay,
  OutdatedNotice,
  Pressable,
  PullToRefresh,
  QueryView,
  ReviewStatus,
  Separator,
  Text,
} from '@/ui/kit';
import { Heading, KycPage, MainButton } from '../components/KycPage';
import { refreshStatuses } from '../components/KycStep';
import { RejectedMessage } from '../components/RejectedMessage';
import { DocumentPages, DocumentsRadioGroup, KycSectionFields } from '../documents/ProofFields';
import { ADDITIONAL } from '../documents/submitProof';
import { useProofForm, useSubmitProof } from '../documents/useProofForm';
import { statusToTranslate } from '../gate/kycTables';

const BANNERS = {
  inReview: { background: 'notificationOrange', icon: 'ExclamationCircle' },
  rejected: { background: 'dangerButtonBackground', icon: 'XMarkCircle' },
  verified: { background: 'green', icon: 'CheckCircle' },
} as const;

/** A second set of documents that the broker may request. Each step expands in place. */
export function AdditionalKYCScreen() {
  const { t } = useTranslation('kyc');
  const { additionalStatus } = useRegulation();
  const query = api.user.kyc.additional.useGetSingleQuery({ query: { staleTime: 0 } });
  const pull = usePullToRefresh(() => refreshStatuses(ADDITIONAL.recordUrl));

  return (
    <KycPage title={t('additionalKYC')} refreshControl={<PullToRefresh {...pull} />}>
      <OutdatedNotice paths={[ADDITIONAL.recordUrl]} />
      {additionalStatus && additionalStatus !== 'notVerified' && (
        <>
          <AdditionalKYCStatus status={additionalStatus} />
          <Heading>{t('additionalKYC')}</Heading>
        </>
      )}
      <QueryView query={query}>
        {(record) =>
          [...(record.objectsOfProof ?? [])]
            .sort((one, other) => one.order - other.order)
            .map((step, index) => (
              <Fragment key={step.id}>
                {index > 0 && <Separator />}
                <AdditionalKYCObjectOfProof record={record} step={step} number={index + 1} />
              </Fragment>
            ))
        }
      </QueryView>
    </KycPage>
  );
}

function AdditionalKYCStatus({ status }: { status: keyof typeof BANNERS }) {
  const { t } = useTranslation();
  // A status that is added later has no banner of its own.
  const { background, icon } = BANNERS[status] ?? BANNERS.inReview;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="s10"
      padding="s16"
      borderRadius={12}
      backgroundColor={background}
    >
      <Icon name={icon} width={24} color={COLORS.primaryText} />
      <Text flex={1} variant="secondary16-400">
        <Text variant="secondary16-600">{t('kyc:additionalKycStatus')}</Text>{' '}
        {t(`common:${statusToTranslate[status] ?? 'statuses.unknown'}`)}
      </Text>
    </Box>
  );
}

interface ItemProps {
  record: KycRecord;
  step: ObjectOfProof;
}

function AdditionalKYCObjectOfProof({ number, record, step }: ItemProps & { number: number }) {
  const localize = useLocalizable();
  /** `undefined` until the user opens the item, and again when it has been sent. */
  const [isOpen, setOpen] = useState<boolean>();
  return (
    <>
      <Pressable
        aria-expanded={!!isOpen}
        flexDirection="row"
        alignItems="center"
        gap="s12"
        hitSlop={10}
        onPress={() => {
          // It would stay open for a field that is hidden.
          Keyboard.dismiss();
          setOpen(!isOpen);
        }}
      >
        <Text flexShrink={1} variant="secondary16-400">
          {`${number}. ${localize(step.displayName)}`}
        </Text>
        <Box marginEnd="auto">
          <ReviewStatus status={step.status} />
        </Box>
        <Icon name="ChevronDown" transform={[{ rotate: isOpen ? '180deg' : '0deg' }]} />
      </Pressable>
      {/* A closed item keeps what the user has typed and photographed, as long as it can still be sent. */}
      {(isOpen || (isOpen === false && !isHandedIn(step))) && (
        <Box style={{ display: isOpen ? 'flex' : 'none' }}>
          <ItemForm record={record} step={step} onSent={() => setOpen(undefined)} />
        </Box>
      )}
    </>
  );
}

function ItemForm({ record, step, onSent }: ItemProps & { onSent: () => void }) {
  const { t } = useTranslation('kyc');
  const isIdentity = step.kind === 'identity';
  const form = useProofForm(record, step, ADDITIONAL);
  const submit = useSubmitProof(form, { name: isIdentity ? 'IdentityForm' : 'AddressForm', onward: onSent });
  return (
    <Box gap="s20">
      <InputLock when={submit.isBusy}>
        <DocumentsRadioGroup form={form} />
        <KycSectionFields form={form} />
        {step.status === 'rejected' && <RejectedMessage reason={step.comment} />}
        <DocumentPages form={form} />
      </InputLock>
      {form.document && form.isEditable && (
        <MainButton
          disabled={!form.hasAllPages || !form.section.isComplete}
          loading={submit.isBusy || form.isAwaiting}
          onPress={submit.run}
        >
          {t(isIdentity ? 'identitySubmit' : 'addressSubmit')}
        </MainButton>
      )}
      <LoadingOverlay isVisible={submit.isBusy} />
    </Box>
  );
}
