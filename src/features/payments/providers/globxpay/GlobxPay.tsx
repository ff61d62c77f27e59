import { useEffect, useEffectEvent, useState } from 'react';
import { api, type GlobxpayWallets } from '@/api';
import { useAction, useIsMounted } from '@/core/hooks';
import type { ApiFailure } from '@/core/http/types';
import { isStrategy, processError, showToastMessage } from '@/core/utils';
import { translate, useTranslation } from '@/i18n';
import { Box, Button, InfoItem, Input, InputLock, Text } from '@/ui/kit';
import { adviceFor } from '../../wizard/outcome';
import { createPaymentSystem, type ResultProps } from '../createPaymentSystem';
import { choice, saved } from '../fields';
import { GlobXPayRegistration } from './GlobXPayRegistration';

const ACCOUNT_NUMBER = 'paymentSystems:globXPay.accountNumber';

/** `swiftCode` contains the wallet's currency. */
const toOptions = ({ accounts }: GlobxpayWallets) =>
  (accounts ?? []).map(({ accountReference, accountNumber, swiftCode }) => ({
    code: accountReference,
    name: (accountNumber || accountReference) + (swiftCode ? `(${swiftCode})` : ''),
    accountNumber,
    currency: swiftCode,
  }));

function useWalletField() {
  const { data, error, isError, refetch } = api.user.psp.globxpay.useGetWalletsQuery();
  const complaint = data?.firstErrorOrDefault?.description;
  useEffect(() => {
    if (complaint) showToastMessage({ type: 'error', title: complaint });
  }, [complaint]);
  // Reports an error only once, however often the query is refetched.
  const complain = useEffectEvent(() => processError(error));
  useEffect(() => {
    if (isError) complain();
  }, [isError]);

  // A response without any wallet counts as a failed request, so that the user can try again.
  const hasFailed = data && !data.accounts?.length;
  const wallets = hasFailed
    ? { data: undefined, isError: true, error: { data: { message: complaint } }, refetch }
    : { data: data && toOptions(data), isError, error, refetch };
  return choice('accountReference', { label: ACCOUNT_NUMBER, placeholder: ACCOUNT_NUMBER }, wallets, {
    unlisted: 'missing',
    terms: ({ currency }) => ({ currency }),
    rows: ({ code, option }) => [
      { label: translate('paymentSystems:globXPay.accountReference'), value: code },
      { label: translate(ACCOUNT_NUMBER), value: option?.accountNumber ?? '' },
    ],
  });
}

const useDepositFields = () => [useWalletField()];

const useWithdrawalFields = () => [useWalletField(), saved('accountReference')];

function GlobxPayDepositCompleteFields({
  response,
  unit,
  paymentMethodData,
  onPaymentMethodDataChange,
}: ResultProps) {
  const { t } = useTranslation('paymentSystems');
  const { id, transId, referenceTransaction } = response;
  return (
    <>
      {transId ? <InfoItem name={t('globXPay.transactionId')} value={String(transId)} /> : null}
      {referenceTransaction ? (
        <InfoItem name={t('globXPay.referenceTransaction')} value={referenceTransaction} />
      ) : null}
      {!paymentMethodData.isOtpConfirmed && (
        <CodeCheck
          id={id}
          advice={adviceFor(isStrategy(unit))}
          onAccepted={() => onPaymentMethodDataChange({ isOtpConfirmed: true })}
        />
      )}
    </>
  );
}

/** The provider's error message is at the top level of the body. The backend's own message is in `data`. */
function reasonOf(failure: unknown) {
  const { message, data } = (failure ?? {}) as ApiFailure & { message?: unknown };
  return [message, data?.message].find((words): words is string => typeof words === 'string' && !!words);
}

/** The code is sent with the backend's `id` of the deposit. The provider's `transId` is only displayed. */
function CodeCheck({ id, advice, onAccepted }: { id?: number; advice: string; onAccepted(): void }) {
  const { t } = useTranslation('paymentSystems');
  const [code, setCode] = useState('');
  const [refusal, setRefusal] = useState<string>();
  const isMounted = useIsMounted();

  const check = useAction({
    name: 'GlobxPay',
    key: id,
    movesMoney: true,
    advice,
    perform: (transId: number) => api.user.psp.globxpay.provideOtp(transId, code),
    // While the result step is mounted, it reports the success itself.
    onSuccess: () => {
      if (!isMounted.current) showToastMessage({ type: 'success', title: t('payments:deposit_success') });
      else onAccepted();
    },
    onFailure: (failure, { isUncertain }) => {
      // A code can be used only once, so its refusal may mean that an earlier attempt has succeeded.
      const reason = isUncertain ? undefined : reasonOf(failure);
      setRefusal(reason);
      if (reason) showToastMessage({ type: 'error', title: reason });
      return !!reason;
    },
  });

  return (
    <Box gap="s8">
      <Text variant="secondary16-500">{t('globXPay.otpTitle')}</Text>
      <Box flexDirection="row" alignItems="flex-start" gap="s8">
        <Box flex={1}>
          <InputLock when={check.isBusy}>
            <Input
              autoFocus
              accessibilityLabel={t('globXPay.otpTitle')}
              keyboardType="numeric"
              autoComplete="one-time-code"
              value={code}
              errorText={{ message: refusal }}
              onChangeText={(typed) => {
                // A pasted code may contain spaces.
                setCode(typed.replace(/\s/g, ''));
                setRefusal(undefined);
              }}
            />
          </InputLock>
        </Box>
        <Button
          variant="primary"
          size="lg"
          style={{ paddingHorizontal: 24, paddingVertical: 12 }}
          disabled={!code}
          loading={check.isBusy}
          onPress={() => id && check.run(id)}
        >
          {t('globXPay.check')}
        </Button>
      </Box>
    </Box>
  );
}

export const GlobxPay = createPaymentSystem({
  deposit: {
    fields: useDepositFields,
    rowsOn: ['summary', 'complete'],
    Result: GlobxPayDepositCompleteFields,
    // The code that confirms the deposit is sent with this id.
    paidBy: ({ id }) => id,
    SpecifyAmount: { Prescreen: GlobXPayRegistration },
    Complete: {
      isToDisableContainerButton: ({ responseData, paymentMethodData }) =>
        responseData.status === 'success' && !paymentMethodData.isOtpConfirmed,
    },
  },
  withdrawal: {
    fields: useWithdrawalFields,
    validatingFields: ['accountReference'],
    SpecifyAmount: { Prescreen: GlobXPayRegistration },
  },
});
