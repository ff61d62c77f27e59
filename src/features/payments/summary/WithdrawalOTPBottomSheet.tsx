import { type Ref, useState } from 'react';
import { api } from '@/api';
import { areAwaited, type SentCode, type TermsQuery, useSentCode, waitAfter } from '@/core/hooks';
import type { ApiFailure } from '@/core/http/types';
import { useUserInfo } from '@/core/stores/userInfo';
import { showToastMessage } from '@/core/utils';
import { Trans, useTranslation } from '@/i18n';
import {
  BottomSheetCustom,
  BottomSheetOTPField,
  type BottomSheetRef,
  Button,
  FailedTerms,
  SheetContent,
  Text,
  useSheet,
} from '@/ui/kit';
import { Green } from '../components/parts';
import { ResendLine } from '../components/ResendLine';
import { SheetText } from '../components/warnings';
import type { SummaryProps } from '../providers/steps';
import { toWithdrawal, withdraw } from '../requests';

const CODE = /^\d{6}$/;

/** After this time, the code in the mail hardly counts any more. */
const FIFTEEN_MINUTES = 900_000;

/** The backend refuses a withdrawal with this type of error only because of its code. */
const isWrongCode = (failure: unknown) => (failure as Partial<ApiFailure> | null)?.type === 'Localizable';

interface Recipient {
  methodId: number;
  /** Not always the present address, because the support team may have corrected it since. */
  email: string;
}

/**
 * Requests a code by mail and sends the withdrawal with it. The code stays usable after a wrong entry, and after the
 * user has closed the sheet or begun again with the same method, as after Android has ended the app.
 */
export function WithdrawalOTPBottomSheet({
  ref,
  summary,
  termsQueries,
}: {
  ref: Ref<BottomSheetRef>;
  summary: SummaryProps;
  /** The queries for which the summary waits before it sends anything. */
  termsQueries: TermsQuery[];
}) {
  const { t } = useTranslation('payments');
  const email = useUserInfo.use.user()?.email ?? '';
  const [code, setCode] = useState('');
  const [isRefused, setIsRefused] = useState(false);
  /**
   * The key of the code field. Changing it after a refused code remounts the field, with the focus on its first cell.
   */
  const [attempt, setAttempt] = useState(0);

  const request = useSentCode<Recipient>({
    name: 'WithdrawalOTPBottomSheet',
    key: 'withdrawal',
    // The mail may arrive when the summary is already too old. After another look at it, the code must still be usable.
    keptMs: FIFTEEN_MINUTES,
    isStored: true,
    send: () => {
      setCode('');
      setIsRefused(false);
      return api.user.funds.generateOtp();
    },
  });
  const sheet = useSheet(ref, request.checkAge);
  const { id: methodId } = summary.paymentMethod;
  const ticket = !request.isBusy && request.code?.to.methodId === methodId ? request.code : undefined;
  const requestCode = () => request.run({ methodId, email });

  const verify = (ticket: SentCode<Recipient>) =>
    summary.send({
      perform: () =>
        request.spend(
          ticket,
          () =>
            withdraw(summary.unit, summary.paymentMethod, {
              ...toWithdrawal(summary.formData),
              otpPin: code,
              otpId: ticket.id,
              otpSecret: ticket.secret,
            }),
          isWrongCode,
        ),
      onResponse: (data) => summary.finish({ status: 'success', data }),
      onFailure: (failure) => {
        if (!isWrongCode(failure)) {
          // After a long silence the request is still open, but its code may have been used.
          request.forget(ticket);
          return false;
        }
        showToastMessage({ type: 'error', title: t('withdrawal_otp.incorrect_otp') });
        setCode('');
        setIsRefused(true);
        setAttempt((before) => before + 1);
        return true;
      },
    });

  return (
    <BottomSheetCustom ref={sheet} enablePanDownToClose={false}>
      <SheetContent gap="s20" paddingTop="s8" paddingBottom="s24">
        <Text variant="primary20-600" textAlign="center" accessibilityRole="header">
          {t('withdrawal_otp.confirm_with_password')}
        </Text>
        {ticket ? (
          <>
            <SheetText>
              <Trans
                i18nKey="payments:withdrawal_otp.code_was_sent"
                values={{ email: ticket.to.email }}
                components={{ green: <Green variant="secondary15-400" /> }}
              />
            </SheetText>
            <BottomSheetOTPField
              key={attempt}
              length={6}
              defaultValue={code}
              invalid={isRefused || undefined}
              disabled={summary.loading}
              onChange={(typed) => {
                setCode(typed);
                setIsRefused(false);
              }}
            />
            <ResendLine wait={waitAfter(ticket)} disabled={summary.loading} onResend={requestCode} />
            <FailedTerms termsQueries={termsQueries} />
            <Button
              variant="primary"
              size="lg"
              disabled={!CODE.test(code)}
              loading={summary.loading || areAwaited(...termsQueries)}
              onPress={() => verify(ticket)}
            >
              {t('withdrawal_otp.verify')}
            </Button>
          </>
        ) : (
          <>
            <SheetText>{t('withdrawal_otp.code_will_be_sent', { email })}</SheetText>
            <Button variant="primary" size="lg" loading={request.isBusy} onPress={requestCode}>
              {t('withdrawal_otp.request_code')}
            </Button>
          </>
        )}
      </SheetContent>
    </BottomSheetCustom>
  );
}
