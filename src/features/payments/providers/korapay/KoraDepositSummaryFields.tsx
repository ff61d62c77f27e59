import { useRef, useState } from 'react';
import type { KoraPayV2DepositResult } from '@/api';
import { isStrategy } from '@/core/utils';
import type { BottomSheetRef } from '@/ui/kit';
import { useContinuePress } from '../createPaymentSystem';
import type { SummaryProps } from '../strategies';
import { isUnfinished, type KoraAuthRequest, KoraOtpBottomSheet } from './KoraOtpBottomSheet';

/** Makes the deposit and follows what each answer asks for: a page before a code, a code before a prompt. */
export function KoraDepositSummaryFields(summary: SummaryProps) {
  const { unit, formData, sendDeposit, finish, openPage } = summary;
  const sheet = useRef<BottomSheetRef>(null);
  const [request, setRequest] = useState<KoraAuthRequest>();

  function follow(answer: KoraPayV2DepositResult) {
    const { id, redirectToUrl: url, otpAuthRequired } = answer;
    if (url) return openPage({ url, redirectType: 'url', method: 'get', webviewOptions: {} });
    if (!isUnfinished(answer)) return finish({ status: 'success', data: answer });
    if (!id) return finish({ status: 'error', isUncertain: true });
    setRequest({
      type: otpAuthRequired ? 'otp' : 'stkPrompt',
      transId: id,
      // A later answer may bring an id of its own, but the transaction stays the first one.
      resolve: ({ pendingAuth: _, ...next }) => follow({ ...next, id }),
    });
    sheet.current?.present();
  }

  useContinuePress(() => {
    // The number is only shown: the backend is not sent it. What a strategy needs does travel.
    const { extra: { mobile_number: _, ...connection } = {}, ...plain } = formData;
    const body = isStrategy(unit) ? { ...plain, extra: connection } : plain;
    sendDeposit({ body, onward: follow, isUnfinished, staysOnFailure: true });
  });

  return <KoraOtpBottomSheet ref={sheet} request={request} summary={summary} />;
}
