import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { api } from '@/api';
import { useLanguage, useTranslation } from '@/i18n';
import { Box, Icon, LoadingFailed, QueryView, Spinner, Text } from '@/ui/kit';
import { SheetText } from '../../components/warnings';
import type { PaymentType } from '../../payment';
import { PaymentScreenContainer } from '../../wizard/PaymentScreenContainer';
import type { AmountProps } from '../steps';
import { GlobXPayRegistrationForm } from './GlobXPayRegistrationForm';

const REGISTRATION_EVERY_MS = 15_000;

/** Renders the amount step only for users whom the provider has verified. All others register and wait for that. */
export function GlobXPayRegistration({ paymentType, children }: AmountProps & { children: ReactNode }) {
  const { data, error, isPending, refetch } = api.user.psp.globxpay.useUserExistsQuery({
    query: {
      staleTime: 0,
      gcTime: 0,
      // The user registers on a page of the provider, which then needs a while to confirm it.
      refetchInterval: ({ state }) => state.data === 'notVerified' && REGISTRATION_EVERY_MS,
    },
  });
  if (isPending) return <Spinner />;
  switch (data) {
    case 'existsAndVerified':
      return children;
    case 'notExists':
      return <Registration type={paymentType} />;
    case 'notVerified':
      return <AwaitedNotice type={paymentType} />;
    default:
      return <LoadingFailed error={error} onRetry={() => refetch()} />;
  }
}

function Registration({ type }: { type: PaymentType }) {
  const { language } = useLanguage();
  const lookups = api.user.psp.globxpay.useGetLookupsDataQuery(language, { query: { queryKey: [language] } });
  return (
    <QueryView query={lookups}>
      {(lists) => <GlobXPayRegistrationForm type={type} lookups={lists} />}
    </QueryView>
  );
}

function AwaitedNotice({ type }: { type: PaymentType }) {
  const { t } = useTranslation('paymentSystems');
  const { goBack } = useNavigation();
  const description = type === 'deposit' ? 'descriptionDeposit' : 'descriptionWithdrawal';
  return (
    <PaymentScreenContainer button={{ label: t('globXPay.gotIt'), onPress: goBack }}>
      <Box alignItems="center" gap="s16" paddingTop="s48">
        <Icon name="Globxpay" />
        <Text variant="primary20-600" textAlign="center" accessibilityRole="header">
          {t('globXPay.formRegistrationComplete.title')}
        </Text>
        <SheetText>{t(`globXPay.formRegistrationComplete.${description}`)}</SheetText>
      </Box>
    </PaymentScreenContainer>
  );
}
