import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { type Ref, useState } from 'react';
import { api, type KoraPayV2DepositAuthTypeOptions, type KoraPayV2DepositResult } from '@/api';
import { useAction } from '@/core/hooks';
import { showToastMessage } from '@/core/utils';
import { useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  BottomSheetOTPField,
  type BottomSheetRef,
  Box,
  Button,
  DoubleTapGuard,
  useSheet,
} from '@/ui/kit';
import { Note } from '../../components/parts';
import { ResendLine } from '../../components/ResendLine';
import { SheetText } from '../../components/warnings';
import type { SummaryProps } from '../steps';

export interface KoraAuthRequest {
  type: 'otp' | 'stkPrompt';
  transId: number;
  /** Receives the response after a code or a prompt was accepted. */
  resolve(response: KoraPayV2DepositResult): void;
}

export const isUnfinished = (response: KoraPayV2DepositResult) =>
  !!(response.redirectToUrl || response.otpAuthRequired || response.stkPromtAuthRequired);

interface KoraOtpBottomSheetProps {
  ref: Ref<BottomSheetRef>;
  request?: KoraAuthRequest;
  summary: Pick<SummaryProps, 'confirm' | 'loading'>;
}

/**
 * Confirms a deposit with a code or with a prompt on the phone. If the user closes the sheet, the provider decides
 * what happens to the deposit.
 */
export function KoraOtpBottomSheet({ ref, request, summary }: KoraOtpBottomSheetProps) {
  const { t } = useTranslation('paymentSystems');
  const { korapay } = api.user.psp;
  const sheet = useSheet(ref);
  const [hasArrived, setHasArrived] = useState(false);

  const resend = useAction({
    name: 'KoraOtpBottomSheet',
    key: request?.transId,
    perform: (transId: number, authType: KoraPayV2DepositAuthTypeOptions) =>
      korapay.resendAuthToken(transId, authType),
    onSuccess: () =>
      showToastMessage({
        type: 'success',
        title: t('kora.stkResent.title'),
        subtitle: t('kora.stkResent.description'),
      }),
  });

  const confirm = (
    { type, transId: id, resolve }: KoraAuthRequest,
    ask: () => Promise<KoraPayV2DepositResult>,
  ) =>
    summary.confirm({
      // A response may contain another id, but the transaction keeps the first one. Set here, because the user may have
      // left and come back meanwhile, and then `resolve` is not called.
      perform: async () => ({ ...(await ask()), id }),
      askAgain: { id, [type === 'otp' ? 'otpAuthRequired' : 'stkPromtAuthRequired']: true },
      onResponse: resolve,
      isUnfinished,
    });

  const isPrompt = request?.type === 'stkPrompt';
  return (
    <BottomSheetCustom
      ref={sheet}
      header={t(isPrompt ? 'kora.stkPropmptTitle' : 'payments:withdrawal_otp.confirm_with_password')}
      isInsistent
      onChange={(index) => setHasArrived(index >= 0)}
    >
      <BottomSheetScrollView keyboardShouldPersistTaps="handled">
        <Box gap="s20" paddingHorizontal="s16" paddingBottom="s24">
          {request &&
            (isPrompt ? (
              <ConfirmStk
                isLoading={summary.loading || resend.isBusy}
                onRequest={() => resend.run(request.transId, 'stK_PROMPT')}
                onConfirm={() => confirm(request, () => korapay.confirmStkPrompt(request.transId))}
                onClose={() => sheet.current?.dismiss()}
              />
            ) : (
              <EnterOTP
                takesFocus={hasArrived}
                isLoading={summary.loading}
                onResend={() => resend.run(request.transId, 'otp')}
                onVerify={(code) => confirm(request, () => korapay.provideOtp(request.transId, code))}
              />
            ))}
        </Box>
      </BottomSheetScrollView>
    </BottomSheetCustom>
  );
}

interface EnterOTPProps {
  /** `false` while the sheet slides in. Focusing the field would scroll it into view and move the sheet with it. */
  takesFocus: boolean;
  isLoading: boolean;
  onResend(): void;
  onVerify(code: string): void;
}

function EnterOTP({ takesFocus, isLoading, onResend, onVerify }: EnterOTPProps) {
  const { t } = useTranslation('paymentSystems');
  const [code, setCode] = useState('');
  return (
    <>
      <SheetText>{t('kora.otpDescription')}</SheetText>
      <BottomSheetOTPField
        key={String(takesFocus)}
        focusOnMount={takesFocus}
        length={6}
        value={code}
        disabled={isLoading}
        onChange={setCode}
      />
      <ResendLine
        disabled={isLoading}
        onResend={() => {
          setCode('');
          onResend();
        }}
      />
      <Button
        variant="primary"
        size="lg"
        disabled={!/^\d{6}$/.test(code)}
        loading={isLoading}
        onPress={() => onVerify(code)}
      >
        {t('payments:withdrawal_otp.verify')}
      </Button>
    </>
  );
}

interface ConfirmStkProps {
  isLoading: boolean;
  onRequest(): void;
  onConfirm(): void;
  onClose(): void;
}

function ConfirmStk({ isLoading, onRequest, onConfirm, onClose }: ConfirmStkProps) {
  const { t } = useTranslation('paymentSystems');
  const look = {
    size: 'lg',
    style: { paddingHorizontal: 16 },
    textProps: { textAlign: 'center' },
    loading: isLoading,
  } as const;
  return (
    <>
      <SheetText>{t('kora.stkPropmptDescription')}</SheetText>
      <Button variant="outline" {...look} onPress={onRequest}>
        {t('kora.stkPromptResendButtonTitle')}
      </Button>
      <Note color="mainForeground">{t('kora.stkPromptAlert')}</Note>
      <Box gap="s8">
        <Button variant="primary" {...look} onPress={onConfirm}>
          {t('kora.stkPromptAlreadyEnteredButtonTitle')}
        </Button>
        <Button variant="buttonWithoutBackground" {...look} onPress={onClose}>
          {t('kora.cancelPaymentButtonTitle')}
        </Button>
      </Box>
      {/* The prompt may replace the code entry, whose button the user has just pressed. */}
      <DoubleTapGuard />
    </>
  );
}
