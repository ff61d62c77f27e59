import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { ActivityIndicator } from 'react-native';
import { api } from '@/api';
import { isWallet } from '@/core/utils';
import { Trans } from '@/i18n';
import { type BottomSheetRef, Card, Icon, LoadingOverlay, Text } from '@/ui/kit';
import { PaymentHistoryDetails } from '@/ui/sheets';
import { RV, useTheme } from '@/ui/theme';
import { toWithdrawal } from '../requests';
import { createPaymentSystem, paidTo } from './createPaymentSystem';
import { captions, inFormat, text } from './fields';
import { announceContinue, useOwnRequest } from './ownRequest';
import { opens } from './redirects';
import type { AmountProps, SummaryProps } from './steps';

/**
 * A user can have one open invoice at a time. Results of an earlier visit are ignored, and a failed check does not
 * block the payment.
 */
function useActiveInvoice(pspId: number) {
  const { data, isError, isFetchedAfterMount } = api.user.psp.payport.useCheckActiveInvoiceQuery(pspId, {
    query: { queryKey: [pspId], staleTime: 0, gcTime: 0, refetchOnWindowFocus: 'always' },
  });
  return {
    isFirstCheck: !isFetchedAfterMount,
    invoice: isFetchedAfterMount && !isError && data?.hasActiveInvoice ? data : undefined,
  };
}

function Prescreen({ paymentMethod, children }: AmountProps & { children: ReactNode }) {
  const { isFirstCheck } = useActiveInvoice(paymentMethod.id);
  return (
    <>
      {children}
      <LoadingOverlay isVisible={isFirstCheck} />
    </>
  );
}

function InvoiceNotification({
  paymentMethod,
  setContinueButtonDisabled,
}: AmountProps & { setContinueButtonDisabled(isDisabled: boolean): void }) {
  const { isFirstCheck, invoice } = useActiveInvoice(paymentMethod.id);

  const isHeld = isFirstCheck || !!invoice;
  useLayoutEffect(() => setContinueButtonDisabled(isHeld), [isHeld, setContinueButtonDisabled]);

  return invoice ? <OpenInvoice transactionId={invoice.transactionId} /> : null;
}

/** The notice about an open invoice. If its payment is known, a link opens the details. */
function OpenInvoice({ transactionId }: { transactionId?: number }) {
  const { colors } = useTheme();
  const details = useRef<BottomSheetRef>(null);
  const { data: transaction } = api.user.funds.trans.useGetSingleQuery(transactionId, {
    query: { queryKey: [transactionId], staleTime: 0, enabled: !!transactionId },
  });
  const link = transactionId ? (
    <Text
      role="link"
      aria-disabled={!transaction}
      variant="secondary14-400"
      color="alertTextColor"
      textDecorationLine="underline"
      opacity={transaction ? 1 : 0.3}
      onPress={transaction && (() => details.current?.present())}
    />
  ) : (
    <Text variant="secondary14-400" color="alertTextColor" />
  );
  return (
    <>
      <Card
        flexDirection="row"
        alignItems="center"
        gap="s8"
        borderRadius={12}
        backgroundColor="alertBackground"
        borderColor="alertBorder"
      >
        <Icon name="ExclamationCircle" width={RV(14)} height={RV(14)} color={colors.fireDark} />
        <Text flex={1} variant="secondary14-400" color="alertTextColor">
          <Trans i18nKey="paymentSystems:invoiceAlert" components={{ button: link }} />
        </Text>
      </Card>
      <PaymentHistoryDetails ref={details} transaction={transaction} />
    </>
  );
}

/** A withdrawal is confirmed on the provider's page instead of by the mailed code. */
function WithdrawalStarter(summary: SummaryProps) {
  const { unit, paymentMethod, formData, loading, openPage } = summary;
  const { payport } = api.user.psp;
  const initiate = isWallet(unit) ? payport.initiateWalletWithdrawal : payport.initiateMetaWithdrawal;

  useOwnRequest(summary, {
    perform: () => initiate(unit.id, paymentMethod.id, toWithdrawal(formData)),
    onResponse: (response) =>
      openPage({ url: response?.url ?? '', redirectType: 'url', method: 'post', webviewOptions: {} }),
    isUnfinished: () => true,
    staysOnFailure: true,
  });
  return loading && <ActivityIndicator />;
}

const SpecifyAmount = { Prescreen, Alert: InvoiceNotification };

export const Payport = createPaymentSystem({
  deposit: { SpecifyAmount, redirect: opens('url') },
  withdrawal: {
    ...paidTo(
      text('phone', captions('phone_number'), {
        keyboard: 'phone-pad',
        autoComplete: 'tel',
        rules: [inFormat(/^01\d{0,9}$/, '01XXXXXXXXX')],
      }),
    ),
    SpecifyAmount,
    PaymentSummary: { AdditionalInfo: WithdrawalStarter, customContinueHandler: announceContinue },
  },
});
