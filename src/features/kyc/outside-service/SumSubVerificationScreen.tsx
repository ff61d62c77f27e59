import { useState } from 'react';
import { api, type KycRecord, type SumsubReviewState } from '@/api';
import { useAction } from '@/core/hooks';
import { analyticsLogEvent, useLanguage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import { identityService } from '@/platform/identity-service';
import { Box, Card, COLORS, Icon, QueryView, Spinner, Text } from '@/ui/kit';
import { Heading, KycPage, MainButton, Subtitle } from '../components/KycPage';

const SERVICE_COLORS = {
  primaryButtonBackground: COLORS.gray900,
  primaryButtonBackgroundHighlighted: COLORS.gray900,
  primaryButtonBackgroundDisabled: COLORS.gray400,
  primaryButtonContent: COLORS.white,
  primaryButtonContentHighlighted: COLORS.white,
  primaryButtonContentDisabled: COLORS.white,
};

const newToken = async () => (await api.user.kyc.sumsub.startSession()).token;

function useSumSubVerification() {
  const { language } = useLanguage();
  const [hasFailed, setFailed] = useState(false);
  const launch = useAction({
    name: 'SumSubVerification',
    key: 'launch',
    takesItsTime: true,
    perform: async () => {
      setFailed(false);
      const { status, failure } = await identityService.launch({
        token: await newToken(),
        renewToken: newToken,
        locale: language === 'tw' ? 'zh-tw' : language,
        colors: SERVICE_COLORS,
      });
      analyticsLogEvent('kyc_verification', { action: 'submit', verification_type: 'sumsub', status });
      if (failure) throw new Error(failure);
    },
    invalidates: [
      api.user.kyc.getSingleUrl,
      api.user.kyc.getSettingsUrl,
      api.user.qform.getSingleUrl,
      api.def.user.user.getCurrentUserInfoUrl,
    ],
    onFailure: () => setFailed(true),
  });
  return { ...launch, hasFailed };
}

/** The external service verifies the user on its own screens. This screen starts the service and shows the result. */
export function SumSubVerificationScreen() {
  const { t } = useTranslation('kyc');
  const record = api.user.kyc.useGetSingleQuery({ query: { staleTime: 0 } });
  const form = api.user.qform.useGetSingleQuery({ query: { staleTime: 0 } });
  const launch = useSumSubVerification();
  return (
    <KycPage title={t('sumsub.title')} isBusy={launch.isBusy}>
      <QueryView query={record}>
        {(record) =>
          // The form only adds the service's latest result. If the form cannot be loaded, the user can still start
          // the verification.
          form.isLoading ? (
            <Spinner />
          ) : (
            <SumSubVerificationForm record={record} review={form.data?.sumsub} launch={launch} />
          )
        }
      </QueryView>
    </KycPage>
  );
}

interface SumSubVerificationFormProps {
  record: KycRecord;
  review?: SumsubReviewState;
  launch: ReturnType<typeof useSumSubVerification>;
}

function SumSubVerificationForm({
  record: { status, comment },
  review,
  launch,
}: SumSubVerificationFormProps) {
  const { t } = useTranslation('kyc');
  const rejection = review?.lastReviewAnswer === 'red' ? review.lastReviewRejectType : 'none';
  const isRejected = rejection === 'retry' || rejection === 'final' || status === 'rejected';
  const reason = review?.rejectReason || comment;
  const start = rejection === 'retry' ? 'sumsub.retryVerification' : 'sumsub.startVerification';
  return (
    <>
      {isRejected && reason ? (
        <Card variant="danger" backgroundColor="badgeRedBG">
          <Text variant="secondary16-400">
            <Text variant="secondary16-600" color="badgeRedText">
              {t('sumsub.rejectionReasonLabel')}
            </Text>{' '}
            {t('sumsub.rejectionReasonDetail', { reason })}
          </Text>
        </Card>
      ) : null}
      <Heading status={status}>{t('sumsub.title')}</Heading>
      {launch.hasFailed && (
        <Card variant="danger">
          <Text variant="secondary16-400">{t('sumsub.errorTitle')}</Text>
        </Card>
      )}
      <Subtitle>{t('sumsub.description')}</Subtitle>
      {rejection !== 'final' && status !== 'inReview' && (
        <>
          <MainButton onPress={launch.run}>{t(launch.hasFailed ? 'sumsub.errorRetry' : start)}</MainButton>
          <Box alignItems="center">
            <Icon name="Sumsub" />
          </Box>
        </>
      )}
    </>
  );
}
